/*
 * Renders the billing address choice for customers and guests against a mocked gateway. Each
 * customer test first sets the gateway's reply with answer(), then open() sets who is signed in,
 * renders and waits for the list. The address book is a holder shared by the tests, so it is reset
 * before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { useAddressBook } from '../addressBook';
import type { SavedAddress } from '../addressCalls';
import { SelectBillingAddressCarousel } from './SelectBillingAddressCarousel';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const home = { atgAddressId: 'a1', firstName: 'Ada', lastName: 'Reader', address1: '12 Garden Street' } as SavedAddress;
/**
 * The default address stands second, so a choice of simply the first entry would fail the test.
 */
const work = { ...home, atgAddressId: 'a2', address1: '1 Main Street', address2: 'Floor 3', defaultAddress: true };
const choose = jest.fn();

/**
 * An empty array is truthy and gives a successful reply with no addresses; only a call without an
 * argument makes the request fail.
 */
function answer(addressList?: SavedAddress[]) {
  const reply = addressList
    ? { ok: true, status: 200, data: { response: { success: true, addressList } } }
    : { ok: false, status: 0, data: null };
  jest.mocked(atgApiRequest).mockResolvedValue({ ...reply, headers: {} });
}

async function open(currentAddress: SavedAddress | null = null, loggedIn = true) {
  const { user } = useCustomer.getInitialState();
  useCustomer.setState({
    user: { ...user, loggedIn },
    atgProfile: loggedIn ? ({ atgUserId: '1001' } as never) : undefined,
  });
  render(
    <SelectBillingAddressCarousel
      currentAddress={currentAddress}
      handleCarouselSelection={choose}
      purpose="orderCard"
    />,
  );
  // Lets the mocked request settle and the effects that follow it run before anything is expected.
  await act(async () => {});
}

beforeEach(() => {
  choose.mockClear();
  // The second argument replaces the state instead of merging, so no list loaded by an earlier
  // test remains.
  useAddressBook.setState(useAddressBook.getInitialState(), true);
});

test.each([
  ['the address that the form holds', home, home],
  ['the default address otherwise', null, work],
])('a customer finds marked: %s', async (_, currentAddress, expected) => {
  answer([home, work]);
  await open(currentAddress);
  // Exactly one call with one argument: a second preselection would fail here as well.
  expect(choose.mock.calls).toEqual([[expected]]);
  expect(screen.getByText('1 Main Street, Floor 3')).toBeOnTheScreen();
});

test('an address book that could not be loaded is no empty one, and comes with another try', async () => {
  answer();
  await open();
  // After a failed load the list is missing rather than empty, so the button for a first address
  // must not show.
  expect(screen.queryByText('ADD BILLING ADDRESS')).toBeNull();
  answer([]);
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('ADD BILLING ADDRESS')).toBeOnTheScreen();
});

test('a guest gets back what they had typed, and nothing of an address book', async () => {
  await open(null, false);
  expect(screen.getByText('ADD BILLING ADDRESS')).toBeOnTheScreen();
  // The first tree has to go, or its button would still be found below.
  screen.unmount();
  await open(home, false);
  expect(screen.getByText('12 Garden Street')).toBeOnTheScreen();
  expect(screen.queryByText('ADD BILLING ADDRESS')).toBeNull();
});
