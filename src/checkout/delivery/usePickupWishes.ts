import { useEffect, useRef, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { parcelsOf } from '#/cart/delivery/parcels';
import { isPickupGroup } from '#/cart/order/shippingGroups';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';
import type { Focusable } from '#/ui/fields/formTypes';
import { type PickupPerson, PROXY_FORM, TEXT_NOTIFICATION_FORM } from '../pickupOperations';
import { useShopContext } from '../ShopContext';

type PickupWishes = {
  /** A text message when the order is ready. */
  wantsText: boolean;
  phoneNumber: string;
  /** Somebody else picks the order up. */
  hasProxy: boolean;
  person: PickupPerson;
};

const forms = [TEXT_NOTIFICATION_FORM, PROXY_FORM];

const nobody: PickupPerson = { firstName: '', lastName: '', email: '', phoneNumber: '' };

/**
 * What the customer wants of the pickup. It begins with what the order knows, and follows when that changes, unless the customer
 * has typed something else by then.
 */
export function usePickupWishes() {
  const [wishes, setWishes] = useState<PickupWishes>({
    wantsText: false,
    phoneNumber: '',
    hasProxy: false,
    person: nobody,
  });
  /** The fields on the screen, by their ids. */
  const controls = useRef<Record<string, Focusable | null>>({});
  /** The order doesn't know yet what the customer has typed. */
  const isUnsaved = useRef(false);

  function change(changed: Partial<PickupWishes>) {
    isUnsaved.current = true;
    setWishes((latest) => ({ ...latest, ...changed }));
  }

  const phoneNumber = useCartContext(({ cartData }) => textPhoneOf(parcelsOf(cartData)));
  const group = useCartContext(({ cartData }) => parcelsOf(cartData).find(isPickupGroup));
  const { proxyName, proxyEmail = '', proxyPhoneNumber = '' } = group ?? {};

  useEffect(() => {
    if (phoneNumber && !isUnsaved.current) setWishes((latest) => ({ ...latest, wantsText: true, phoneNumber }));
  }, [phoneNumber]);

  useEffect(() => {
    if (isUnsaved.current) return;
    if (!proxyName) return setWishes((latest) => ({ ...latest, hasProxy: false }));
    const [firstName = '', ...lastNames] = proxyName.split(' ');
    const person = { firstName, lastName: lastNames.join(' '), email: proxyEmail, phoneNumber: proxyPhoneNumber };
    setWishes((latest) => ({ ...latest, hasProxy: true, person }));
  }, [proxyName, proxyEmail, proxyPhoneNumber]);

  /** Sends the wishes. False when something is wrong with them: the first field to blame comes into view then. */
  async function save() {
    isUnsaved.current = false;
    if (await send()) return true;
    isUnsaved.current = true;
    leadToMistake(controls.current);
    return false;
  }

  async function send() {
    for (const formId of forms) useFormContext.getState().clearFormErrorMessagesAction(formId);
    const shop = useShopContext.getState();
    const phone = wishes.wantsText ? wishes.phoneNumber : undefined;
    const person = wishes.hasProxy ? wishes.person : undefined;
    const checks = [shop.checkingPhoneForTextNotification(phone), shop.checkingBopisProxy(person)];
    if (checks.includes(false)) return false;
    const results = await Promise.all([shop.setBopisTextNotifications(phone), shop.setBopisProxys(person)]);
    return !results.includes(false);
  }

  return { wishes, change, save, controls };
}

export type Pickup = ReturnType<typeof usePickupWishes>;

function leadToMistake(controls: Record<string, Focusable | null>) {
  const { formErrors } = useFormContext.getState();
  const errors = forms.flatMap((formId) => formErrors[formId]?.errorMessage ?? []);
  const first = errors.find(({ formFieldId }) => controls[formFieldId]);
  if (!first) return;
  controls[first.formFieldId]?.focus();
  announce(first.error);
}

/** The number given for what is picked up goes before that of a parcel. */
function textPhoneOf(groups: ReturnType<typeof parcelsOf>) {
  const pickup = groups.find(isPickupGroup);
  return (
    pickup?.textNotificationPhoneNumber ||
    groups.find((group) => !isPickupGroup(group) && group.textNotificationPhoneNumber)?.textNotificationPhoneNumber
  );
}
