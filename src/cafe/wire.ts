import type { ApiResponse } from '#/core/http/apiResponse';

/** Ids go back to the café's services as they came. */
export type Id = string | number;

/** The services do the sums; the app shows their amounts as they came. */
export type Amount = number | string;

/** A failure without a body says in `message` what went wrong. */
export type CafeReply<Data> = ApiResponse<Data> & { message?: string };
