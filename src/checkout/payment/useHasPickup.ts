import { useCartContext } from '#/cart/CartContext';
import { parcelsOf } from '#/cart/delivery/parcels';
import { isPickupGroup } from '#/cart/order/shippingGroups';

/** Something of the order is picked up in a store. */
export const useHasPickup = () => useCartContext(({ cartData }) => parcelsOf(cartData).some(isPickupGroup));
