import { onCustomerLeaving } from '#/core/customer';
import { type ApiRequestOptions, type ApiResponse, getCancelledAPIResponse } from './apiResponse';
import { createNewCancelTokenSource } from './cancellation';

/**
 * Makes a call that belongs to whoever uses the app now, a customer or a guest. When they leave, it ends as cancelled,
 * wherever it waits, and nothing of it goes out in the name of the next: `send` hands the call's signal on to the request.
 */
export async function ownCall<Data>(
  { signal, needsNoSession }: ApiRequestOptions,
  send: (call: AbortController) => Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> {
  if (signal?.aborted) return getCancelledAPIResponse();
  const call = createNewCancelTokenSource();
  const cancel = () => call.abort();
  signal?.addEventListener('abort', cancel);
  const stopFollowing = needsNoSession ? undefined : onCustomerLeaving(cancel);
  try {
    return await new Promise<ApiResponse<Data>>((resolve, reject) => {
      call.signal.addEventListener('abort', () => resolve(getCancelledAPIResponse()));
      send(call).then(resolve, reject);
    });
  } finally {
    signal?.removeEventListener('abort', cancel);
    stopFollowing?.();
  }
}
