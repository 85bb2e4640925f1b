import type { FastifyInstance } from 'fastify';
import { marketplace } from '../../catalogue/offers';
import { products } from '../../catalogue/products';
import { protectionPlansFor } from '../../catalogue/protectionPlans';
import { addLine, isFreeGift, removeLines } from '../../orders/lines';
import { done, formRefusal } from '../replies';
import { openOrder } from './orderCalls';

const NOT_SOLD = formRefusal('QF301', 'This item is no longer available.');
const OUT_OF_STOCK = formRefusal('QF302', 'This item is temporarily out of stock.');
const NOT_IN_CART = formRefusal('QF303', 'This item is no longer in your cart.');

type Item = { catalogRefIds?: string; quantity?: number };

/** Everything that puts lines into the cart, changes them or takes them out. */
export function addCartCalls(cart: FastifyInstance) {
  for (const path of ['/addItemToOrder', '/addMagazineSubscriptionItemToOrder']) {
    cart.post<{ Body: Item }>(path, ({ body, shopper }) => {
      const product = products[body.catalogRefIds ?? ''];
      if (!product || product.isNeverForSale) return NOT_SOLD;
      if (product.availability === 'outOfStock') return OUT_OF_STOCK;
      addLine(shopper.order, { ean: product.ean, price: product.salePrice, quantity: body.quantity });
      return openOrder(shopper);
    });
  }

  cart.post<{ Body: Item }>('/addBOPISItemToOrder', ({ body, shopper }) => {
    const product = products[body.catalogRefIds ?? ''];
    if (!product) return NOT_SOLD;
    addLine(shopper.order, { ean: product.ean, price: product.salePrice, quantity: body.quantity, isPickup: true });
    return openOrder(shopper);
  });

  cart.post<{ Body: Item & { ean?: string } }>('/addMarketPlaceItemToOrder', ({ body, shopper }) => {
    const ean = body.catalogRefIds ?? '';
    const offers = marketplace[ean]?.offers.flatMap((pair) => [pair.new, pair.used]) ?? [];
    const offer = offers.find((one) => one?.ean === body.ean);
    if (!offer) return NOT_SOLD;
    addLine(shopper.order, { ean, price: offer.salePrice });
    return openOrder(shopper);
  });

  cart.post<{ Body: { protectionPlanLinkToCommerceItemID?: string; selectedPlan?: string; quantity?: string } }>(
    '/addProtectionPlanItemToOrder',
    ({ body, shopper: { order } }) => {
      const line = order.lines.find(({ id }) => id === body.protectionPlanLinkToCommerceItemID);
      const product = line && products[line.ean];
      const plan = product && protectionPlansFor(product).find(({ ean }) => ean === body.selectedPlan);
      if (!plan) return NOT_SOLD;
      const { id: partOf, isPickup } = line;
      addLine(order, { ean: plan.ean, price: plan.price, quantity: Number(body.quantity ?? 1), partOf, isPickup });
      return done();
    },
  );

  cart.post<{ Body: GiftCardOrder }>('/addeGiftCardToOrder', ({ body, shopper: { order } }) => {
    const product = products[body.catalogRefIds ?? ''];
    const value = Number(body.giftCardValue);
    if (!product) return NOT_SOLD;
    if (!(value >= 10 && value <= 350)) return formRefusal('QF304', 'Please choose an amount from $10 to $350.');
    if (body.reciepientEmailAddress !== body.confirmEmailAddress) {
      return formRefusal('QF305', "The recipient's email addresses do not match.");
    }
    const { toNameMessage = '', fromNameMessage = '', gcMessage = '', reciepientEmailAddress } = body;
    const giftCard = {
      value,
      to: toNameMessage,
      from: fromNameMessage,
      message: gcMessage,
      email: reciepientEmailAddress,
    };
    addLine(order, { ean: product.ean, price: value, quantity: body.quantity, giftCard });
    return done();
  });

  cart.post<{ Body: Record<string, string> }>('/updateQuantity', ({ body, shopper: { order } }) => {
    const id = body.updatedCommerceItemId ?? '';
    const quantity = Number(body[id]);
    const line = order.lines.find((one) => one.id === id);
    if (!line || !(quantity >= 0)) return NOT_IN_CART;
    if (quantity > 0) {
      line.quantity = quantity;
      return done();
    }
    const gift = order.lines.find((one) => one.partOf === id && isFreeGift(one));
    removeLines(order, [id]);
    return gift
      ? { ...done(), gwp: { GWPItemRemoved: 'Your free gift was removed with the item it came with.' } }
      : done();
  });

  cart.post<{ Body: { removalCommerceIds?: string } }>('/removeItemFromOrder', ({ body, shopper: { order } }) => {
    const ids = body.removalCommerceIds?.split(',') ?? [];
    if (!order.lines.some(({ id }) => ids.includes(id))) return NOT_IN_CART;
    removeLines(order, ids);
    return done();
  });

  cart.post<{ Body: { commerceId?: string; giftItem?: boolean; giftNote?: string; giftWrap?: boolean } }>(
    '/markOrRemoveProductAsGift',
    ({ body, shopper: { order } }) => {
      const line = order.lines.find(({ id }) => id === body.commerceId);
      if (!line) return NOT_IN_CART;
      line.gift =
        body.giftItem || body.giftWrap ? { note: body.giftNote ?? '', isWrapped: body.giftWrap ?? false } : null;
      return done();
    },
  );
}

type GiftCardOrder = Item & {
  giftCardValue?: string;
  toNameMessage?: string;
  fromNameMessage?: string;
  gcMessage?: string;
  reciepientEmailAddress?: string;
  confirmEmailAddress?: string;
};
