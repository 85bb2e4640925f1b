import { whileCustomerStays } from './customer';
import { type KeyedRequestName, type RequestName, useApi } from './holders/api';
import { logDanger } from './log/console';

/** How something stands that comes from a service. */
export type Load<Data> = {
  /**
   * Undefined until the first load has ended, null when it can't be had. What was there before stays while it is loaded
   * anew, and when that fails.
   */
  data: Data | null | undefined;
  /** How the latest load stands. */
  status: 'loading' | 'loaded' | 'failed';
  /** It has been changed since: should the next load fail, nobody takes what was there before for the present. */
  isOutdated?: true;
};

export const notLoaded: Load<never> = { data: undefined, status: 'loading' };

export const begin = <Data>({ data, ...load }: Load<Data>): Load<Data> => ({
  ...load,
  data: data ?? undefined,
  status: 'loading',
});

export function end<Data>({ data: former = null, isOutdated }: Load<Data>, data: Data | null): Load<Data> {
  if (data !== null) return { data, status: 'loaded' };
  return { data: isOutdated ? null : former, status: 'failed' };
}

/** Where a load is kept. */
type Place<Data> = { read(): Load<Data>; show(load: Load<Data>): void };

/** A field of a holder. */
export const fieldOf = <Name extends string, Data>(
  get: () => Partial<Record<Name, Load<Data>>>,
  set: (field: Record<Name, Load<Data>>) => void,
  name: Name,
): Place<Data> => ({
  read: () => get()[name] ?? notLoaded,
  show: (load) => set({ [name]: load } as Record<Name, Load<Data>>),
});

/** One of the loads that a holder's field keeps by id. */
export const entryOf = <Name extends string, Data>(
  get: () => Record<Name, Loads<Data>>,
  set: (field: Record<Name, Loads<Data>>) => void,
  name: Name,
  id: string,
): Place<Data> => ({
  read: () => get()[name][id] ?? notLoaded,
  show: (load) => set({ [name]: { ...get()[name], [id]: load } } as Record<Name, Loads<Data>>),
});

type Loads<Data> = Record<string, Load<Data>>;

/** For whoever has changed what is kept there. They have it loaded anew next. */
export const outdate = <Data>({ read, show }: Place<Data>) => show({ ...begin(read()), isOutdated: true });

/**
 * Loads what is kept in one place for all who show it. `ask` gives null, or raises, when it can't be had. Of several loads
 * the latest counts, and none counts once the place has been emptied. Gives how it stands then. Never fails.
 */
export async function loadInto<Data>(
  { read, show }: Place<Data>,
  ask: () => Promise<Data | null>,
  /** For those who read how a request stands by its name, some also by what it is about. */
  request?: RequestName | [name: KeyedRequestName, id: string],
): Promise<Load<Data>> {
  const begun = begin(read());
  show(begun);
  tell(request, 'fetching');
  const data = await whileCustomerStays(answerOf(ask), () => null);
  if (read() !== begun) return read();

  show(end(begun, data));
  tell(request, data === null ? 'failed' : 'success');
  return read();
}

function tell(
  request: RequestName | [KeyedRequestName, string] | undefined,
  status: 'fetching' | 'success' | 'failed',
) {
  const api = useApi.getState();
  if (Array.isArray(request)) api[`${status}Book`](...request);
  else if (request) api[status](request);
}

/** Null for a question that fails in any way. */
export async function answerOf<Data>(ask: () => Promise<Data | null>) {
  try {
    return await ask();
  } catch (error) {
    logDanger(`Something couldn't be loaded: ${error}`);
    return null;
  }
}
