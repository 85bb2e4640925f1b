/*
 * These tests run the real store and the real holders, with only the gateway request replaced.
 * They check both directions: what an action loads or a holder is given comes out of the
 * selectors, and what the cart holds decides the answer of an action. The holders outlive a single
 * test, so what one test sets is still there in the next.
 */
import { useCartContext } from '#/cart/CartContext';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { store } from '#/shell/start/store';
import { checkingBopisProxyAction, getCartDeliveryOptionsAction } from './shopActions';
import { selectShippingAddressErrorSelector, shopDeliveryOptionsSelector } from './shopSelectors';

// Jest lifts this call above the imports, so the store and its actions already get the fake when
// they load.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

test('the store shows what an action of its own has loaded', async () => {
  const speed = { id: 'A', deliveryPromise: 'Soon', displayName: 'Standard Shipping', shippingPrice: 5 };
  const deliverySpeedList = [{ originalSGId: 'sg1', shipMethodId: 'm1', deliverySpeed: [speed] }];
  jest
    .mocked(atgApiRequest)
    .mockResolvedValue({ ok: true, status: 200, data: { response: { deliverySpeedList } }, headers: {} });

  // Nothing has been loaded yet, and the slice gives an empty object in place of missing data.
  // This has to be read before the dispatch below.
  expect(shopDeliveryOptionsSelector(store.getState())).toEqual({});
  await store.dispatch(getCartDeliveryOptionsAction());
  // The speeds are now filed under the `originalSGId` of their group, and the `id` of a speed has
  // become its `shippingMethodId`.
  expect(shopDeliveryOptionsSelector(store.getState())).toMatchObject({ sg1: [{ shippingMethodId: 'A' }] });
});

test('an address that the order refuses is told until it is cleared', () => {
  const { setSelectShippingAddressError } = useCartContext.getState();
  setSelectShippingAddressError({ message: 'We cannot ship there' });
  expect(selectShippingAddressErrorSelector(store.getState())).toEqual({ message: 'We cannot ship there' });
  setSelectShippingAddressError('');
  // The slice turns every falsy error into undefined, so clearing it in the holder removes it
  // here.
  expect(selectShippingAddressErrorSelector(store.getState())).toBeUndefined();
});

test('a pickup person is checked only when one is wanted', () => {
  const { cartData, setCartData } = useCartContext.getState();
  const priceInfo = { adjustments: [{}] };
  const pickup = { id: 'sg1', shippingGroupType: 'bopisHardgoodShippingGroup', priceInfo };
  setCartData({ ...cartData, shippingGroups: [pickup] as typeof cartData.shippingGroups });

  // The same cart gives both answers: its one pickup group names nobody, which matters only when
  // `proxyPickUp` is true.
  expect(store.dispatch(checkingBopisProxyAction({ proxyPickUp: false }))).toBe(true);
  expect(store.dispatch(checkingBopisProxyAction({ proxyPickUp: true }))).toBe(false);
});
