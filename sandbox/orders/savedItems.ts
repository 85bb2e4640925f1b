import { remember } from '../memory';
import { newId } from './order';

export type SavedItem = { id: string; ean: string };

/** What customers have set aside from their carts, the latest first, by the customer's id. */
const savedItems = remember(() => new Map<string, SavedItem[]>());

export const savedItemsOf = (customerId: string) => savedItems.current.get(customerId) ?? [];

/** A product that is set aside already stays where it is. */
export function saveItems(customerId: string, eans: string[]) {
  const known = savedItemsOf(customerId);
  const added = eans
    .filter((ean) => known.every((item) => item.ean !== ean))
    .map((ean) => ({ id: `gi${newId()}`, ean }));
  savedItems.current.set(customerId, [...added, ...known]);
}

export function forgetSavedItem(customerId: string, id: string) {
  savedItems.current.set(
    customerId,
    savedItemsOf(customerId).filter((item) => item.id !== id),
  );
}
