const runningCalls = new Map<string, AbortController>();

export const createNewCancelTokenSource = () => new AbortController();

/** Aborts as soon as one of two signals does. */
export function firstOf(one: AbortSignal, other: AbortSignal) {
  const call = createNewCancelTokenSource();
  for (const signal of [one, other]) {
    if (signal.aborted) call.abort();
    else signal.addEventListener('abort', () => call.abort());
  }
  return call.signal;
}

/** Makes a running call cancellable by its key. The call that had the key before runs on and can't be reached any more. */
export function setCancelTokenForRequestKey(handle: AbortController, key?: string) {
  if (key) runningCalls.set(key, handle);
}

export function deleteCancelTokenForRequestKey(key?: string) {
  if (key) runningCalls.delete(key);
}

/** The key under which a request finds its running call. */
export const makeRequestKey = (name: string, id?: string | number) => (id ? `${name}:${id}` : name);

/** Cancels the running call of a request, which then ends with status -999. Call it before sending the newer one. */
export function cancelApiRequest(name: string, id?: string | number) {
  const key = makeRequestKey(name, id);
  runningCalls.get(key)?.abort();
  runningCalls.delete(key);
}

// The same for a request that is known by its actions

type Actions = { debugName: string; id?: string };

export const makeRequestKeyFromActions = ({ debugName, id }: Actions) => makeRequestKey(debugName, id);
export const cancelApiRequestFromActions = ({ debugName, id }: Actions) => cancelApiRequest(debugName, id);
