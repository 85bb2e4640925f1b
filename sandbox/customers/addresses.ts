import { randomInt } from 'node:crypto';
import type { Address, Customer } from './customer';

type TextField = { [Field in keyof Address]: Address[Field] extends string ? Field : never }[keyof Address];
/** Some forms send their flags as texts. */
type Flag = boolean | string;

/** An address as the app's forms send it; the account's own address book names some things differently. */
export type AddressForm = Partial<Record<TextField, string>> & {
  addressNickname?: string;
  shippingNNameId?: string;
  makeDefault?: Flag;
  excludeUPS?: Flag;
  correctionalFacility?: Flag;
};

const isSet = (flag: Flag | undefined) => String(flag) === 'true';

/** Null when something is missing without which nothing arrives. */
export function readAddress(form: AddressForm): Address | null {
  const { firstName = '', lastName = '', address1 = '', city = '', postalCode = '' } = form;
  if ([firstName, lastName, address1, city, postalCode].some((text) => text.trim() === '')) return null;
  const id = `a${randomInt(1e6, 1e7)}`;
  return {
    id,
    nickname: form.addressNickname || form.shippingNNameId || `${address1} ${id}`,
    isDefault: isSet(form.makeDefault),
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
    excludeUPS: isSet(form.excludeUPS),
    correctionalFacility: isSet(form.correctionalFacility),
  };
}

/** Adds an address to the account, or puts it in the place of the one with the same nickname. Gives it as it is kept. */
export function keepAddress(customer: Customer, address: Address): Address {
  const place = customer.addresses.findIndex(({ nickname }) => nickname === address.nickname);
  const former = customer.addresses[place];
  const kept = { ...address, id: former?.id ?? address.id, isDefault: former?.isDefault ?? false };
  customer.addresses = former ? customer.addresses.with(place, kept) : [...customer.addresses, kept];
  if (address.isDefault || customer.addresses.length === 1) makeDefault(customer.addresses, kept);
  return kept;
}

/** There is one default at most. */
export function makeDefault<Entry extends { isDefault: boolean }>(entries: Entry[], chosen: Entry) {
  for (const entry of entries) entry.isDefault = entry === chosen;
}
