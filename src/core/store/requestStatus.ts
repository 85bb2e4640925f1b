import { config } from '#/core/config/config';
import { Logger } from '#/core/log/logger';
import { createAction } from './actions';
import { makeReducer, type Reducer } from './makeReducer';

export const RequestStatus = { FETCHING: 'fetching', SUCCESS: 'success', FAILED: 'failed' } as const;
export type RequestStatus = (typeof RequestStatus)[keyof typeof RequestStatus];

/** The status of a reply whose request was cancelled, because a newer one took its place. */
export const CANCELLED_INSTANCE_STATUS_CODE = -999;

/** How a long-running request stands. Times are milliseconds since 1970. */
export type ApiStatus = {
  requestStatus: RequestStatus | null;
  dateStated: number | null;
  dateCompleted: number | null;
  error: string | null;
};

export const initialApiStatus: ApiStatus = {
  requestStatus: null,
  dateStated: null,
  dateCompleted: null,
  error: null,
};

export const startedApiStatus = (): ApiStatus => ({
  ...initialApiStatus,
  requestStatus: RequestStatus.FETCHING,
  dateStated: Date.now(),
});

type ApiActionTypes = Record<'inProgress' | 'success' | 'failed' | 'clear', string>;
type ApiAction = { type: string; payload?: { id: Id | Id[] } };
type Id = string | number;

/** The actions that lead the status record of one request, and their types. */
export type ApiActions = {
  /** Names the request in logs and in the key under which a newer one cancels it. */
  debugName: string;
  types: ApiActionTypes;
  actions: Record<keyof ApiActionTypes, ApiAction>;
  id?: string;
};

const apiActionTypes = (name: string): ApiActionTypes => ({
  inProgress: `API_${name}_IN_PROGRESS`,
  success: `API_${name}_SUCCESS`,
  failed: `API_${name}_FAILED`,
  clear: `API_${name}_CLEAR_API`,
});

export function makeApiActions(debugName: string, name: string): ApiActions {
  const types = apiActionTypes(name);
  return {
    debugName,
    types,
    actions: {
      inProgress: { type: types.inProgress },
      success: { type: types.success },
      failed: { type: types.failed },
      clear: { type: types.clear },
    },
  };
}

/** For requests that run once per id: makes the actions of one id, or of several that are asked for together. */
export function makeApiActionsWithIdPayloadMaker(debugName: string, name: string) {
  const family = makeApiActions(debugName, name);
  return (id?: Id | Id[]): ApiActions => {
    if (!id) return family;
    const payload = { id };
    const { inProgress, success, failed, clear } = family.actions;
    return {
      ...family,
      actions: {
        inProgress: { ...inProgress, payload },
        success: { ...success, payload },
        failed: { ...failed, payload },
        clear: { ...clear, payload },
      },
      id: String(id),
    };
  };
}

/** Dispatched once at each start of the app, after the stored state has come back. */
export const REDUX_APP_START = 'REDUX__APP_START';
export const reduxAppIsStartingAction = createAction(REDUX_APP_START);

/** No request outlives the app: one that was under way when it ended counts as failed, or is forgotten. */
function afterRestart(status: ApiStatus): ApiStatus {
  if (config.redux.clearStateOnReset) return initialApiStatus;
  return status.requestStatus === RequestStatus.FETCHING ? { ...status, requestStatus: RequestStatus.FAILED } : status;
}

export function makeApiStatusReducerUsingActionNames(
  inProgress: string,
  success: string,
  failed: string,
  clear?: string,
): Reducer<ApiStatus> {
  return makeReducer(initialApiStatus, {
    [inProgress]: startedApiStatus,
    [success]: (status) => ({ ...status, requestStatus: RequestStatus.SUCCESS, dateCompleted: Date.now() }),
    [failed]: (status, payload?: { error?: string }) => ({
      ...status,
      requestStatus: RequestStatus.FAILED,
      dateCompleted: Date.now(),
      error: payload?.error ?? '',
    }),
    [REDUX_APP_START]: afterRestart,
    ...(clear && { [clear]: () => initialApiStatus }),
  });
}

export const makeApiStatusReducerUsingApiAction = ({ inProgress, success, failed, clear }: ApiActionTypes) =>
  makeApiStatusReducerUsingActionNames(inProgress, success, failed, clear);

/** Keeps one status per id, for the actions that `makeApiActionsWithIdPayloadMaker` makes. */
export function makeDictionaryApiStatusReducerUsingApiAction(
  types: ApiActionTypes,
): Reducer<Record<string, ApiStatus>> {
  const reduceOne = makeApiStatusReducerUsingApiAction(types);
  const familyTypes = Object.values(types);

  return (statuses = {}, action) => {
    const { id } = (action.payload ?? {}) as { id?: Id | Id[] };
    if (id === undefined) {
      if (action.type === types.clear) return {};
      if (action.type === REDUX_APP_START)
        return config.redux.clearStateOnReset ? {} : mapValues(statuses, afterRestart);
      return statuses;
    }
    if (!familyTypes.includes(action.type)) return statuses;
    const changed = [id].flat().map((each) => [each, reduceOne(statuses[each], action)]);
    return { ...statuses, ...Object.fromEntries(changed) };
  };
}

/** The reducers for the actions of one name, made by `makeApiActions` or `makeApiActionsWithIdPayloadMaker`. */
export const apiStatusOf = (name: string) => makeApiStatusReducerUsingApiAction(apiActionTypes(name));
export const apiStatusesById = (name: string) => makeDictionaryApiStatusReducerUsingApiAction(apiActionTypes(name));

const mapValues = <Value>(record: Record<string, Value>, change: (value: Value) => Value) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/** Whether a request may start: false, with a warning in the log, while one of the same name is still under way. */
export function ensureNoCallInProgress(name: string, status?: ApiStatus | null) {
  if (status?.requestStatus !== RequestStatus.FETCHING) return true;
  Logger.getInstance().warn(`An API Call concerning '${name}' already ongoing. Check UIs for proper isBusy statuses.`);
  return false;
}
