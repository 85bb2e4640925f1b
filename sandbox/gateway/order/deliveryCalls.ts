/*
 * Offers and records how an order reaches the customer: a speed for each group of shipped items,
 * or pickup in a store. Speeds go into `order.speeds`, the choice between home and store into
 * `isPickup` on the lines, and the store, text number and proxy into `order.pickup`. `chooseSpeed`
 * serves both the open order and a placed one, but only the placed one then has its shipping
 * charged anew. The calls that touch `order.pickup` answer with the whole open order.
 */
import type { FastifyInstance } from 'fastify';
import type { Customer } from '../../customers/customer';
import { dayIn } from '../../orders/deliveryDay';
import type { Order } from '../../orders/order';
import { chosenOrder, type OrderChoice, placedOrderByNumber } from '../../orders/placedOrders';
import { chargeShippingAnew } from '../../orders/shippingCharge';
import { shippingGroupsOf } from '../../orders/shippingGroups';
import { speedsFor } from '../../orders/speeds';
import { storeById } from '../../stores/stores';
import { done, refusal } from '../replies';
import { openOrder } from './orderCalls';

const NOT_OFFERED = refusal('QF502', 'This delivery option is no longer available.');

type SpeedChoice = { shipMethodId?: string; shippingGroupID?: string };

/** Whether the speed was to be had for that parcel. */
function chooseSpeed(order: Order, { shipMethodId, shippingGroupID }: SpeedChoice, customer: Customer | null) {
  // Groups are worked out from the order as it is now, so an id that no longer belongs to one
  // finds nothing and the order stays unchanged.
  const group = shippingGroupsOf(order).find(({ id }) => id === shippingGroupID);
  const speed = group && speedsFor(group, customer).find(({ id }) => id === shipMethodId);
  // The speed is stored under the group's type, not its id, so a later choice for the same type
  // replaces it.
  if (speed) order.speeds[group.type] = speed.id;
  return speed !== undefined;
}

/** How each parcel travels, and what is picked up in a store instead. */
export function addDeliveryCalls(cart: FastifyInstance) {
  cart.post<{ Body: OrderChoice }>('/getDeliveryOptions', ({ body, shopper }) => {
    const order = chosenOrder(shopper.order, body);
    const { customer } = shopper;
    // A group with no speeds returns an empty list, which `flatMap` drops, so the app sees only
    // groups that leave something to choose.
    const deliverySpeedList = shippingGroupsOf(order).flatMap((group) => {
      const speeds = speedsFor(group, customer);
      if (speeds.length === 0) return [];
      // `days` is taken out of the reply and appears only as the day in the promise.
      const deliverySpeed = speeds.map(({ days, ...speed }) => ({
        ...speed,
        deliveryPromise: `Get it by: ${dayIn(days)}`,
      }));
      return [{ originalSGId: group.id, shipMethodId: group.id, deliverySpeed }];
    });
    if (deliverySpeedList.length === 0) return refusal('QF501', 'There are no delivery options for this order.');
    return done({ deliverySpeedList });
  });

  cart.post<{ Body: SpeedChoice }>('/updateShippingMethod', ({ body, shopper: { order, customer } }) =>
    chooseSpeed(order, body, customer) ? done() : NOT_OFFERED,
  );

  cart.post<{ Body: SpeedChoice & { orderId?: string } }>(
    '/updateShippingMethodForModifiedOrder',
    ({ body, shopper: { customer } }) => {
      const placed = placedOrderByNumber(body.orderId ?? '');
      // The order of the two tests matters: `chooseSpeed` writes to the order, so it may run only
      // once a placed order has been found.
      if (!placed || !chooseSpeed(placed.order, body, customer)) return NOT_OFFERED;
      // Must follow the choice, so that the charge is worked out with the new speed already in the
      // order.
      chargeShippingAnew(placed, customer);
      return { ...done(), successMsg: 'Your shipping speed has been changed.' };
    },
  );

  cart.post<{ Body: { itemId?: string; receiveProductAs?: 'shipToHome' | 'BOPIS' } }>(
    '/setItemAsBOPIS',
    ({ body, shopper: { order } }) => {
      // Its free gift and protection plan stay with it.
      const lines = order.lines.filter(({ id, partOf }) => [id, partOf].includes(body.itemId ?? ''));
      if (lines.length === 0) return refusal('QF503', 'This item is no longer in your cart.');
      // Any value other than 'BOPIS', or none, sends the lines home.
      for (const line of lines) line.isPickup = body.receiveProductAs === 'BOPIS';
      return done();
    },
  );

  cart.post<{ Body: { storeId?: string } }>('/changeBopisStoreInOrder', ({ body, shopper }) => {
    const store = storeById(body.storeId ?? '');
    // An unknown store ends here too, as `store?.` then gives undefined.
    if (!store?.handsOutOrders) return refusal('QF504', 'This store does not offer pickup.');
    shopper.order.pickup.storeId = store.id;
    return openOrder(shopper);
  });

  cart.post<{ Body: { phoneNo?: string } }>('/updateTextNotification', ({ body, shopper }) => {
    // Ten digits and nothing else: '0123456789' passes, '012-345-6789' does not.
    if (!/^\d{10}$/.test(body.phoneNo ?? '')) return refusal('QF505', 'A valid phone number is required.');
    shopper.order.pickup.textPhone = body.phoneNo ?? '';
    return openOrder(shopper);
  });

  cart.post('/removeTextNotification', ({ shopper }) => {
    // An empty text stands for no notifications.
    shopper.order.pickup.textPhone = '';
    return openOrder(shopper);
  });

  cart.post<{ Body: { selfPickUp?: boolean; proxyName?: string; proxyEmail?: string; proxyPhone?: string } }>(
    '/updateProxyDetails',
    ({ body, shopper }) => {
      const { selfPickUp, proxyName: name = '', proxyEmail: email = '', proxyPhone: phone = '' } = body;
      // A space is what tells a full name: 'Ann Lee' passes, 'Ann' does not. Customers who pick up
      // themselves skip both checks.
      if (!selfPickUp && !name.includes(' ')) return refusal('QF506', 'Please enter a first and a last name.');
      if (!selfPickUp && !email.includes('@')) return refusal('QF507', 'Please enter a valid email address.');
      // Picking up oneself also clears a proxy named earlier.
      shopper.order.pickup.proxy = selfPickUp ? null : { name, email, phone };
      return openOrder(shopper);
    },
  );
}
