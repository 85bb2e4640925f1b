/*
 * Checks and sends what a customer wants of a store pickup: a phone number for text messages, and
 * another person who collects the order. The checking methods send nothing and put their messages
 * at the form's fields; the set methods send a change through changePickup and resolve to whether
 * it was made. The set methods don't repeat the checks, so a form has to run the matching check
 * first. All four read the pickup group from the cart store at the moment of the call, and answer
 * true when there is none for them to act on.
 */
import { useCartContext } from '#/cart/CartContext';
import { removeBopisTextNotification, setBopisProxy, setBopisTextNotification } from '#/cart/calls/deliveryCalls';
import type { CartContextValue } from '#/cart/cartContextValue';
import { changeOrder } from '#/cart/operations/changeOrder';
import type { ShippingGroup } from '#/cart/order/cartData';
import type { OrderReply } from '#/cart/order/orderReply';
import { isPickupGroup, isPricedGroup } from '#/cart/order/shippingGroups';
import { type Outcome, problemOf } from '#/core/change';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { isValidEmail } from '#/core/text/text';
import { showRefusal } from '#/navigation/showError';

export const TEXT_NOTIFICATION_FORM = 'CartCheckout-BOPIS-TextNotification';
export const PROXY_FORM = 'CartCheckout-BOPIS-ProxyDetails';

/** Somebody else who picks the order up. */
export type PickupPerson = { firstName: string; lastName: string; email: string; phoneNumber: string };

/**
 * Leads from a person's properties to the field ids of the proxy form. With satisfies, a property
 * added to PickupPerson without a field here fails to compile.
 */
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

/**
 * Exactly ten digits and nothing else: 5551234567 passes, 555-123-4567 doesn't.
 */
const isPhoneNumber = (text: string) => /^\d{10}$/.test(text);

const pickupGroup = () => useCartContext.getState().cartData.shippingGroups.find(isPickupGroup);
/**
 * Stricter than pickupGroup: another person can be named only for a group that is priced as well,
 * while text messages need just a pickup.
 */
const pricedPickupGroup = () =>
  useCartContext.getState().cartData.shippingGroups.find((group) => isPickupGroup(group) && isPricedGroup(group));

/**
 * Writes messages but clears none: without a problem it leaves the fields as they are.
 */
function tellAt(formId: string, fieldIds: string[], problem?: string) {
  if (!problem) return;
  for (const fieldId of fieldIds) useFormContext.getState().setformErrorMessagesAction(formId, fieldId, problem);
}

/** Changes what the order says of its pickup. The order itself tells after a lost reply. */
async function changePickup(
  send: () => Promise<ApiResponse<OrderReply>>,
  isAsWanted: (group: ShippingGroup) => boolean,
  onOutcome?: (outcome: Outcome) => void,
) {
  // One matching pickup group is enough, even if the order has several.
  const isMade = ({ cartData }: CartContextValue) =>
    cartData.shippingGroups.some((group) => isPickupGroup(group) && isAsWanted(group));
  const { kind } = await changeOrder(useCartContext, { send, isMade, onOutcome });
  return kind === 'done';
}

export const pickupOperations: PickupOperations = {
  checkingPhoneForTextNotification(phoneNumber) {
    // Undefined means that no text message is wanted and passes. An empty string is a number that
    // was asked for and not filled in, so it is refused.
    if (!pickupGroup() || phoneNumber === undefined || isPhoneNumber(phoneNumber)) return true;
    tellAt(TEXT_NOTIFICATION_FORM, ['phoneNumber'], 'A valid phone number is required');
    return false;
  },

  async setBopisTextNotifications(phoneNumber) {
    const group = pickupGroup();
    // Nothing is sent when no number is wanted and the order holds none, which spares a needless
    // removal.
    if (!group || (phoneNumber === undefined && !group.textNotificationPhoneNumber)) return true;

    if (phoneNumber === undefined) {
      return changePickup(
        () => removeBopisTextNotification(group.id),
        ({ textNotificationPhoneNumber }) => !textNotificationPhoneNumber,
      );
    }
    return changePickup(
      () => setBopisTextNotification(phoneNumber),
      ({ textNotificationPhoneNumber }) => textNotificationPhoneNumber === phoneNumber,
      (outcome) => tellAt(TEXT_NOTIFICATION_FORM, ['phoneNumber'], problemOf(outcome, 'An error occurred')),
    );
  },

  checkingBopisProxy(person) {
    if (!pricedPickupGroup() || !person) return true;
    const { firstName, lastName, email, phoneNumber } = person;
    // Each entry is either a message or false. The phone number is optional: an empty one passes,
    // while 123 is a mistake.
    const mistakes: Partial<Record<keyof PickupPerson, string | false>> = {
      firstName: !firstName && 'Fist Name is required',
      lastName: !lastName && 'Last Name is required',
      email: !isValidEmail(email) && 'A valid email address is required',
      phoneNumber: phoneNumber !== '' && !isPhoneNumber(phoneNumber) && 'Phone Number is invalid',
    };
    // Mistakes are gathered before any is told, so the customer sees all of them at once and not
    // just the first.
    const found = Object.entries(mistakes).filter(([, mistake]) => mistake);
    for (const [field, mistake] of found) {
      tellAt(PROXY_FORM, [proxyFields[field as keyof PickupPerson]], String(mistake));
    }
    return found.length === 0;
  },

  async setBopisProxys(person) {
    const group = pricedPickupGroup();
    if (!group || (!person && !group.proxyName)) return true;
    if (!person)
      return changePickup(
        () => setBopisProxy({ proxyPickUp: false }),
        ({ proxyName }) => !proxyName,
      );
    const { phoneNumber, email } = person;
    // The order keeps one name, so both parts are joined here, and the same string serves for
    // sending and for comparing: Ada and Reader become "Ada Reader" in both places.
    const name = `${person.firstName} ${person.lastName}`;
    // An order without a proxy phone number is read as having an empty one, so that it equals a
    // phone field left blank. A refusal goes over the screen only if showProxyRefusal found no
    // field to put it at.
    return changePickup(
      () => setBopisProxy({ phoneNumber, name, email, proxyPickUp: true }),
      ({ proxyName, proxyEmail, proxyPhoneNumber = '' }) =>
        proxyName === name && proxyEmail === email && proxyPhoneNumber === phoneNumber,
      (outcome) => showProxyRefusal(problemOf(outcome)) || showRefusal(outcome),
    );
  },
};

/** The gateway tells in words which fields it means. False when it means none. */
function showProxyRefusal(message = '') {
  // Looks for lower-case words in the message, and "name" stands for both name fields. "Invalid
  // email or phone" gives proxyEmail and proxyPhoneNumber, and each of them gets the whole
  // message. A word that is absent yields false, which flatMap turns into nothing.
  const named = [
    message.includes('name') && ['proxyName', 'proxyLastName'],
    message.includes('email') && ['proxyEmail'],
    message.includes('phone') && ['proxyPhoneNumber'],
  ].flatMap((fields) => fields || []);
  tellAt(PROXY_FORM, named, message);
  return named.length > 0;
}
