/*
 * Checks how the address book settles a change whose answer was lost. The first mocked reply
 * carries nothing, and the later ones give the book as it now stands, from which the outcome has
 * to be told. Every test starts from a signed-in customer and a book with one entry.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { type AddressBook, useAddressBook } from './addressBook';
import type { SavedAddress } from './addressCalls';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * The phone number is written with brackets and a dash, while `typed` has bare digits. Both come
 * to 2125550142, and the book compares digits.
 */
const home: SavedAddress = {
  atgAddressId: 'a1',
  addressNickname: 'home',
  firstName: 'Ada',
  address1: '12 Garden Street',
  phoneNumber: '(212) 555-0142',
  defaultAddress: true,
};
/**
 * It inherits `defaultAddress: true` from `home`, so `work` stands for the entry after it became
 * the default one, and `other` for the same entry when it is not.
 */
const work: SavedAddress = { ...home, atgAddressId: 'a2', addressNickname: 'work', address1: '1 Main St' };
const other = { ...work, defaultAddress: false };
const typed = { firstName: 'Ada', address1: '1 Main St', phoneNumber: '2125550142' };

/**
 * Without a list this is a lost answer, with status 0 and no data. An empty list would still be an
 * answer.
 */
const reply = (addressList?: SavedAddress[]) => ({
  ok: addressList !== undefined,
  status: addressList ? 200 : 0,
  data: addressList ? { response: { success: true, addressList } } : null,
  headers: {},
});

beforeEach(() => {
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
  useAddressBook.setState({ addresses: { data: [home], status: 'loaded' } });
});

test('nothing is found in a book that was never read before, unless it is spelled alike', async () => {
  // With `data` null there is no former book to compare with, so an unfamiliar entry can't be
  // taken for the added one. Only the spelling is left, and `home` is in another street.
  useAddressBook.setState({ addresses: { data: null, status: 'failed' } });
  jest
    .mocked(atgApiRequest)
    .mockResolvedValueOnce(reply())
    .mockResolvedValue(reply([home]));
  expect(await useAddressBook.getState().add(typed)).toMatchObject({ kind: 'refused' });
});

// In the second case "1 main street" doesn't match "1 main st", but `a2` was not in the former
// book, which held `a1` alone, so it counts as the added entry.
test.each<[string, (book: AddressBook) => Promise<unknown>, SavedAddress[], string]>([
  ['an address stands in the book', (book) => book.add(typed), [home, other], 'done'],
  ['the shop has spelled it anew', (book) => book.add(typed), [home, { ...other, address1: '1 MAIN STREET' }], 'done'],
  ['an address is missing', (book) => book.add(typed), [home], 'refused'],
  ['a change is there', (book) => book.edit({ ...typed, shippingNNameId: 'work' }), [home, other], 'done'],
  [
    'a phone number is the former one',
    (book) => book.edit({ ...typed, phoneNumber: '9175550100', shippingNNameId: 'work' }),
    [home, other],
    'refused',
  ],
  ['another address is the default one', (book) => book.makeDefault('work'), [home, work], 'done'],
  ['it is not', (book) => book.makeDefault('work'), [home, other], 'refused'],
  ['an address is gone', (book) => book.remove('work'), [home], 'done'],
  ['it is not gone', (book) => book.remove('work'), [home, other], 'refused'],
])('after a lost answer the book tells: %s', async (_, change, addressesNow, kind) => {
  // The lost reply is used up by the change itself; every later call, whether it checks or
  // reloads, gets `addressesNow`.
  jest.mocked(atgApiRequest).mockResolvedValueOnce(reply()).mockResolvedValue(reply(addressesNow));
  expect(await change(useAddressBook.getState())).toMatchObject({ kind });
  const { data } = useAddressBook.getState().addresses;
  // A refused change must leave the single entry set before the test, even where the gateway's
  // book has two.
  expect(data).toHaveLength(kind === 'done' ? addressesNow.length : 1);
});
