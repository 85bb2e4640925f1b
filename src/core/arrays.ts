/** Whether both lists hold the same numbers and texts, each equally often, in whatever order. */
export function comparePrimitiveArraysOrderInsensitive(left: unknown, right: unknown) {
  if (!Array.isArray(left) || !Array.isArray(right) || left.length !== right.length) return false;
  const counts = new Map<unknown, number>();
  for (const value of left) counts.set(value, (counts.get(value) ?? 0) + 1);
  return right.every((value) => {
    const count = counts.get(value) ?? 0;
    counts.set(value, count - 1);
    return count > 0;
  });
}

/** The first of each. Records are the same when they would be written alike as JSON. */
export function getUniqueArray<Item>(items: readonly Item[]): Item[] {
  const firsts = new Map<string, Item>();
  for (const item of items) {
    const text = JSON.stringify(item);
    if (!firsts.has(text)) firsts.set(text, item);
  }
  return [...firsts.values()];
}

export function getRandomValue<Item>(items: readonly Item[], shuffle = false): Item | undefined {
  const choices = shuffle ? shuffleArray(items) : items;
  return choices[Math.floor(Math.random() * choices.length)];
}

export function shuffleArray<Item>(items: readonly Item[]): Item[] {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[chosen]] = [shuffled[chosen] as Item, shuffled[last] as Item];
  }
  return shuffled;
}

/** The same entries, in another order. */
export const shuffleObject = <Value>(record: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(shuffleArray(Object.entries(record)));

/** The latest items. Each that is as it was stays the very same record, and so does the whole list: nobody draws them anew. */
export function keepUnchanged<Item extends { id: string }>(former: Item[], latest: Item[]): Item[] {
  const formerById = new Map(former.map((item) => [item.id, item]));
  const items = latest.map((item) => {
    const known = formerById.get(item.id);
    return known && isAlike(known, item) ? known : item;
  });
  const isUnchanged = items.length === former.length && items.every((item, place) => item === former[place]);
  return isUnchanged ? former : items;
}

/** Whether two records hold the same. They are plain data. */
function isAlike(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  const names = Object.keys(one);
  return names.length === Object.keys(other).length && names.every((name) => isAlike(one[name], other[name]));
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
