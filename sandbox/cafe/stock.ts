import { remember } from '../memory';
import type { CartLine } from './guests';
import { itemById, items } from './menu';

/** How many are left of what runs out, by the item's id. */
const stock = remember(() => new Map(items.flatMap(({ id, left }) => (left === undefined ? [] : [[id, left]]))));

export const isSoldOut = (itemId: string) => stock.current.get(itemId) === 0;

/** The names of the items of which a cart holds more than there are. */
export const tooMany = (lines: CartLine[]) =>
  [...new Set(lines.map(({ itemId }) => itemId))].flatMap((itemId) => {
    const wanted = lines.reduce((sum, line) => (line.itemId === itemId ? sum + line.count : sum), 0);
    return wanted > (stock.current.get(itemId) ?? Number.POSITIVE_INFINITY) ? (itemById(itemId)?.name ?? itemId) : [];
  });

export function takeFromStock(lines: CartLine[]) {
  for (const { itemId, count } of lines) {
    const left = stock.current.get(itemId);
    if (left !== undefined) stock.current.set(itemId, left - count);
  }
}
