/*
 * Turns methods of the shop store into actions that can be imported one by one. Each action names
 * its method through a selector; the two that deal with a proxy first convert the caller's wish
 * into the person that the store expects.
 */
import { actionsOf } from '#/core/holders/holderActions';
import type { PickupPerson } from './pickupOperations';
import { useShopContext } from './ShopContext';

const actionOf = actionsOf(useShopContext);

/** @public */ export const getCartDeliveryOptionsAction = actionOf((shop) => shop.getCartDeliveryOptions);
/** @public */ export const setCartItemShippingMethodAction = actionOf((shop) => shop.setCartItemShippingMethods);
/** @public */ export const checkingPhoneForTextNotificationAction = actionOf(
  (shop) => shop.checkingPhoneForTextNotification,
);
/** @public */ export const setBopisTextNotificationAction = actionOf((shop) => shop.setBopisTextNotifications);

/** Without `proxyPickUp` the customer comes in person, whatever else stands here. */
type PickupWish = { name?: string; lastName?: string; email?: string; phoneNumber?: string; proxyPickUp: boolean };

/**
 * With `proxyPickUp` set, `name` becomes `firstName` and missing fields become empty strings: a
 * wish with just the name "Ann" gives "Ann" and three empty fields. Without it the result is
 * undefined, even if all the fields are filled in.
 */
const personIn = ({ proxyPickUp, name = '', lastName = '', email = '', phoneNumber = '' }: PickupWish) =>
  proxyPickUp ? ({ firstName: name, lastName, email, phoneNumber } satisfies PickupPerson) : undefined;

/** @public */ export const checkingBopisProxyAction = actionOf(
  (shop) => (wish: PickupWish) => shop.checkingBopisProxy(personIn(wish)),
);
/** @public */ export const setBopisProxyAction = actionOf(
  (shop) => (wish: PickupWish) => shop.setBopisProxys(personIn(wish)),
);
