import { type ApiStatus, initialApiStatus, RequestStatus, startedApiStatus } from '#/core/store/requestStatus';
import { createHolder } from './createHolder';

const REQUEST_NAMES = [
  'signUp',
  'passwordReset',
  'account',
  'recommendedProducts',
  'editAccount',
  'browseDetails',
  'validateSecurityAnswer',
  'orderHistory',
  'emailAddress',
  'phoneNumber',
  'forgotPassword',
  'cartGift',
  'cartOrderSummary',
  'home',
  'coupons',
  'deliveryOptions',
  'cart',
  'membership',
  'setStore',
  'storeSearch',
  'cafeStoreSearch',
  'checkIn',
  'cafeCartOrderSummary',
] as const;
export type RequestName = (typeof REQUEST_NAMES)[number];

/** Requests that run once per store, event list or book. */
const KEYED_REQUEST_NAMES = ['bookDetails', 'bookFetch', 'events', 'storeDetails'] as const;
export type KeyedRequestName = (typeof KEYED_REQUEST_NAMES)[number];

export type ApiState = Record<RequestName, ApiStatus> & Record<KeyedRequestName, Record<string, ApiStatus>>;

export const initialApiState = {
  ...Object.fromEntries(REQUEST_NAMES.map((name) => [name, initialApiStatus])),
  ...Object.fromEntries(KEYED_REQUEST_NAMES.map((name) => [name, {}])),
} as ApiState;

/** How the requests stand that shared state holders make: screens show spinners and errors by it. */
export type ApiContextValue = {
  apiState: ApiState;
  setApiState(apiState: ApiState): void;
  fetching(name: RequestName): void;
  success(name: RequestName): void;
  failed(name: RequestName, error?: string | null): void;
  reset(name: RequestName): void;
  fetchingBook(name: KeyedRequestName, id: string): void;
  successBook(name: KeyedRequestName, id: string): void;
  failedBook(name: KeyedRequestName, id: string, error?: string | null): void;
  /** The keyed requests by name and id. */
  statusesById: Partial<Record<KeyedRequestName, Record<string, ApiStatus>>>;
};

declare module './createHolder' {
  interface Holders {
    api: ApiContextValue;
  }
}

type StatusChange = (status: ApiStatus) => ApiStatus;

const succeeded: StatusChange = ({ dateStated }) => ({
  requestStatus: RequestStatus.SUCCESS,
  dateStated,
  dateCompleted: Date.now(),
  error: null,
});

const failedWith =
  (error: string | null = null): StatusChange =>
  ({ dateStated }) => ({ requestStatus: RequestStatus.FAILED, dateStated, dateCompleted: Date.now(), error });

export const { Provider: ApiProvider, useHolder: useApi } = createHolder('api', (set) => {
  const change = (name: RequestName, next: StatusChange) =>
    set(({ apiState }) => ({ apiState: { ...apiState, [name]: next(apiState[name]) } }));

  // Who starts a keyed request looks it up in `apiState` by its id. Filed under "ean" it is never found there, so that
  // a product or store missed once is asked for again; a screen that shows how one id stands reads `statusesById`.
  const changeKeyed = (name: KeyedRequestName, id: string, next: StatusChange) =>
    set(({ apiState, statusesById }) => {
      const status = next(statusesById[name]?.[id] ?? { ...initialApiStatus, dateStated: Date.now() });
      return {
        apiState: { ...apiState, [name]: { ean: status } },
        statusesById: { ...statusesById, [name]: { ...statusesById[name], [id]: status } },
      };
    });

  return {
    apiState: initialApiState,
    setApiState: (apiState) => set({ apiState, statusesById: {} }),
    fetching: (name) => change(name, startedApiStatus),
    success: (name) => change(name, succeeded),
    failed: (name, error) => change(name, failedWith(error)),
    reset: (name) => change(name, () => initialApiStatus),
    fetchingBook: (name, id) => changeKeyed(name, id, startedApiStatus),
    successBook: (name, id) => changeKeyed(name, id, succeeded),
    failedBook: (name, id, error) => changeKeyed(name, id, failedWith(error)),
    statusesById: {},
  };
});
