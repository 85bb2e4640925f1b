/*
 * Builds the orders that are already placed when the sandbox starts. A compact table says who
 * bought what and how many days ago, and placedEarlier expands each entry into a full order with
 * its lines, payment, totals and fates. Every call of earlierOrders builds new orders, so a line
 * cancelled in one set does not carry over to the next.
 */
import { inDays } from '../catalogue/dates';
import { products } from '../catalogue/products';
import { customerByEmail } from '../customers/customers';
import type { Fate } from './fates';
import { newOrder } from './order';
import type { PlacedOrder } from './placedOrders';
import { totalsOf } from './totals';

const HOUND = '9780000120403';
const HOUND_E_BOOK = '9780000120410';
const HOUND_AUDIOBOOK = '9780000120427';
const PRIDE_AND_PREJUDICE = '9780000110107';
const JANE_EYRE = '9780000110206';
const OZMA = '9780000130303';
const MAGAZINE = '9770000710100';
const E_READER = '2100000610105';
const PORT_MORRIS = '2676';

/**
 * Without a status the other fate fields are ignored, and fateOf then treats the line as just
 * ordered.
 */
type Bought = Partial<Fate> & { ean: string; isPickup?: boolean };
/**
 * An entry without an email belongs to the ordinary customer.
 */
type Earlier = { email?: string; daysAgo: number; bought: Bought[]; giftCard?: string; byCredit?: boolean };

/**
 * A negative count reaches into the future: daysAgo(-4) is four days from now.
 */
const daysAgo = (days: number) => inDays(-days);

/** What was ordered before the sandbox started, in every state that an order can be in. */
const earlier = (): Earlier[] => [
  { daysAgo: 0, bought: [{ ean: HOUND }, { ean: JANE_EYRE }, { ean: MAGAZINE }] },
  { daysAgo: 2, bought: [{ ean: PRIDE_AND_PREJUDICE, isPickup: true }] },
  {
    daysAgo: 6,
    bought: [
      { ean: HOUND, status: 'Shipped', shipped: daysAgo(4), parcel: 'QF1000000001' },
      { ean: JANE_EYRE, status: 'Shipped', shipped: daysAgo(3), parcel: 'QF1000000002' },
      { ean: E_READER, status: 'Preparing Shipment', promised: daysAgo(-4) },
    ],
  },
  { daysAgo: 12, bought: [{ ean: HOUND_E_BOOK }] },
  { daysAgo: 20, bought: [{ ean: OZMA, status: 'Pre-Order', promised: daysAgo(-60) }] },
  { daysAgo: 33, bought: [{ ean: JANE_EYRE, status: 'Canceled' }] },
  { daysAgo: 48, bought: [{ ean: HOUND, isPickup: true, status: 'PickedUP', shipped: daysAgo(45) }] },
  {
    daysAgo: 80,
    bought: [{ ean: E_READER, status: 'Shipped', shipped: daysAgo(78), parcel: 'QF1000000003' }],
    giftCard: '6006491234567890123',
  },
  { daysAgo: 120, bought: [{ ean: HOUND_AUDIOBOOK }], byCredit: true },
  { email: 'guest@example.com', daysAgo: 0, bought: [{ ean: HOUND }] },
];

/**
 * The position in the table decides order numbers and line ids, so an entry put in the middle
 * shifts those after it.
 */
export const earlierOrders = (): PlacedOrder[] => earlier().map(placedEarlier);

function placedEarlier(
  { email = 'reader@example.com', bought, byCredit, ...order }: Earlier,
  index: number,
): PlacedOrder {
  // A guest lives where the ordinary customer does.
  const customer = customerByEmail('reader@example.com');
  // Entry 2, position 1 gives "ci28000001021". Lines and fates both call this, since a fate is
  // found by its line's id.
  const lineId = (position: number) => `ci28000001${String(index).padStart(2, '0')}${position}`;
  // newOrder() comes first so that the fields below replace its own. The lines are written out
  // directly because addLine would give them other ids and could merge them or add gifts. Prices
  // are the catalogue's present ones, or 0 for an unknown product.
  const placed = {
    ...newOrder(),
    lines: bought.map(({ ean, isPickup = false }, position) => ({
      id: lineId(position),
      ean,
      quantity: 1,
      price: products[ean]?.salePrice ?? 0,
      isPickup,
      gift: null,
      giftCard: null,
      partOf: null,
    })),
    shippingAddress: customer?.addresses[0] ?? null,
    card: customer?.cards[0] ?? null,
    giftCards: order.giftCard ? [order.giftCard] : [],
    pickup: { storeId: PORT_MORRIS, textPhone: '', proxy: null },
  };
  // The first entry gets the number 2800000101 and the tenth 2800000110. Only lines with a status
  // are entered in fates.
  return {
    number: String(2800000101 + index),
    placed: daysAgo(order.daysAgo),
    email,
    order: placed,
    totals: totalsOf(placed, null),
    isPaidByCredit: byCredit,
    fates: Object.fromEntries(
      bought.flatMap(({ ean, isPickup, status, ...fate }, position) =>
        status ? [[lineId(position), { status, ...fate }]] : [],
      ),
    ),
  };
}
