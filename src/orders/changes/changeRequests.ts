import type { AddressForm, SavedAddress } from '#/cart/addressCalls';
import { editShippingAddress, selectShippingAddress } from '#/checkout/deliveryCalls';
import { config } from '#/core/config/config';
import { commercePost } from '#/core/gateway/commercePost';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateSelectShippingAddress } from '#/core/validation/validators';
import type { SavedCreditCard } from '#/payment/savedCards';
import type { OrderDetailsRecord } from '../placedOrder';
import { REFUSED } from './useOrderToast';

/** Why the gateway refuses a change, for the customer; null when it has made it. */
type Refusal = string | null;

async function refusalOf(asked: Promise<ApiResponse>): Promise<Refusal> {
  const { success, errorMessage } = validateSelectShippingAddress(await asked.catch(getStandardFailureAPIResponse));
  return success ? null : errorMessage || REFUSED;
}

/** Sends a customer's order to an address of their address book. */
export const sendToSavedAddress = ({ orderNumber }: OrderDetailsRecord, { addressNickname = '' }: SavedAddress) =>
  refusalOf(selectShippingAddress({ isPostOrder: 'true', shippingNNameId: addressNickname, orderNumber }));

/** Sends a guest's order to another address. Without the last two fields it would be the open order that changes. */
export const sendToNewAddress = ({ orderNumber }: OrderDetailsRecord, address: AddressForm) =>
  refusalOf(editShippingAddress({ ...address, isPostOrder: true, orderNumber }));

/** Charges a customer's order to another of their cards. */
export async function payBySavedCard(order: OrderDetailsRecord, { creditCardNickName }: SavedCreditCard) {
  const email = order.billingAddress?.email;
  const reply = await commercePost('/cart-checkout/editBillingInfoPostOrder', {
    clientId: String(config.api.atgGateway.clientId),
    orderId: order.orderNumber,
    selectPayment: true,
    email,
    confirmEmail: email,
    cardNickName: creditCardNickName,
  }).catch(getStandardFailureAPIResponse);
  return reply.ok;
}
