import type { Id } from '../../records/ids';

/** A call as a route sees it: the ids in its path, its query and its body. */
export type Call = { ids: string[]; params: Record<string, unknown>; data: Record<string, unknown> };

/** What is answered to which calls, by method and path: "DELETE questions/:id". Undefined: there is no such thing. */
export type Routes = Record<string, (call: Call) => unknown>;

/** One page of a list, as the query wants it. */
export const pageOf = <Entry>(entries: readonly Entry[], { from = 0, limit = 10 }: Call['params']) =>
  entries.slice(Number(from), Number(from) + Number(limit));

/** The entries whose ids the query names: "7,8". */
export const namedIn = <Entry extends { _id: Id }>(entries: readonly Entry[], ids: unknown) =>
  String(ids)
    .split(',')
    .flatMap((id) => entries.filter((entry) => String(entry._id) === id));
