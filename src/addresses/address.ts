import { shapedLike } from '#/core/http/records';
import { isCheckObjectEqual } from '#/core/text/text';
import type { AddressRecord, SavedAddress } from './addressCalls';

const example = {
  firstName: '',
  lastName: '',
  address1: '',
  address2: '',
  city: '',
  state: '',
  postalCode: '',
  country: '',
  phoneNumber: '',
  companyName: '',
  addressNickname: '',
  atgAddressId: '',
  defaultAddress: false,
};

/** An address of a customer as the gateway sends it: a postal code may come as a number. */
export const readAddress = (address: SavedAddress) => shapedLike(address, example);

const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/** How every address is written: "Ada Reader", "12 Garden Street, Apt 3B", "Hoboken, NJ 07030". */
export const spellAddress = (address: AddressRecord) => ({
  name: join(' ', address.firstName, address.lastName),
  street: join(', ', address.address1, address.address2),
  city: join(', ', address.city, join(' ', address.state, address.postalCode)),
});

const FIELDS = ['firstName', 'lastName', 'address1', 'address2', 'city', 'state', 'postalCode'] as const;

/** Who lives where, in one text. Flats of one house, and streets of one name, are different addresses. */
export const addressKey = (address: AddressRecord) =>
  FIELDS.map((field) => (address[field] ?? '').trim().toLowerCase()).join('\n');

type Wanted = AddressRecord & { atgAddressId?: string };

/**
 * The entry of an address book that an order, a card or a form means. Next door counts only when nothing is closer: two
 * flats of one house differ in nothing but the second line.
 */
export function findSavedAddress<Saved extends Wanted>(addresses: Saved[], wanted?: Wanted | null): Saved | undefined {
  if (!wanted) return undefined;
  const alike = addresses.filter((address) => isCheckObjectEqual(address, wanted));
  return (
    addresses.find(({ atgAddressId }) => atgAddressId && atgAddressId === wanted.atgAddressId) ??
    alike.find(({ address2 }) => (address2 ?? '').trim() === (wanted.address2 ?? '').trim()) ??
    alike[0]
  );
}
