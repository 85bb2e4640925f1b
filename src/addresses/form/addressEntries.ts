import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import { formatStorePhoneNumber, plainPhoneNumber } from '#/core/text/phoneNumber';
import type { FormRules } from '#/ui/fields/formTypes';

/** What the customer types of an address, in the order of the fields. */
export type AddressEntries = {
  country: string;
  firstName: string;
  lastName: string;
  address1: string;
  address2: string;
  city: string;
  state: string;
  postalCode: string;
  phoneNumber: string;
  companyName: string;
};

type Flag = 'excludeUPS' | 'correctionalFacility';

/** A saved address, or the one that was entered last. The gateway writes some flags as texts. */
export type AddressToEdit = Omit<SavedAddress & AddressForm, Flag> & { [Name in Flag]?: boolean | string };

export const ADDRESS_FORM = 'AddShippingAddressForm';

const isCountry = (code: string) => (country?: string) => country?.toLowerCase() === code;
const isUS = isCountry('us');
const isCanada = isCountry('ca');

/** The checking service knows the streets of these two. */
export const canVerifyCountry = (country?: string) => isUS(country) || isCanada(country);

export const entriesOf = (address?: AddressToEdit): AddressEntries => ({
  country: address?.country || 'US',
  firstName: address?.firstName ?? '',
  lastName: address?.lastName ?? '',
  address1: address?.address1 ?? '',
  address2: address?.address2 ?? '',
  city: address?.city ?? '',
  state: address?.state ?? '',
  postalCode: address?.postalCode ?? '',
  phoneNumber: keptPhone(address?.country || 'US', address?.phoneNumber ?? ''),
  companyName: address?.companyName ?? '',
});

export const isFlagSet = (flag?: boolean | string) => String(flag) === 'true';

/** What is wrong with a text that a parcel's label can't show. */
const charactersIn = (text: string) => !/^[a-zA-Z\d\s]*$/.test(text) && 'Special characters are not allowed';

export const labelRule = (name: string, text: string) => (!text ? `${name} is required` : charactersIn(text));

const nameRule = (name: string, text: string) =>
  labelRule(name, text) || (!/^[a-zA-Z]/.test(text) && `${name} includes invalid characters`);

export const addressRules: FormRules<AddressEntries> = {
  country: ({ country }) => !country && 'Field cannot be empty',
  firstName: ({ firstName }) => nameRule('First Name', firstName),
  lastName: ({ lastName }) => nameRule('Last Name', lastName),
  address1: ({ address1 }) => !address1 && 'Address Line 1 is required',
  city: ({ city }) => labelRule('City', city),
  state: ({ state }) => !state && 'State is required',
  postalCode: ({ postalCode }) => labelRule('Zip Code', postalCode),
  phoneNumber: ({ phoneNumber, country }) => (isUS(country) || !country) && phoneRule(phoneNumber),
};

function phoneRule(phoneNumber: string) {
  // One of each, as a number is written: (212) 555-0100
  const digits = ['(', ')', '-', ' '].reduce((text, sign) => text.replace(sign, ''), phoneNumber);
  if (!digits) return 'Phone Number is required';
  return !/^\d{10}$/.test(digits) && 'A valid phone number is required';
}

/** Contact cards and the web store have a number with signs of their own, or with the country's. */
const keptPhone = (country: string, text: string) => (isUS(country) ? plainPhoneNumber(text) : text);

/** What the phone number becomes by an edit of the text that shows it. */
export function typePhone(entries: AddressEntries, text: string) {
  const number = keptPhone(entries.country, text);
  // One sign less, and the same digits: the customer has deleted it, and the key shall not seem dead.
  const isDeletion = number === entries.phoneNumber && text.length === showPhone(entries).length - 1;
  return isDeletion ? text : number;
}

/** A number that is complete without any signs gets them. */
export const showPhone = ({ phoneNumber, country }: AddressEntries) =>
  phoneNumber.length === 10 && isUS(country) ? formatStorePhoneNumber(phoneNumber) || phoneNumber : phoneNumber;

/** What the postal code becomes by an edit. Canadian ones are kept without blanks, and hold no other signs than these. */
export function typePostalCode({ country, postalCode }: AddressEntries, text: string) {
  if (!isCanada(country)) return text;
  const code = text.replace(/\s/g, '');
  return /^[a-zA-Z\d()-]*$/.test(code) ? code : postalCode;
}
