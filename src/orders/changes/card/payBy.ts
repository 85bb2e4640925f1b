import { config } from '#/core/config/config';
import { commercePost } from '#/core/gateway/commercePost';
import type { ApiResponse } from '#/core/http/apiResponse';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import type { BillingAddress } from '#/payment/cardRequests';
import { monthOf, yearOf } from '#/payment/cards/cardEntries';
import type { ProtectedCard } from '#/payment/processor/protectCard';
import type { SavedCreditCard } from '#/payment/savedCards';
import type { OrderDetailsRecord } from '../../placedOrder';
import { attachCvv, isCvvNeeded } from '../confirmCvv';
import { REFUSED, type Refusal, refusalOf } from '../refusal';

const KNOWN_CARD_CODE = 'QF293';
const KNOWN_CARD =
  'Given credit card/ billing address already exists in your profile, so please update the card or choose a saved billing address.';

const changeCard = (order: OrderDetailsRecord, card: object) =>
  refusalOf(
    commercePost('/cart-checkout/editBillingInfoPostOrder', {
      clientId: String(config.api.atgGateway.clientId),
      orderId: order.orderNumber,
      ...card,
    }),
    read,
  );

function read(reply: ApiResponse): Refusal {
  const { formError, response } = bodyOf(reply);
  if (reply.ok && !formError) return null;
  return response?.code === KNOWN_CARD_CODE ? KNOWN_CARD : REFUSED;
}

/** Charges a customer's order to another of their cards. */
export function payBySavedCard(order: OrderDetailsRecord, { creditCardNickName }: SavedCreditCard) {
  const email = order.billingAddress?.email;
  return changeCard(order, { selectPayment: true, email, confirmEmail: email, cardNickName: creditCardNickName });
}

/** A card that the card processor has taken in, and what the customer says of it. */
type NewCard = { name: string; expiry: string; billingAddress: BillingAddress; card: ProtectedCard; cvvToken: string };

/** Charges an order to a new card, with the security code that the card processor has just seen. */
export async function payByNewCard(order: OrderDetailsRecord, newCard: NewCard): Promise<Refusal> {
  const { billingAddress: address, expiry, card } = newCard;
  const refusal = await changeCard(order, {
    firstName: address.firstName,
    lastName: address.lastName,
    nameOnCard: newCard.name,
    address1: address.address1,
    address2: address.address2,
    state: address.state,
    city: address.city,
    country: address.country,
    creditCardExpirationMonth: monthOf(expiry),
    postalCode: address.postalCode,
    creditCardExpirationYear: yearOf(expiry),
    phoneNumber: address.phoneNumber,
    email: ('email' in address && address.email) || order.billingAddress?.email,
    selectPayment: false,
    creditCardNumber: card.creditCardNumber,
    creditCardType: card.creditCardType,
    eProtectId: card.eProtectId,
  });
  // Without an answer to the question the security code is sent, too.
  if (refusal || (await isCvvNeeded(order)) === false) return refusal;
  const { eProtectId = '' } = card;
  return (await attachCvv(order, { orderId: order.atgOrderId, eProtectId, cvv: newCard.cvvToken })) ? null : REFUSED;
}
