/*
 * Puts things into the open order: products, magazine subscriptions, pickup items, marketplace
 * offers, protection plans and gift cards. Each handler finds its item in the catalogue, refuses
 * what cannot be sold, and hands `addLine` a price. That price comes from the catalogue, or for a
 * gift card from the amount chosen within limits. Protection plans and gift cards are answered
 * with a plain success, the others with the whole order.
 */
import type { FastifyInstance } from 'fastify';
import { marketplace } from '../../catalogue/offers';
import { products } from '../../catalogue/products';
import { protectionPlansFor } from '../../catalogue/protectionPlans';
import { addLine } from '../../orders/lines';
import { stockOf } from '../../stores/stock';
import { storeById } from '../../stores/stores';
import { done, formRefusal } from '../replies';
import { openOrder } from './orderCalls';

const NOT_SOLD = formRefusal('QF301', 'This item is no longer available.');
const OUT_OF_STOCK = formRefusal('QF302', 'This item is temporarily out of stock.');

/**
 * `catalogRefIds` is used as a single key into the catalogue. A missing `quantity` is passed on as
 * undefined, which leaves the default to `addLine`.
 */
type Item = { catalogRefIds?: string; quantity?: number };

/** Everything that can be put into the cart. */
export function addPurchaseCalls(cart: FastifyInstance) {
  // Both paths get the same handler, so a change here affects magazines as well as other items.
  for (const path of ['/addItemToOrder', '/addMagazineSubscriptionItemToOrder']) {
    cart.post<{ Body: Item }>(path, ({ body, shopper }) => {
      const product = products[body.catalogRefIds ?? ''];
      // Tested before the stock, so an item that is never for sale is not reported as temporarily
      // out of stock.
      if (!product || product.isNeverForSale) return NOT_SOLD;
      if (product.availability === 'outOfStock') return OUT_OF_STOCK;
      addLine(shopper.order, { ean: product.ean, price: product.salePrice, quantity: body.quantity });
      return openOrder(shopper);
    });
  }

  cart.post<{ Body: Item }>('/addBOPISItemToOrder', ({ body, shopper }) => {
    const product = products[body.catalogRefIds ?? ''];
    if (!product) return NOT_SOLD;
    const store = storeById(shopper.order.pickup.storeId);
    // Stock is checked in the store chosen for the order; while no known store is set, the line is
    // added without this check.
    if (store && !stockOf(product, store).available) return formRefusal('QF307', `${store.name} has sold out of this.`);
    addLine(shopper.order, { ean: product.ean, price: product.salePrice, quantity: body.quantity, isPickup: true });
    return openOrder(shopper);
  });

  cart.post<{ Body: Item & { ean?: string } }>('/addMarketPlaceItemToOrder', ({ body, shopper }) => {
    const ean = body.catalogRefIds ?? '';
    // An offer pair may lack its new or used half, which is why the search below uses `one?.`.
    // `catalogRefIds` names the product, and `ean` in the request names the offer.
    const offers = marketplace[ean]?.offers.flatMap((pair) => [pair.new, pair.used]) ?? [];
    const offer = offers.find((one) => one?.ean === body.ean);
    if (!offer) return NOT_SOLD;
    // The line carries the product's ean with the price of the offer.
    addLine(shopper.order, { ean, price: offer.salePrice });
    return openOrder(shopper);
  });

  cart.post<{ Body: { protectionPlanLinkToCommerceItemID?: string; selectedPlan?: string; quantity?: string } }>(
    '/addProtectionPlanItemToOrder',
    ({ body, shopper: { order } }) => {
      const line = order.lines.find(({ id }) => id === body.protectionPlanLinkToCommerceItemID);
      const product = line && products[line.ean];
      // Only plans meant for the product in that line are searched, so a plan for another product
      // is refused.
      const plan = product && protectionPlansFor(product).find(({ ean }) => ean === body.selectedPlan);
      if (!plan) return NOT_SOLD;
      // `partOf` ties the plan to its item, which lets `/setItemAsBOPIS` move both together.
      // Copying `isPickup` starts the plan off the same way as the item.
      const { id: partOf, isPickup } = line;
      addLine(order, { ean: plan.ean, price: plan.price, quantity: Number(body.quantity ?? 1), partOf, isPickup });
      return done();
    },
  );

  cart.post<{ Body: GiftCardOrder }>('/addeGiftCardToOrder', ({ body, shopper: { order } }) => {
    const product = products[body.catalogRefIds ?? ''];
    const value = Number(body.giftCardValue);
    if (!product) return NOT_SOLD;
    // Both ends are allowed: 10 and 350 pass, 9.99 does not. A value that is not a number fails as
    // well, thanks to the negation.
    if (!(value >= 10 && value <= 350)) return formRefusal('QF304', 'Please choose an amount from $10 to $350.');
    // The comparison is exact, so a difference in capitals is refused too.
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
    // The chosen value is the price of the line, in place of the product's sale price.
    addLine(order, { ean: product.ean, price: value, quantity: body.quantity, giftCard });
    return done();
  });
}

type GiftCardOrder = Item & {
  giftCardValue?: string;
  toNameMessage?: string;
  fromNameMessage?: string;
  gcMessage?: string;
  reciepientEmailAddress?: string;
  confirmEmailAddress?: string;
};
