/*
 * Saves gift cards to an account, removes them again and tells the balance of a card. Saving and
 * asking for the balance both go through giftCardInHand, which needs number and PIN. The account
 * keeps only card numbers. The balance call is registered separately on the gateway, because it
 * needs no customer.
 */
import type { FastifyInstance } from 'fastify';
import { idOfGiftCard, userRecord } from '../../customers/records';
import { giftCardInHand } from '../../orders/giftCards';
import { done, refusal } from '../replies';

type TypedCard = { giftCardNumber?: string; giftCardPin?: string };

const UNKNOWN = refusal('QF142', 'The card was not found.');

/** The gift cards that an account keeps. */
export function addGiftCardCalls(account: FastifyInstance) {
  account.post<{ Body: TypedCard }>('/ecom/gift-card/addGiftCardToProfile', ({ body, customer }) => {
    const card = giftCardInHand(body.giftCardNumber, body.giftCardPin);
    if (!card) return UNKNOWN;
    if (customer.giftCards.includes(card.number)) return refusal('QF147', 'This gift card is already saved.');
    customer.giftCards.push(card.number);
    return done({ userDetails: userRecord(customer) });
  });

  account.post<{ Body: { id?: string } }>('/ecom/gift-card/removeGiftCardFromProfile', ({ body, customer }) => {
    // The client names a card by an id derived from its number, so each kept number is turned into
    // its id for the comparison. If the list is as long as before, none matched.
    const others = customer.giftCards.filter((number) => idOfGiftCard(number) !== body.id);
    if (others.length === customer.giftCards.length) return refusal('QF148', 'This gift card is not on your account.');
    customer.giftCards = others;
    return done({ userDetails: userRecord(customer) });
  });
}

/** Tells everybody, guests too, what is left on a card. */
export function addGiftCardBalanceCall(gateway: FastifyInstance) {
  gateway.post<{ Body: TypedCard }>('/ecom/gift-card/checkGiftCardBalance', ({ body }) => {
    const card = giftCardInHand(body.giftCardNumber, body.giftCardPin);
    if (!card) return refusal('QF142', 'Please enter a valid Gift Card/PIN number.');
    // The balance goes out as text with two decimals: 12.5 becomes "12.50".
    return done({ giftCardInfo: { giftCardNumber: card.number, remainingBalance: card.balance.toFixed(2) } });
  });
}
