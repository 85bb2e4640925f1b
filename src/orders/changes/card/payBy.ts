/*
 * Charges a placed order to another card. Saved and new cards both go through `changeCard` to the
 * same endpoint: a saved one by its nickname with `selectPayment` true, a new one by its details
 * with `selectPayment` false. For a new card a second step follows once the order has it, which
 * attaches the token for its security code. The result is a refusal to show, or null.
 */
import type { BillingAddress } from '#/addresses/addressCalls';
import { NOT_ARRIVED } from '#/core/change';
import { config } from '#/core/config/config';
import { commercePost } from '#/core/gateway/commercePost';
import { monthOf, yearOf } from '#/payment/cards/cardEntries';
import type { ProtectedCard } from '#/payment/processor/protectCard';
import type { SavedCreditCard } from '#/payment/savedCards';
import type { OrderDetailsRecord } from '../../placedOrder';
import { attachCvv, isCvvNeeded } from '../confirmCvv';
import { changeOrder, REFUSED, type Refusal, refusalIn } from '../refusal';

const KNOWN_CARD_CODE = 'QF293';
const KNOWN_CARD =
  'Given credit card/ billing address already exists in your profile, so please update the card or choose a saved billing address.';

/**
 * Names the order by `orderNumber`. The fields of `card` are spread last, so one called `clientId`
 * or `orderId` would replace those set here.
 */
async function changeCard(order: OrderDetailsRecord, lastDigits: string, card: object): Promise<Refusal> {
  const clientId = String(config.api.atgGateway.clientId);
  const outcome = await changeOrder(order, {
    send: () =>
      commercePost('/cart-checkout/editBillingInfoPostOrder', { clientId, orderId: order.orderNumber, ...card }),
    // Consulted after a lost reply: if the order now shows the digits of the new card, such as
    // '1111', the change counts as made.
    isIn: ({ cardLastDigits }) => cardLastDigits === lastDigits,
  });
  // `NOT_ARRIVED` comes as a refusal too, but is left to `refusalIn`, as are lost answers, so that
  // they keep their own wording.
  const isRefused = outcome.kind === 'refused' && outcome.code !== NOT_ARRIVED;
  // The gateway's code picks the text and isn't shown itself: 'QF293' gives `KNOWN_CARD`, another
  // such as 'QF1' gives `REFUSED`.
  if (isRefused) return outcome.code === KNOWN_CARD_CODE ? KNOWN_CARD : REFUSED;
  return refusalIn(outcome);
}

/** Charges a customer's order to another of their cards. */
export function payBySavedCard(order: OrderDetailsRecord, { creditCardNickName, displayNumber }: SavedCreditCard) {
  const email = order.billingAddress?.email;
  return changeCard(order, displayNumber, {
    selectPayment: true,
    email,
    confirmEmail: email,
    cardNickName: creditCardNickName,
  });
}

/** A card that the card processor has taken in, and what the customer says of it. */
type NewCard = {
  name: string;
  lastDigits: string;
  /**
   * Month, then year, in two digits each: '0430' is sent as '04' and '2030'.
   */
  expiry: string;
  billingAddress: BillingAddress;
  card: ProtectedCard;
  cvvToken: string;
};

/** Charges an order to a new card, with the security code that the card processor has just seen. */
export async function payByNewCard(order: OrderDetailsRecord, newCard: NewCard): Promise<Refusal> {
  // Not every billing address has an email field, so without a filled one the email of the order's
  // present billing address is sent.
  const { billingAddress: address, expiry, card } = newCard;
  const refusal = await changeCard(order, newCard.lastDigits, {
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
  // This call names the order by `atgOrderId`, unlike the card change before it.
  const { eProtectId = '' } = card;
  // A refusal at this point doesn't undo the first step: the order has already been moved to the
  // new card.
  return (await attachCvv(order, { orderId: order.atgOrderId, eProtectId, cvv: newCard.cvvToken })) ? null : REFUSED;
}
