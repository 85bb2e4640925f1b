/*
 * Applies and removes what lowers the price of the open order: a coupon, gift cards, a book fair
 * ID, reward dollars and tax exemption. The handlers only note the choice in the order; `totalsOf`
 * works out what each gift card contributes. Balances and reward dollars go down when the order is
 * bought, so removing a discount here has nothing to pay back.
 */
import type { FastifyInstance } from 'fastify';
import { coupons } from '../../orders/coupons';
import { giftCardByNumber, giftCardInHand } from '../../orders/giftCards';
import { totalsOf } from '../../orders/totals';
import { done, formRefusal, refusal } from '../replies';

// Texts from the web store's own forms may hold markup.
const UNKNOWN_COUPON = formRefusal('QF401', '<p>This coupon code is not valid. Please check it &amp; try again.</p>');
const UNKNOWN_GIFT_CARD = refusal('QF142', 'Please enter a valid Gift Card/PIN number.');
const NO_SUCH_REWARDS = refusal('QF146', 'You do not have that many reward dollars.');
const TOO_MANY_GIFT_CARDS = refusal('QF145', 'Only 3 gift cards can be used per order.');

/** Coupons, gift cards and the other things that make an order cheaper. */
export function addDiscountCalls(cart: FastifyInstance) {
  cart.post<{ Body: { couponCode?: string } }>('/claimCoupon', ({ body, shopper: { order } }, reply) => {
    // ' save5 ' is looked up as 'SAVE5', so the keys of `coupons` have to be in capitals to be
    // found.
    const code = (body.couponCode ?? '').trim().toUpperCase();
    // The web store has refused coupons in each of these ways.
    if (code === 'EXPIRED') return refusal('QF403', 'This coupon has expired.');
    // The same body as for an unknown code, but with HTTP status 400, where the other refusals go
    // out with the default 200.
    if (code === 'BROKEN') return reply.code(400).send(UNKNOWN_COUPON);
    if (!coupons[code]) return UNKNOWN_COUPON;
    // An order holds one coupon; a new one replaces it.
    order.coupon = code;
    return done();
  });

  cart.post('/removeCoupon', ({ shopper: { order } }) => {
    order.coupon = '';
    return done();
  });

  cart.post<{ Body: { giftCardNumber?: string; pin?: string; savedGiftcardIndex?: string } }>(
    '/applyGiftCard',
    ({ body, shopper: { order, customer } }) => {
      // The index is a text, so '0' counts as given and reaches the first saved card. Without an
      // index, or with one that matches no card, the typed number and PIN are used.
      const saved = body.savedGiftcardIndex && customer?.giftCards[Number(body.savedGiftcardIndex)];
      const card = saved ? giftCardByNumber(saved) : giftCardInHand(body.giftCardNumber, body.pin);
      if (!card) return UNKNOWN_GIFT_CARD;
      if (card.balance === 0) return refusal('QF143', 'This gift card has no balance left.');
      if (order.giftCards.includes(card.number)) return refusal('QF144', 'This gift card is already applied.');
      // Comes after the check for duplicates, so entering one of three applied cards again gives
      // QF144 and a fourth card gives QF145.
      if (order.giftCards.length === 3) return TOO_MANY_GIFT_CARDS;
      order.giftCards.push(card.number);
      return done();
    },
  );

  cart.post<{ Body: { paymentGroupId?: string } }>(
    '/removeGiftCardOrWrenletCertifcate',
    ({ body, shopper: { order } }) => {
      // The id is built from the last four digits: a card ending in 1234 is removed by 'pg-1234'.
      // An id that fits no card changes nothing and still succeeds.
      order.giftCards = order.giftCards.filter((number) => body.paymentGroupId !== `pg-${number.slice(-4)}`);
      return done();
    },
  );

  cart.post('/checkAppliedGCAndRemainingBalance', ({ shopper: { order, customer } }) =>
    done({
      giftCardBalanceListVO: Object.entries(totalsOf(order, customer).giftCards).map(([giftCardNumber, applied]) => {
        // The balance is still the full one, because applying a card does not charge it: with 50
        // on the card and 20 applied, 30 remain.
        const balance = giftCardByNumber(giftCardNumber)?.balance ?? 0;
        return {
          giftCardNumber,
          giftCardAmount: balance,
          giftCardAppliedAmount: applied,
          giftCardRemainingBalance: balance - applied,
          balanceRetrievalSuccess: true,
        };
      }),
    }),
  );

  cart.post<{ Body: { bookFairID?: string } }>('/applyBookFairId', ({ body, shopper: { order } }) => {
    if (!/^\d{8}$/.test(body.bookFairID ?? '')) return formRefusal('QF402', 'This book fair ID is not valid.');
    order.bookFairId = body.bookFairID ?? '';
    return done();
  });

  cart.post('/removeBookFairId', ({ shopper: { order } }) => {
    order.bookFairId = '';
    return done();
  });

  cart.post<{ Body: { rewardAmount?: string } }>('/applyRewardCoupon', ({ body, shopper: { order, customer } }) => {
    const amount = Number(body.rewardAmount);
    // The negation also refuses text that is not a number. With 15 reward dollars, 10 is accepted
    // and 0 or 20 refused; without a membership the limit is 0, so every amount is refused.
    if (!(amount > 0 && amount <= (customer?.membership?.rewardDollars ?? 0))) return NO_SUCH_REWARDS;
    // Replaces the amount applied before and does not add to it.
    order.rewards = amount;
    return done();
  });

  cart.post('/removeRewardCoupon', ({ shopper: { order } }) => {
    order.rewards = 0;
    return done();
  });

  cart.post<{ Body: { taxExempt?: string } }>('/applyTaxExemption', ({ body, shopper: { order } }) => {
    // Only the text 'true' grants the exemption; any other value takes it back.
    order.isTaxExempt = body.taxExempt === 'true';
    return done();
  });
}
