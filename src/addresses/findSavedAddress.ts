import type { AddressRecord } from '#/cart/order/orderReply';
import { isCheckObjectEqual } from '#/core/text/text';

type Wanted = AddressRecord & { atgAddressId?: string };

/**
 * The entry of an address book that an order, a card or a form means. Next door counts only when nothing is closer: two
 * flats of one house differ in nothing but the second line.
 */
export function findSavedAddress<Saved extends Wanted>(addresses: Saved[], wanted?: Wanted | null): Saved | undefined {
  if (!wanted) return undefined;
  const alike = addresses.filter((address) => isCheckObjectEqual(address, wanted));
  return (
    addresses.find(({ atgAddressId }) => atgAddressId && atgAddressId === wanted.atgAddressId) ??
    alike.find(({ address2 }) => (address2 ?? '').trim() === (wanted.address2 ?? '').trim()) ??
    alike[0]
  );
}
