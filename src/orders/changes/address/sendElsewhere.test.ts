/*
 * Checks which request `sendToNewAddress` makes for a guest and for a signed-in customer. The
 * gateway call is mocked, while the customer and address book stores are filled through
 * `setState`, so a test has to sign in, and for a customer also set the book, before it sends. The
 * assertions read the last request that reached the mock.
 */
import { useAddressBook } from '#/addresses/addressBook';
import type { SavedAddress } from '#/addresses/addressCalls';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import type { OrderDetailsRecord } from '../../placedOrder';
import { sendToNewAddress } from './sendElsewhere';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const request = jest.mocked(atgApiRequest);
const order = { orderNumber: '7' } as OrderDetailsRecord;
const wanted = { firstName: 'Ada', lastName: 'Reader', address1: '12 Main St', city: 'Hoboken', state: 'NJ' };
const atHome: SavedAddress = { ...wanted, atgAddressId: 'a1', addressNickname: 'home' };

function signIn(atgUserId?: string) {
  // Without an id the whole profile is taken away, which makes a guest. That also undoes the
  // sign-in of an earlier test.
  const atgProfile = atgUserId ? { ...useCustomer.getState().atgProfile, atgUserId } : undefined;
  useCustomer.setState({ atgProfile } as Partial<ReturnType<typeof useCustomer.getState>>);
}

beforeEach(() => {
  jest.clearAllMocks();
  request.mockResolvedValue({ ok: true, status: 200, data: { response: { success: true } }, headers: {} });
});

test('a guest’s new address changes the placed order, not the open one', async () => {
  signIn();
  expect(await sendToNewAddress(order, { ...wanted, isPostOrder: false })).toBeNull();
  expect(request.mock.lastCall?.[0].data).toEqual({ ...wanted, isPostOrder: true, orderNumber: '7' });
});

/**
 * The address of `atHome` in another spelling, under a new id and nickname. Where a row lays
 * `wanted` over it, the typed spelling returns, but 'a2' and 'new' stay.
 */
const spelledAnew = { ...atHome, address1: '12 MAIN STREET', atgAddressId: 'a2', addressNickname: 'new' };

// Each row holds the book beforehand, what the shop adds to it, and the nickname that the order
// must be sent to. An undefined nickname means that no request may go out.
test.each<[string, SavedAddress[], SavedAddress[], string | undefined]>([
  ['known already', [atHome], [], 'home'],
  ['of the same street in another town', [{ ...atHome, city: 'Newark' }], [{ ...spelledAnew, ...wanted }], 'new'],
  ['of another flat', [{ ...atHome, address2: 'Apt 2' }], [{ ...spelledAnew, ...wanted }], 'new'],
  ['that the shop spells otherwise', [{ ...atHome, address1: '1 Elm St' }], [spelledAnew], 'new'],
  ['that the shop refuses', [{ ...atHome, address2: 'Apt 2' }], [], undefined],
])('a customer’s order goes to no other address than the one typed: one %s', async (_, known, added, expected) => {
  signIn('1001');
  useAddressBook.setState({
    addresses: { data: known, status: 'loaded' },
    // Has to fill the store before it resolves, because `sendToBook` reads the store anew after
    // this call to find the added address.
    async add() {
      if (added.length === 0) return { kind: 'refused', data: null };
      useAddressBook.setState({ addresses: { data: [...known, ...added], status: 'loaded' } });
      return { kind: 'done', data: null };
    },
  });
  const refusal = await sendToNewAddress(order, wanted);
  // In the refused row there is no last call, since the mocks were cleared beforehand, so
  // undefined is compared with undefined.
  expect(request.mock.lastCall?.[0].data).toEqual(
    expected && { isPostOrder: 'true', shippingNNameId: expected, orderNumber: '7' },
  );
  expect(refusal === null).toBe(expected !== undefined);
});
