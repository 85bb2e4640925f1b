import type { CartItemData } from '#/cart/order/cartData';
import { latestInventoryLookup } from '#/stores/pickupService';
import { initialBopisStore, type StoreDetails } from '#/stores/storeDetails';
import { useLoaded } from '#/ui/screens/useLoaded';

/** Whether a store, or any as long as none is chosen, may hand an item out. True as long as nobody has said no. */
export function usePickupEligibility(
  { ean, availabilityStatus }: CartItemData,
  store: StoreDetails = initialBopisStore,
) {
  const { data } = useLoaded(`${ean} in ${store.id}`, async () => {
    const { ok, data } = await latestInventoryLookup(store.id, ean);
    return ok ? (data?.item ?? null) : null;
  });
  return !data || (data.eligible === 1 && availabilityStatus !== 'preorder');
}
