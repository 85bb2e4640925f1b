import { randomInt } from 'node:crypto';
import type { Address, Customer } from './customer';

/** An address as the app's forms send it; the account's own address book names some things differently. */
export type AddressForm = Partial<Record<keyof Address, string>> & {
  addressNickname?: string;
  shippingNNameId?: string;
  makeDefault?: boolean | string;
};

/** Null when something is missing without which nothing arrives. */
export function readAddress(form: AddressForm): Address | null {
  const { firstName = '', lastName = '', address1 = '', city = '', postalCode = '' } = form;
  if ([firstName, lastName, address1, city, postalCode].some((text) => text.trim() === '')) return null;
  const id = `a${randomInt(1e6, 1e7)}`;
  return {
    id,
    nickname: form.addressNickname || form.shippingNNameId || `${address1} ${id}`,
    isDefault: String(form.makeDefault) === 'true',
    firstName,
    lastName,
    address1,
    address2: form.address2 ?? '',
    city,
    state: form.state ?? '',
    postalCode,
    country: form.country ?? 'US',
    phoneNumber: form.phoneNumber ?? '',
    companyName: form.companyName ?? '',
  };
}

/** Adds an address to the account, or puts it in the place of the one with the same nickname. */
export function keepAddress(customer: Customer, address: Address) {
  const others = customer.addresses.filter(({ nickname }) => nickname !== address.nickname);
  customer.addresses = [...others, address];
  if (address.isDefault || others.length === 0) makeDefault(customer.addresses, address);
}

/** There is one default at most. */
export function makeDefault<Entry extends { isDefault: boolean }>(entries: Entry[], chosen: Entry) {
  for (const entry of entries) entry.isDefault = entry === chosen;
}
