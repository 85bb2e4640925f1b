import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { createCheckoutVisit } from '../visit/checkoutVisit';
import { proposeAddress, sendOrderToAddress } from './orderAddress';

const home = { firstName: 'Ada', address1: '1 Main St', address2: 'Apt 2', postalCode: '07030' };
const nextDoor = { ...home, address2: 'Apt 1', addressNickname: 'next door' };
const store = { address1: '33 East 17th Street' };

const shippingGroups = [
  { id: 'sg1', shippingGroupType: 'bopisHardgoodShippingGroup', shippingAddress: store },
  { id: 'sg2', shippingGroupType: 'hardgoodShippingGroup', shippingAddress: home },
];

beforeEach(() => {
  useCartContext.setState({
    addressDetails: [],
    userShippingAddress: undefined,
    cartData: { ...initialCartState(), items: [cartItem()], shippingGroups },
  });
});

test.each([
  ['a guest who has started the app again', [], home],
  ['a customer whose neighbour stands in the address book, too', [nextDoor, home], home],
])('the order keeps its address for %s, and never goes to the pickup store', (_, addressDetails, expected) => {
  useCartContext.setState({ addressDetails });
  const visit = createCheckoutVisit(false);
  proposeAddress(visit);
  expect(visit.getState().address).toEqual(expected);
});

test('where the order cannot go, the step opens again', async () => {
  const visit = createCheckoutVisit(false);
  proposeAddress(visit);
  visit.setState({ address: nextDoor });
  const selectShippingAddressAction = jest.fn().mockResolvedValue(false);
  useCartContext.setState({ selectShippingAddressAction });
  await sendOrderToAddress(visit);
  expect(selectShippingAddressAction).toHaveBeenCalledWith(
    { isPostOrder: false, shippingNNameId: 'next door' },
    nextDoor,
  );
  expect(visit.getState()).toMatchObject({ address: undefined, changesUnderWay: 0 });
  expect(visit.getState().progress.states[1]).toBe('edit');
});
