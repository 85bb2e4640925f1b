import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { ShippingGroupType } from '#/cart/order/shippingGroups';
import { linkHolders } from '#/core/holders/createHolder';
import { useShopContext } from '../ShopContext';
import { createCheckoutVisit } from '../visit/checkoutVisit';
import { loadSpeeds, provideSpeeds } from './speeds';

beforeAll(linkHolders);

test('a parcel that loses its speed with its address gets one anew, though the first was still on its way', async () => {
  const parcel = { id: 'g1', shippingGroupType: ShippingGroupType.HARD_GOODS, priceInfo: { adjustments: [{}] } };
  useCartContext.setState({ cartData: { ...initialCartState(), shippingGroups: [parcel as never] } });
  const setSpeed = jest.fn(async () => true);
  useShopContext.setState({
    cartDeliveryOptions: { data: { g1: [{ shippingMethodId: 's1' } as never] }, status: 'loaded' },
    getCartDeliveryOptions: async () => {},
    setCartItemShippingMethods: setSpeed,
  });
  const visit = createCheckoutVisit(false);
  provideSpeeds(visit);
  await loadSpeeds(visit);
  provideSpeeds(visit);
  expect(setSpeed).toHaveBeenCalledTimes(2);
});
