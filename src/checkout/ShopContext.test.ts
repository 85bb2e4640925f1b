/*
 * Runs the delivery and pickup operations of the shop store against a faked gateway, while the
 * stores for cart, customer, forms and request states are the real ones. A test typically puts one
 * parcel into the cart, sets what the gateway answers, calls an operation, and then looks at its
 * result, the stores or the requests sent. The stores are shared between the tests, so what one
 * leaves behind can reach the next unless it is reset or overwritten.
 */
import { useCartContext } from '#/cart/CartContext';
import { parseCartDeliveryOptionFromResponse } from '#/cart/delivery/deliveryOptions';
import { initialCartState, type ShippingGroup } from '#/cart/order/cartData';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { showRefusal } from '#/navigation/showError';
import { useShopContext } from './ShopContext';

// Jest lifts these mocks above the imports, so the store under test already receives the fakes
// when it loads.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/navigation/showError', () => ({ showRefusal: jest.fn() }));
const request = jest.mocked(atgApiRequest);

/**
 * Answers all later requests alike until it is called again. A reply queued with
 * mockResolvedValueOnce is used up before this one.
 */
const answer = (data: object | null, ok = true) =>
  request.mockResolvedValue({ ok, status: ok ? 200 : 500, data, headers: {} });
/**
 * Endpoint and body of the requests so far, in the order they were made.
 */
const sent = () => request.mock.calls.map(([{ endpoint, data }]) => [endpoint, data]);
/**
 * Reads the store anew at each call; a snapshot kept from before an operation would not show what
 * it changed.
 */
const shop = () => useShopContext.getState();

beforeEach(() => {
  // A reset, unlike a clear, also drops the answers that an earlier test has set or queued.
  request.mockReset();
  // With `true` the state is replaced instead of merged, so speeds loaded by an earlier test do
  // not survive.
  useShopContext.setState(useShopContext.getInitialState(), true);
  useFormContext.setState({ formErrors: {} });
  useCustomer.setState({ atgProfile: undefined, guestEmail: '' });
});

/**
 * Replaces the whole cart by one with a single parcel, `sg1`. It is a pickup unless `group` says
 * otherwise, because the given fields are spread last.
 */
const holdGroup = (group: Partial<ShippingGroup>) =>
  useCartContext.setState({
    cartData: {
      ...initialCartState(),
      shippingGroups: [
        {
          id: 'sg1',
          shippingGroupType: 'bopisHardgoodShippingGroup',
          priceInfo: { adjustments: [{}] },
          ...group,
        },
      ],
    },
  });

describe('delivery speeds', () => {
  const speed = (id: string, deliveryPromise = 'Soon') => ({ id, deliveryPromise, displayName: id, shippingPrice: 5 });
  // Each list becomes an entry of its own for the same parcel, so ['A'], ['B'] is a reply that
  // names `sg1` twice. What comes back is one list of method ids per parcel.
  const idsOf = (...lists: string[][]) =>
    Object.values(
      parseCartDeliveryOptionFromResponse({
        response: {
          deliverySpeedList: lists.map((ids) => ({
            originalSGId: 'sg1',
            shipMethodId: 'm1',
            deliverySpeed: ids.map((id) => speed(id)),
          })),
        },
      }),
    ).map((options) => options.map(({ shippingMethodId }) => shippingMethodId));

  // In the first case the earlier A gives way to the later one, which is why the order turns from
  // A, B, A into B, A.
  test.each([
    ['the last of several with one id counts', [['A', 'B', 'A']], [['B', 'A']]],
    ['the last list of a parcel counts', [['A'], ['B']], [['B']]],
    ['a parcel may have none', [[]], [[]]],
  ])('%s', (_, lists, expected) => expect(idsOf(...lists)).toEqual(expected));

  test('those that are known stay when they cannot be loaded', async () => {
    const deliverySpeedList = [
      { originalSGId: 'sg1', shipMethodId: 'm1', deliverySpeed: [speed('A', ' Arrives: Friday, by: 8 ')] },
    ];
    // The first load succeeds and fills the store; the second, with the failing answer, must leave
    // that data alone and only change the request state.
    answer({ response: { success: true, deliverySpeedList } });
    await shop().getCartDeliveryOptions();
    answer({ response: { success: false } }, false);
    await shop().getCartDeliveryOptions();
    // The promise is tidied when it is read: outer spaces and colons go, so ' Arrives: Friday, by:
    // 8 ' becomes 'Arrives Friday, by 8'.
    expect(shop().cartDeliveryOptions.data?.sg1?.[0]).toMatchObject({ deliveryPromise: 'Arrives Friday, by 8' });
    expect(useApi.getState().apiState.deliveryOptions).toMatchObject({
      requestStatus: 'failed',
      error: 'Failed because there are no delivery options for this cart',
    });
  });

  test('one that the gateway has accepted stands there, though the order cannot be had anew', async () => {
    useCustomer.setState({ isAuthenticated: true });
    holdGroup({ shippingGroupType: 'hardgoodShippingGroup' });
    // The failing answer is for whatever is requested after the first call, such as the order
    // being loaded again.
    answer(null, false);
    // Queued for one request only, so the call that sets the speed succeeds before the failures
    // begin.
    request.mockResolvedValueOnce({ ok: true, status: 200, data: { response: { success: true } }, headers: {} });
    expect(await shop().setCartItemShippingMethods({ shippingGroupId: 'sg1', shippingMethodId: 'A' })).toBe(true);
    expect(useCartContext.getState().cartData.shippingGroups).toMatchObject([{ selectedShippingMethod: 'A' }]);
  });
});

describe('a pickup in a store', () => {
  // Ids of the fields with an error in the given form, in order; a form without errors gives an
  // empty list.
  const errorsOf = (form: string) =>
    useFormContext.getState().formErrors[form]?.errorMessage.map(({ formFieldId }) => formFieldId) ?? [];
  // Fails the local check, yet can be handed to `setBopisProxys`, where the tests look at what the
  // gateway's reply brings about.
  const nobody = { firstName: '', lastName: '', email: '', phoneNumber: '' };

  // An undefined number means that no text message is wanted, which is in order; an empty one
  // means that the number is still owed. Nine digits are too few, ten will do, and a letter in the
  // tenth place is refused.
  test.each([
    [undefined, true],
    ['', false],
    ['212555014', false],
    ['2125550142', true],
    ['212555014a', false],
  ])('the number %s for a text message is in order: %s', (phoneNumber, expected) => {
    holdGroup({});
    expect(shop().checkingPhoneForTextNotification(phoneNumber)).toBe(expected);
    expect(errorsOf('CartCheckout-BOPIS-TextNotification')).toEqual(expected ? [] : ['phoneNumber']);
  });

  test('somebody who fetches the order needs a name and an address, but no phone', () => {
    holdGroup({});
    expect(shop().checkingBopisProxy(nobody)).toBe(false);
    expect(errorsOf('CartCheckout-BOPIS-ProxyDetails')).toEqual(['proxyName', 'proxyLastName', 'proxyEmail']);
  });

  test('what the gateway has against that person stands at the fields that it names', async () => {
    holdGroup({});
    // The words of the message pick the fields: "name" marks both first and last name, "phone" the
    // number. The empty email stays unmarked, so the errors come from the reply and not from the
    // local check.
    answer({ response: { success: false, code: 'QF1', message: 'Invalid name and phone' } }, false);
    expect(await shop().setBopisProxys(nobody)).toBe(false);
    expect(errorsOf('CartCheckout-BOPIS-ProxyDetails')).toEqual(['proxyName', 'proxyLastName', 'proxyPhoneNumber']);
  });

  test('what concerns no field is told over the screen', async () => {
    holdGroup({});
    // Same code as in the test before, but the message mentions no field, so there is nowhere in
    // the form to put it.
    answer({ response: { success: false, code: 'QF1', message: 'Not today' } }, false);
    expect(await shop().setBopisProxys(nobody)).toBe(false);
    expect(showRefusal).toHaveBeenCalledWith(expect.objectContaining({ reason: 'Not today' }));
  });

  test.each([
    ['nothing is picked up', { shippingGroupType: 'hardgoodShippingGroup' }],
    ['there is nothing to take back', {}],
  ])('where %s, nothing is sent', async (_, group) => {
    holdGroup(group);
    // Called without an argument, both operations take back what was set. With nothing to take
    // back they count as successful.
    expect([await shop().setBopisProxys(), await shop().setBopisTextNotifications()]).toEqual([true, true]);
    expect(request).not.toHaveBeenCalled();
  });

  const grace = { firstName: 'Grace', lastName: 'Friend', email: 'grace@example.com', phoneNumber: '2125550142' };
  const graceInOrder = { proxyName: 'Grace Friend', proxyEmail: 'grace@example.com', proxyPhone: '2125550142' };

  // `before` is the parcel as it was when the request went out, `wanted` as it should be
  // afterwards. In the case of the corrected number only the phone differs, so comparing names
  // alone would not tell the two apart.
  test.each<[what: string, make: () => Promise<boolean>, before: object, wanted: object]>([
    ['somebody else is taken back', () => shop().setBopisProxys(), graceInOrder, {}],
    [
      'their number is corrected',
      () => shop().setBopisProxys(grace),
      { ...graceInOrder, proxyPhone: '2' },
      graceInOrder,
    ],
    ['a text message is taken back', () => shop().setBopisTextNotifications(), { shipTextPhone: '2' }, {}],
    [
      'its number is corrected',
      () => shop().setBopisTextNotifications('3'),
      { shipTextPhone: '2' },
      { shipTextPhone: '3' },
    ],
  ])('%s, the reply gets lost, and the order tells what has become of it', async (_, make, before, wanted) => {
    useCustomer.setState({ isAuthenticated: true });
    // Two rounds: first the order shows that the change never arrived, then that it did.
    for (const present of [before, wanted]) {
      // The cart has to hold a person and a number already, or taking them back would end without
      // a request.
      holdGroup({ proxyName: 'Grace Friend', textNotificationPhoneNumber: '2' });
      const group = { id: 'sg1', shippingGroupClassType: 'bopisHardgoodShippingGroup', ...present };
      answer({ order: { id: 'o1', commerceItems: [], shippingGroups: [group] } });
      // Only the first request, the change itself, loses its reply; the order is then read with
      // the answer set above.
      request.mockResolvedValueOnce(getStandardFailureAPIResponse());
      // Compares by identity, which works because the loop walks over the very objects of the
      // table: false for `before`, true for `wanted`.
      expect(await make()).toBe(present === wanted);
    }
  });

  test('the cart knows of a text message, so that it can be taken back', async () => {
    holdGroup({});
    useCustomer.setState({ isAuthenticated: true });
    const shippingGroups = [{ id: 'sg1', shippingGroupClassType: 'bopisHardgoodShippingGroup', shipTextPhone: '212' }];
    answer({ order: { id: 'o1', commerceItems: [], shippingGroups } });
    await shop().setBopisTextNotifications('2125550142');
    // Forgets the recorded calls but keeps the answer, so the first call seen below belongs to the
    // removal.
    request.mockClear();
    await shop().setBopisTextNotifications();
    expect(sent()[0]).toEqual(['/cart-checkout/removeTextNotification', { shippingGroupId: 'sg1' }]);
  });
});
