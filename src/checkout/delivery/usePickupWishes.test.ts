/*
 * Runs the pickup form's hook against a mocked gateway, while the cart and the shop operations
 * stay real. The first test checks that a save counts as done only if neither the text message nor
 * the person is refused. The second changes the cart in the middle of a save, to see that the
 * order's version isn't written over newer input.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { usePickupWishes } from './usePickupWishes';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/navigation/showError', () => ({ showRefusal: jest.fn() }));

const pickup = { id: 'sg1', shippingGroupType: 'bopisHardgoodShippingGroup', priceInfo: { adjustments: [{}] } };
const grace = { firstName: 'Grace', lastName: 'Friend', email: 'grace@example.com', phoneNumber: '' };

test.each([
  ['neither wish', [], true],
  ['the text message', [CommerceEndpoints.ADD_BOPIS_TEXT_NOTIFICATION], false],
  ['the person', [CommerceEndpoints.SET_BOPIS_PROXY], false],
])('the gateway refuses %s', async (_, refused: string[], isSaved) => {
  useCartContext.setState({ cartData: { ...initialCartState(), shippingGroups: [pickup] } });
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    const success = !refused.includes(endpoint);
    return { ok: success, status: 200, headers: {}, data: { response: { success, message: 'No' } } as never };
  });
  const { result } = renderHook(usePickupWishes);
  act(() => result.current.change({ wantsText: true, phoneNumber: '2125550142', hasProxy: true, person: grace }));
  // save is read from result.current anew because it closes over the wishes of its render: the one
  // from before the change would send neither phone nor person.
  expect(await act(() => result.current.save())).toBe(isSaved);
});

test('what is typed while the wishes are being saved stays', async () => {
  const cartWith = (proxyName?: string) => ({ ...initialCartState(), shippingGroups: [{ ...pickup, proxyName }] });
  useCartContext.setState({ cartData: cartWith() });
  const { result } = renderHook(usePickupWishes);
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    if (endpoint === CommerceEndpoints.SET_BOPIS_PROXY) {
      // save has cleared the unsaved mark before sending, and this change sets it again, so it has
      // to come before the cart update. When the cart then brings 'Grace Friend', the effect that
      // splits it into first and last name returns early; otherwise 'Grace' would replace
      // 'Gloria'.
      act(() => result.current.change({ person: { ...grace, firstName: 'Gloria' } }));
      act(() => useCartContext.setState({ cartData: cartWith('Grace Friend') }));
    }
    return { ok: true, status: 200, headers: {}, data: { response: { success: true } } as never };
  });
  act(() => result.current.change({ hasProxy: true, person: grace }));
  await act(() => result.current.save());
  expect(result.current.wishes.person.firstName).toBe('Gloria');
});
