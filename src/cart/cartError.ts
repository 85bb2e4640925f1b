import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import type { ValidationResult } from '#/core/validation/validateAPIResponse';
import { type ErrorTexts, showError } from '#/navigation/showError';

const FALLBACK = 'Something went wrong';
const NO_ANSWER = 'We got no answer, so this may not have worked. Please check your cart and your connection.';

/** A newer call has taken its place, or the customer has left: there is nothing to tell. */
export const isDropped = ({ status }: { status: number }) => status === CANCELLED_INSTANCE_STATUS_CODE;

/** Nobody knows whether such a call has changed the order. */
export const isUnanswered = ({ status }: { status: number }) => status === 0;

/** A call whose customer can't be signed in again raises; to the cart that is a call without an answer. */
export const settle = <Body>(call: Promise<ApiResponse<Body>>): Promise<ApiResponse<Body>> =>
  call.catch(getStandardFailureAPIResponse);

/** Why a change of the order wasn't made. */
export const refusalText = (reply: ApiResponse, { errorMessage }: ValidationResult) =>
  errorMessage || (isUnanswered(reply) ? NO_ANSWER : FALLBACK);

/** Tells it over the screen. */
export function showRefusal(reply: ApiResponse, judged: ValidationResult, texts?: ErrorTexts) {
  if (!isDropped(reply)) showError('cart', { body: refusalText(reply, judged), ...texts });
}
