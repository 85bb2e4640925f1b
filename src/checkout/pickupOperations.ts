import { useCartContext } from '#/cart/CartContext';
import { removeBopisTextNotification, setBopisProxy, setBopisTextNotification } from '#/cart/calls/deliveryCalls';
import { settle, showRefusal } from '#/cart/cartError';
import { initialCartState } from '#/cart/order/cartData';
import type { OrderReply } from '#/cart/order/orderReply';
import { isPickupGroup, isPricedGroup } from '#/cart/order/shippingGroups';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { isValidEmail } from '#/core/text/text';
import {
  validateBopisTextNotification,
  validateRemoveBopisTextNotification,
  validateSetBopisProxy,
} from '#/core/validation/validators';

export const TEXT_NOTIFICATION_FORM = 'CartCheckout-BOPIS-TextNotification';
export const PROXY_FORM = 'CartCheckout-BOPIS-ProxyDetails';

/** Somebody else who picks the order up. */
export type PickupPerson = { firstName: string; lastName: string; email: string; phoneNumber: string };

const proxyFields = {
  firstName: 'proxyName',
  lastName: 'proxyLastName',
  email: 'proxyEmail',
  phoneNumber: 'proxyPhoneNumber',
} satisfies Record<keyof PickupPerson, string>;

/**
 * What the customer wants of a pickup in a store. Each tells whether the form may go on; what is wrong stands at its
 * fields, or over the screen. Without a phone number nobody gets a text message, without a person the customer comes in person.
 */
export type PickupOperations = {
  checkingPhoneForTextNotification(phoneNumber?: string): boolean;
  setBopisTextNotifications(phoneNumber?: string): Promise<boolean>;
  checkingBopisProxy(person?: PickupPerson): boolean;
  setBopisProxys(person?: PickupPerson): Promise<boolean>;
};

const isPhoneNumber = (text: string) => /^\d{10}$/.test(text);

const pickupGroup = () => useCartContext.getState().cartData.shippingGroups.find(isPickupGroup);
const pricedPickupGroup = () =>
  useCartContext.getState().cartData.shippingGroups.find((group) => isPickupGroup(group) && isPricedGroup(group));

const showError = (...error: [formId: string, fieldId: string, error: string]) =>
  useFormContext.getState().setformErrorMessagesAction(...error);

async function takeOver(reply: ApiResponse<OrderReply>) {
  const cart = useCartContext.getState();
  cart.setCartData((await cart.parseCartFromResponse(reply)) ?? initialCartState());
}

export const pickupOperations: PickupOperations = {
  checkingPhoneForTextNotification(phoneNumber) {
    if (!pickupGroup() || phoneNumber === undefined || isPhoneNumber(phoneNumber)) return true;
    showError(TEXT_NOTIFICATION_FORM, 'phoneNumber', 'A valid phone number is required');
    return false;
  },

  async setBopisTextNotifications(phoneNumber) {
    const group = pickupGroup();
    if (!group || (phoneNumber === undefined && !group.textNotificationPhoneNumber)) return true;

    if (phoneNumber === undefined) {
      const reply = await settle(removeBopisTextNotification(group.id));
      const judged = validateRemoveBopisTextNotification(reply);
      if (judged.success) await takeOver(reply);
      else showRefusal(reply, judged);
      return judged.success;
    }
    const reply = await settle(setBopisTextNotification(phoneNumber));
    const { success, errorMessage } = validateBopisTextNotification(reply);
    if (success) await takeOver(reply);
    else showError(TEXT_NOTIFICATION_FORM, 'phoneNumber', errorMessage || 'An error occurred');
    return success;
  },

  checkingBopisProxy(person) {
    if (!pricedPickupGroup() || !person) return true;
    const { firstName, lastName, email, phoneNumber } = person;
    const mistakes: Partial<Record<keyof PickupPerson, string | false>> = {
      firstName: !firstName && 'Fist Name is required',
      lastName: !lastName && 'Last Name is required',
      email: !isValidEmail(email) && 'A valid email address is required',
      phoneNumber: phoneNumber !== '' && !isPhoneNumber(phoneNumber) && 'Phone Number is invalid',
    };
    const found = Object.entries(mistakes).filter(([, mistake]) => mistake);
    for (const [field, mistake] of found)
      showError(PROXY_FORM, proxyFields[field as keyof PickupPerson], String(mistake));
    return found.length === 0;
  },

  async setBopisProxys(person) {
    const group = pricedPickupGroup();
    if (!group || (!person && !group.proxyName)) return true;
    const reply = await settle(
      setBopisProxy(
        person
          ? {
              phoneNumber: person.phoneNumber,
              name: `${person.firstName} ${person.lastName}`,
              email: person.email,
              proxyPickUp: true,
            }
          : { proxyPickUp: false },
      ),
    );
    const judged = validateSetBopisProxy(reply);
    const { success, errorMessage = '' } = judged;
    if (success) await takeOver(reply);
    else if (!person || !showProxyRefusal(errorMessage)) showRefusal(reply, judged);
    return success;
  },
};

/** The gateway tells in words which fields it means. False when it means none. */
function showProxyRefusal(message: string) {
  const named = [
    message.includes('name') && ['proxyName', 'proxyLastName'],
    message.includes('email') && ['proxyEmail'],
    message.includes('phone') && ['proxyPhoneNumber'],
  ].flatMap((fields) => fields || []);
  for (const fieldId of named) showError(PROXY_FORM, fieldId, message);
  return named.length > 0;
}
