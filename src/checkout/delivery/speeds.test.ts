/*
 * Checks that a speed given without the customer is sent once per choice until loadSpeeds empties
 * the visit's notes, after which the same choice goes out again. The stubbed setSpeed leaves the
 * cart as it is, so the parcel stays without a speed and the number of calls tells whether its
 * choice was repeated. The first test calls the functions by hand; the second lets the effects of
 * useDeliverySpeeds drive them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { ShippingGroupType } from '#/cart/order/shippingGroups';
import { linkHolders } from '#/core/holders/createHolder';
import { pause } from '#/core/pause';
import { useShopContext } from '../ShopContext';
import { CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { loadSpeeds, provideSpeeds, useSpeedsInSight } from './speeds';
import { useDeliverySpeeds } from './useDeliverySpeeds';

beforeAll(linkHolders);

const parcel = { id: 'g1', shippingGroupType: ShippingGroupType.HARD_GOODS, priceInfo: { adjustments: [{}] } };
const speeds = { g1: [{ shippingMethodId: 's1' } as never] };

beforeEach(() => useCartContext.setState({ cartData: { ...initialCartState(), shippingGroups: [parcel as never] } }));

test('a parcel that loses its speed with its address gets one anew, though the first was still on its way', async () => {
  const setSpeed = jest.fn(async () => true);
  useShopContext.setState({
    cartDeliveryOptions: { data: speeds, status: 'loaded' },
    getCartDeliveryOptions: async () => {},
    setCartItemShippingMethods: setSpeed,
  });
  const visit = createCheckoutVisit(false);
  provideSpeeds(visit);
  // This clears providedSpeeds at once, before the first setSpeed promise has settled. The late
  // answer then finds no entry and isn't noted, so the next provideSpeeds sends s1 for g1 again
  // instead of skipping it as under way.
  await loadSpeeds(visit);
  provideSpeeds(visit);
  expect(setSpeed).toHaveBeenCalledTimes(2);
});

test('a speed that was refused is asked for again by the next try, also when the speeds cannot be loaded anew', async () => {
  const setSpeed = jest.fn(async () => false);
  // The data stays in place throughout, so there is a speed to choose even after a failed load.
  // Passing through 'loading' makes the status change, which reruns the effect that calls
  // provideSpeeds.
  const load = async (status: 'loaded' | 'failed') => {
    useShopContext.setState({ cartDeliveryOptions: { data: speeds, status: 'loading' } });
    await pause(1);
    useShopContext.setState({ cartDeliveryOptions: { data: speeds, status } });
  };
  useShopContext.setState({ getCartDeliveryOptions: () => load('loaded'), setCartItemShippingMethods: setSpeed });
  const visit = createCheckoutVisit(false);
  const wrapper = (props: PropsWithChildren) => createElement(CheckoutVisitProvider, { value: visit, ...props });
  const { result } = renderHook(
    () => {
      useDeliverySpeeds();
      return useSpeedsInSight();
    },
    { wrapper },
  );
  await act(() => pause(10));
  expect(result.current).toBe('notSet');

  useShopContext.setState({ getCartDeliveryOptions: () => load('failed') });
  await act(() => loadSpeeds(visit));
  // One call before the failed load and one after it: a choice noted as 'failed' is skipped until
  // loadSpeeds drops the note.
  expect(setSpeed).toHaveBeenCalledTimes(2);
  expect(result.current).toBe('notSet');
});
