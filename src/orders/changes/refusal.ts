import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';

/** Why a change of a placed order was refused, for the customer; null when it has been made. */
export type Refusal = string | null;

export const REFUSED = 'Order cannot be updated at this time.';
const NO_ANSWER = 'We got no answer, so your order may have changed all the same.';

/** What the gateway has against a change. `read` knows the refusals that have words of their own. */
export async function refusalOf<Body>(
  asked: Promise<ApiResponse<Body>>,
  read: (reply: ApiResponse<Body>) => Refusal,
): Promise<Refusal> {
  const reply = await asked.catch(getStandardFailureAPIResponse);
  return reply.status === 0 ? NO_ANSWER : read(reply);
}
