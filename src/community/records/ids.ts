/** Numbers or texts, as the community sends them. */
export type Id = string | number;

/** Who has written something. A deleted member has no name. */
export type Author = { uid: string; name?: string };

export const byId = <Entry extends { id: Id }>(entries: readonly Entry[]): Record<Id, Entry> =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry]));
