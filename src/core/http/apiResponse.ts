import type { AxiosResponse } from 'axios';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { dropNulls } from './dropNulls';

/** The reply of every call to a backend. A failed call is a reply too. What the backend sends as null is absent. */
export type ApiResponse<Data = unknown> = {
  ok: boolean;
  /** The HTTP status; 0 when nothing was sent or no reply came, -999 when the call was cancelled. */
  status: number;
  data: Data | null;
  /** The body of a failed reply; absent on success. */
  error?: Data | null;
  /** No reply came in time. The service may still be at work. */
  isLate?: boolean;
  /** By lower-case name. */
  headers: Record<string, string>;
};

export type ApiRequestOptions = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** The path behind the client's base address. */
  endpoint: string;
  params?: Record<string, unknown>;
  data?: object;
  headers?: Record<string, string>;
  /** A newer call cancels this one by this key: see `cancelApiRequestFromActions`. */
  requestKey?: string;
  /** Drops the call when it aborts, also while it waits for its turn. */
  signal?: AbortSignal;
  /**
   * Asked at the last moment, because the phone may stop the app for hours while a call waits, and the session may change.
   * Without a yes nothing is sent, and the call raises `NeverSent`.
   */
  mayLeave?(): boolean;
  /** Keeps of the reply what the session's next change needs, which waits for it. Must not fail. */
  onReply?(reply: ApiResponse): Promise<void>;
  /** Goes out at once, also while a session is being opened, and goes on when the customer leaves. */
  needsNoSession?: boolean;
  /** Commerce gateway only: who waits for the reply, when it isn't as `callKind.ts` has it. */
  awaitedBy?: AwaitedBy;
  /** Commerce gateway only: calls the root, without the version in the path. */
  useUnversionedEndpoint?: boolean;
  /** Commerce gateway only: calls without the customer's session. */
  useNoAuthEndpoint?: boolean;
};

/** Who waits for a call to the commerce gateway, and what ends it. */
export type Waiting = Pick<ApiRequestOptions, 'awaitedBy' | 'signal'>;

export class NeverSent extends Error {}

/** Nothing was sent, or no reply came. */
export const getStandardFailureAPIResponse = (): ApiResponse<never> => ({
  ok: false,
  status: 0,
  data: null,
  error: null,
  headers: {},
});

/** The call was dropped before its reply came, because a newer one took its place or the customer signed out. */
export const getCancelledAPIResponse = (): ApiResponse<never> => ({
  ...getStandardFailureAPIResponse(),
  status: CANCELLED_INSTANCE_STATUS_CODE,
});

export function toApiResponse<Data>({ status, data, headers }: AxiosResponse<Data>): ApiResponse<Data> {
  const ok = status >= 200 && status < 300;
  const body = data === undefined || data === '' ? null : dropNulls(data);
  return {
    ok,
    status,
    data: body,
    ...(!ok && { error: body }),
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)])),
  };
}
