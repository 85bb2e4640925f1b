import type { CartItemData } from '#/cart/order/cartData';
import { bopisInventoryLookupInStore } from '#/stores/pickupService';
import type { StoreDetails } from '#/stores/storeDetails';
import { useLoaded } from '#/ui/screens/useLoaded';

/** Whether stores may hand an item out. True as long as nobody has said no. */
export function usePickupEligibility({ ean, availabilityStatus }: CartItemData, store?: StoreDetails) {
  const { data } = useLoaded(`${ean} in ${store?.id}`, async () => {
    const reply = store && (await bopisInventoryLookupInStore(store.id, ean));
    return reply?.ok ? (reply.data?.item ?? null) : null;
  });
  return !data || (data.eligible === 1 && availabilityStatus !== 'preorder');
}
