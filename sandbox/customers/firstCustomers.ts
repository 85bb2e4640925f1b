/*
 * Builds the accounts that exist at the start by laying a few differences over one common person,
 * who has a password, a home address and a visa card. The list is a function, so each call makes
 * new objects and counts its relative dates from that moment. Ids are missing here because
 * customers.ts gives them by position: moving an entry changes the ids of others.
 */
import { inDays } from '../catalogue/dates';
import { products } from '../catalogue/products';
import type { Address, Card } from './customer';
import { formerMembership, premiumMembership, rewardsMembership } from './memberships';
import { type NewCustomer, newCustomer } from './newCustomer';

/** The customers that the sandbox starts with. Its README tells what each is good for. */
export const firstCustomers = (): NewCustomer[] => [
  person('reader@example.com', 'Ada', 'Reader'),
  person('member@example.com', 'Miles', 'Member', {
    membership: premiumMembership(),
    giftCards: ['6006491234567890456'],
  }),
  person('rewards@example.com', 'Rosa', 'Rewards', { membership: rewardsMembership() }),
  person('lapsed@example.com', 'Lena', 'Lapsed', { membership: { ...premiumMembership(), expires: inDays(-30) } }),
  person('longtime@example.com', 'Lionel', 'Longtime', { membership: formerMembership(false) }),
  person('collector@example.com', 'Cora', 'Collector', { membership: formerMembership(true) }),
  person('bookseller@example.com', 'Ben', 'Bookseller', { employeeCard: '200123' }),
  person('ebooks@example.com', 'Eve', 'Ebook', { ownedEbooks: digitalEditionsOf('Arthur Conan Doyle') }),
  person('newcomer@example.com', 'Nora', 'Newcomer', { phoneNumber: '', addresses: [], cards: [] }),
  person('landline@example.com', 'Lily', 'Landline', { phoneNumber: null }),
  person('locked@example.com', 'Lou', 'Locked', { refusedSignIns: 5 }),
  person('reset@example.com', 'Remy', 'Reset', { mustResetPassword: true }),
];

/**
 * The fields in more come last and replace whole values instead of merging with them. That is how
 * empty lists leave the newcomer without address and card, and how a null phone number stays null.
 */
function person(email: string, firstName: string, lastName: string, more: Partial<NewCustomer> = {}) {
  // One object serves as home address and as the card's billing address, so a change made in place
  // shows in both.
  const address = homeOf(firstName, lastName);
  return newCustomer({
    email,
    firstName,
    lastName,
    password: 'Passw0rd1',
    secretQuestion: 'In what city were you born?',
    secretAnswer: 'Boston',
    phoneNumber: '2125550142',
    registered: '2024-01-02T03:04:05',
    wantsMarketing: true,
    addresses: [address],
    cards: [visaOf(address)],
    ...more,
  });
}

/**
 * Filters and maps in one go: a match yields a list of one EAN, anything else an empty list that
 * flatMap drops. A work that credits no author counts as no match.
 */
const digitalEditionsOf = (author: string) =>
  Object.values(products).flatMap(({ ean, skuType, work }) =>
    ['eBook', 'digitalAudiobook'].includes(skuType) && work.credits.Author?.includes(author) ? [ean] : [],
  );

const homeOf = (firstName: string, lastName: string): Address => ({
  id: `${firstName}-home`,
  nickname: 'Home',
  isDefault: true,
  firstName,
  lastName,
  address1: '12 Garden Street',
  address2: 'Apt 3B',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
  country: 'US',
  phoneNumber: '2125550142',
  companyName: '',
  excludeUPS: false,
  correctionalFacility: false,
});

/**
 * The year is counted from the current one, so the card passes the expiry check whenever the
 * sandbox starts: made in 2025, it is good through September 2028. The nickname has the form that
 * readCard builds, type and last digits, which its search for duplicates compares.
 */
const visaOf = (billingAddress: Address): Card => ({
  id: `${billingAddress.firstName}-visa`,
  nickname: 'visa 1111',
  isDefault: true,
  type: 'visa',
  lastDigits: '1111',
  nameOnCard: `${billingAddress.firstName} ${billingAddress.lastName}`,
  month: '09',
  year: String(new Date().getFullYear() + 3),
  billingAddress,
});
