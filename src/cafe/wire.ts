import type { ApiResponse } from '#/core/http/apiResponse';

/** Ids go back to the café's services as they came. */
export type Id = string | number;

/** The services do the sums; the app shows their amounts as they came. */
export type Amount = number | string;

/** A failure to which no reply came has an empty body, and says in `message` what went wrong. */
export type CafeReply<Data> = ApiResponse<Data | NoBody> & { message?: string };

export type NoBody = Record<string, never>;
