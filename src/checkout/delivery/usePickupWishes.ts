import { useEffect, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import type { PickupPerson } from '../pickupOperations';
import { useShopContext } from '../ShopContext';
import { isPickupGroup } from '../shippingGroups';
import { parcelsOf } from './parcels';

export type PickupWishes = {
  /** A text message when the order is ready. */
  wantsText: boolean;
  phoneNumber: string;
  /** Somebody else picks the order up. */
  hasProxy: boolean;
  person: PickupPerson;
};

const nobody: PickupPerson = { firstName: '', lastName: '', email: '', phoneNumber: '' };

/** What the customer wants of the pickup. It begins with what the order knows, and follows when that changes. */
export function usePickupWishes() {
  const [wishes, setWishes] = useState<PickupWishes>({
    wantsText: false,
    phoneNumber: '',
    hasProxy: false,
    person: nobody,
  });
  const change = (changed: Partial<PickupWishes>) => setWishes((latest) => ({ ...latest, ...changed }));

  const phoneNumber = useCartContext(({ cartData }) => textPhoneOf(parcelsOf(cartData)));
  const group = useCartContext(({ cartData }) => parcelsOf(cartData).find(isPickupGroup));
  const { proxyName, proxyEmail = '', proxyPhoneNumber = '' } = group ?? {};

  useEffect(() => {
    if (phoneNumber) setWishes((latest) => ({ ...latest, wantsText: true, phoneNumber }));
  }, [phoneNumber]);

  useEffect(() => {
    if (!proxyName) return setWishes((latest) => ({ ...latest, hasProxy: false }));
    const [firstName = '', ...lastNames] = proxyName.split(' ');
    const person = { firstName, lastName: lastNames.join(' '), email: proxyEmail, phoneNumber: proxyPhoneNumber };
    setWishes((latest) => ({ ...latest, hasProxy: true, person }));
  }, [proxyName, proxyEmail, proxyPhoneNumber]);

  /** Sends the wishes. False when something is wrong with them: that stands at the fields then. */
  async function save() {
    const shop = useShopContext.getState();
    const phone = wishes.wantsText ? wishes.phoneNumber : undefined;
    const person = wishes.hasProxy ? wishes.person : undefined;
    const checks = [shop.checkingPhoneForTextNotification(phone), shop.checkingBopisProxy(person)];
    if (checks.includes(false)) return false;
    const results = await Promise.all([shop.setBopisTextNotifications(phone), shop.setBopisProxys(person)]);
    return !results.includes(false);
  }

  return { wishes, change, save };
}

/** The number given for what is picked up goes before that of a parcel. */
function textPhoneOf(groups: ReturnType<typeof parcelsOf>) {
  const pickup = groups.find(isPickupGroup);
  return (
    pickup?.textNotificationPhoneNumber ||
    groups.find((group) => !isPickupGroup(group) && group.textNotificationPhoneNumber)?.textNotificationPhoneNumber
  );
}
