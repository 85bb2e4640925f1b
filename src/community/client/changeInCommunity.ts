import { change } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import { NOT_OPEN, resultOf } from './pageResult';

const LOCKED = 423;

/** `change` for the reading community, which tells in a way of its own why it refuses. */
export const changeInCommunity: typeof change = (send, options) =>
  change(async () => refusedWhileClosed(await send()), { judge: judgeByStatus, ...options });

const judgeByStatus = (reply: ApiResponse) => ({
  success: reply.ok,
  errorMessage: reply.status === LOCKED ? NOT_OPEN : bodyOf(reply).response?.message,
});

/** A closed community drops every call. That is a refusal; no newer call goes on in its place. */
export const refusedWhileClosed = <Data>(reply: ApiResponse<Data>): ApiResponse<Data> =>
  resultOf(reply) === 'closed' ? { ...reply, status: LOCKED } : reply;
