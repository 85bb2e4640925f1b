import type { ApiRequestOptions, ApiResponse } from '#/core/http/apiResponse';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { contentRoutes } from './contentRoutes';
import { entityRoutes } from './entities';
import { memberRoutes } from './members';
import type { Routes } from './routes';

/*
 * A small reading community that takes the client's place in tests. It answers as the real one would, and keeps what is
 * written to it:
 *
 *     jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
 */

const routes: Routes = { ...entityRoutes, ...contentRoutes, ...memberRoutes };

/** What can go wrong with a call. A lost reply comes from a service that has done what it was asked for, unlike a lost call. */
type Fault = 'refused' | 'lost' | 'lostCall' | 'cancelled';

/** All calls so far, each as "GET questions/7". */
export const calls: { name: string; params?: object; data?: object }[] = [];

const waitingFaults: { fault: Fault; name?: string }[] = [];

/** Lets the next call go wrong, or the next one of that name. */
export function failNext(fault: Fault, name?: string) {
  waitingFaults.push({ fault, name });
}

export async function yarnixRequest<Data = unknown>(options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  const { method, endpoint, params = {}, data = {} } = options;
  const path = endpoint.replace(/^\/?api\/v\d\//, '');
  const name = `${method} ${path}`;
  calls.push({ name, params: options.params, data: options.data });

  const fault = faultOf(name);
  if (fault === 'cancelled') return failure(CANCELLED_INSTANCE_STATUS_CODE);
  if (fault === 'refused') return failure(400, { response: { message: 'The community says no.' } });
  if (fault === 'lostCall') return failure(0);

  const body = answerTo(name, { params: { ...params }, data: { ...data } });
  if (fault === 'lost') return failure(0);
  // Nobody who has a reply can change what the community holds.
  return body === undefined
    ? failure(404)
    : { ok: true, status: 200, data: structuredClone(body) as Data, headers: {} };
}

export const yarnixBookSearchInstance = yarnixRequest;

function faultOf(name: string) {
  const position = waitingFaults.findIndex((waiting) => (waiting.name ?? name) === name);
  return position < 0 ? undefined : waitingFaults.splice(position, 1)[0]?.fault;
}

function answerTo(call: string, rest: Pick<Parameters<Routes[string]>[0], 'params' | 'data'>) {
  for (const [route, answer] of Object.entries(routes)) {
    const match = new RegExp(`^${route.replaceAll(/:\w+/g, '([^/]+)')}$`).exec(call);
    if (match) return answer({ ...rest, ids: match.slice(1) });
  }
}

const failure = (status: number, body: unknown = null) =>
  ({ ok: false, status, data: body, error: body, headers: {} }) as ApiResponse<never>;
