import type { FastifyInstance } from 'fastify';
import { type CardForm, keepCard, readCard } from '../../customers/cards';
import type { Customer } from '../../customers/customer';
import { placedOrderByNumber } from '../../orders/placedOrders';
import { done, refusal } from '../replies';

/** `selectPayment` names a saved card; without it, a new one follows. */
type CardChange = CardForm & { orderId?: string; selectPayment?: boolean; cardNickName?: string };

/** Another card for an order that has been placed. A new one joins those of the customer, if they have an account. */
export function addCardChangeCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: CardChange }>('/ecom/cart-checkout/editBillingInfoPostOrder', ({ body, shopper }) => {
    const placed = placedOrderByNumber(body.orderId ?? '');
    if (!placed) return refusal('QF641', 'We could not find this order.');
    const card = cardIn(body, shopper.customer);
    if ('code' in card) return refusal(card.code === 'duplicateCreditcard' ? 'QF293' : card.code, card.message);
    Object.assign(placed.order, { card, isCardConfirmed: false });
    return done();
  });
}

function cardIn(change: CardChange, customer: Customer | null) {
  const saved = customer?.cards.find(({ nickname }) => nickname === change.cardNickName);
  if (change.selectPayment) return saved ?? { code: 'QF702', message: 'This payment card is no longer saved.' };
  const card = readCard(change, customer?.cards);
  if (customer && !('code' in card)) keepCard(customer, card);
  return card;
}
