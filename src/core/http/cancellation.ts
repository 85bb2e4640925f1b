const runningCalls = new Map<string, AbortController>();

export const createNewCancelTokenSource = () => new AbortController();

/** Makes a running call cancellable by its key. The call that had the key before runs on and can't be reached any more. */
export function setCancelTokenForRequestKey(handle: AbortController, key?: string) {
  if (key) runningCalls.set(key, handle);
}

export function deleteCancelTokenForRequestKey(key?: string) {
  if (key) runningCalls.delete(key);
}

/** The key under which a request's actions find its running call. */
export const makeRequestKeyFromActions = ({ debugName, id }: { debugName: string; id?: string }) =>
  id ? `${debugName}:${id}` : debugName;

/** Cancels the running call of a request, which then ends with status -999. Call it before sending the newer one. */
export function cancelApiRequestFromActions(actions: { debugName: string; id?: string }) {
  const key = makeRequestKeyFromActions(actions);
  runningCalls.get(key)?.abort();
  runningCalls.delete(key);
}
