import { useCartContext } from '#/cart/CartContext';
import { isPickupGroup } from '#/cart/order/shippingGroups';
import { parcelsOf } from '../delivery/parcels';

/** Something of the order is picked up in a store. */
export const useHasPickup = () => useCartContext(({ cartData }) => parcelsOf(cartData).some(isPickupGroup));
