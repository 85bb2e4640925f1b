import type { FastifyInstance } from 'fastify';
import { userRecord } from '../../customers/records';
import { giftCardByNumber } from '../../orders/giftCards';
import { done, refusal } from '../replies';

export function addGiftCardCalls(account: FastifyInstance) {
  account.post<{ Body: { giftCardNumber?: string; giftCardPin?: string } }>(
    '/ecom/gift-card/addGiftCardToProfile',
    ({ body, customer }) => {
      const card = giftCardByNumber(body.giftCardNumber ?? '');
      if (!card || card.pin !== body.giftCardPin) return refusal('QF142', 'The card was not found.');
      if (customer.giftCards.includes(card.number)) return refusal('QF147', 'This gift card is already saved.');
      customer.giftCards.push(card.number);
      return done({ userDetails: userRecord(customer) });
    },
  );
}
