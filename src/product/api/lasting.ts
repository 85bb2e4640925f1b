import type { ApiResponse } from '#/core/http/apiResponse';

/** What is told of a product besides its price and its stock can't have changed when its page opens again a little later. */
export const lasting = { goodForMinutes: 10, isGood: ({ ok }: ApiResponse) => ok };
