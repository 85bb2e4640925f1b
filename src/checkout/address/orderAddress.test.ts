/*
 * Checks how the order and the checkout visit agree on an address, from the first proposal to a
 * refusal by the gateway. Each test makes a new visit, but the cart and address book stores are
 * shared, so the cart's data is reset before each one. Cart actions are replaced by mocks that
 * accept or refuse, and the results are read from the visit or from the calls.
 */
import { useAddressBook } from '#/addresses/addressBook';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { CheckoutStep } from '../steps';
import { createCheckoutVisit } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { chooseAddress, proposeAddress, sendOrderToAddress } from './orderAddress';

const home = { firstName: 'Ada', address1: '1 Main St', address2: 'Apt 2', postalCode: '07030' };
/**
 * Differs from home only in the second address line and the nickname, so a comparison that ignored
 * address2 would mix the two up.
 */
const nextDoor = { ...home, address2: 'Apt 1', addressNickname: 'next door' };
const store = { address1: '33 East 17th Street' };

/**
 * The pickup group stands first on purpose: taking simply the first group would send the parcels
 * to the store.
 */
const shippingGroups = [
  { id: 'sg1', shippingGroupType: 'bopisHardgoodShippingGroup', shippingAddress: store },
  { id: 'sg2', shippingGroupType: 'hardgoodShippingGroup', shippingAddress: home },
];

beforeEach(() => {
  // An address left in userShippingAddress would win over the shipping groups. Mocked actions
  // aren't reset here, so tests set those they rely on.
  useCartContext.setState({
    userShippingAddress: undefined,
    cartData: { ...initialCartState(), items: [cartItem()], shippingGroups },
  });
});

test.each([
  ['a guest who has started the app again', [], home],
  ['a customer whose neighbour stands in the address book, too', [nextDoor, home], home],
])('the order keeps its address for %s, and never goes to the pickup store', (_, addressDetails, expected) => {
  useAddressBook.setState({ addresses: { data: addressDetails, status: 'loaded' } });
  const visit = createCheckoutVisit(false);
  proposeAddress(visit);
  expect(visit.getState().address).toEqual(expected);
});

test('an order that goes elsewhere has another price', async () => {
  const refreshCart = jest.fn().mockResolvedValue(undefined);
  useCartContext.setState({ refreshCart, selectShippingAddressAction: async () => true });
  await chooseAddress(createCheckoutVisit(false), { ...nextDoor, atgAddressId: 'a2' });
  expect(refreshCart).toHaveBeenCalledTimes(1);
});

test('after a lost reply the order is sent back to its former address', async () => {
  const visit = createCheckoutVisit(false);
  const [here, there] = [home, nextDoor].map((address, place) => ({ ...address, atgAddressId: `a${place}` }));
  visit.setState({ address: here });
  const selectShippingAddressAction = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  useCartContext.setState({ refreshCart: async () => true, selectShippingAddressAction });
  // The refusal of the second address leaves it in doubt where the order goes, so choosing the
  // former one asks again although its id is unchanged. Once that succeeds, the third choice
  // returns early: three choices, two calls.
  for (const address of [there, here, here]) if (address) await chooseAddress(visit, address);
  expect(selectShippingAddressAction.mock.calls.map(([, address]) => address)).toEqual([there, here]);
});

test('where the order cannot go, nobody gets past the first step', async () => {
  const visit = createCheckoutVisit(false);
  // Settles the step first, because sendOrderToAddress does nothing while the shipping step is
  // incomplete.
  proposeAddress(visit);
  visit.setState({ address: nextDoor });
  const selectShippingAddressAction = jest.fn().mockResolvedValue(false);
  useCartContext.setState({ selectShippingAddressAction });
  await sendOrderToAddress(visit);
  expect(selectShippingAddressAction).toHaveBeenCalledWith(
    { isPostOrder: false, shippingNNameId: 'next door' },
    nextDoor,
  );
  const { address, progress } = visit.getState();
  expect(address).toBeUndefined();
  expect(
    [CheckoutStep.SHIPPING_ADDRESS, CheckoutStep.DELIVERY_OPTIONS].map((step) => determineStep(progress, step)),
  ).toEqual(['edit', 'pending']);
});
