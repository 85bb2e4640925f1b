import { useCartContext } from '#/cart/CartContext';
import { parcelsOf } from '../delivery/parcels';
import { isPickupGroup } from '../shippingGroups';

/** Something of the order is picked up in a store. */
export const useHasPickup = () => useCartContext(({ cartData }) => parcelsOf(cartData).some(isPickupGroup));
