import { change } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import { bodyOf } from '#/core/validation/validateAPIResponse';

/** `change` for the reading community, which tells in a way of its own why it refuses. */
export const changeInCommunity: typeof change = (send, options) => change(send, { judge: judgeByStatus, ...options });

const judgeByStatus = (reply: ApiResponse) => ({
  success: reply.ok,
  errorMessage: bodyOf(reply).response?.message,
});
