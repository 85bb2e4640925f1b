/*
 * Runs the placing of an order from the press of the button to the confirmation or the message,
 * with the real stores and a gateway that answers from a table. Each test starts from a cart and a
 * gateway that agree, changes one side or interferes while a call is pending, and then looks at
 * three things: whether commitOrder was sent, what the visit shows as orderError, and what was
 * left as late news. The attempt under way lives in a holder shared by the tests, so a test has to
 * let its attempt finish before it ends.
 */
import { useCartContext } from '#/cart/CartContext';
import { asOneChange } from '#/cart/operations/changeOrder';
import { initialCartState } from '#/cart/order/cartData';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { cartItem } from '#/cart/testing/cartItem';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { linkHolders } from '#/core/holders/createHolder';
import { NeverSent } from '#/core/http/apiResponse';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { reset } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { useLateNews } from '#/navigation/tellLate';
import { postPayPage } from '#/payment/processor/payPage';
import { timeAway } from '#/platform/appState';
import { CheckoutStep } from '../steps';
import { type CheckoutVisit, createCheckoutVisit } from '../visit/checkoutVisit';
import { useOrderAttempt } from './attempt';
import { orderOnScreen } from './orderViews';
import { confirmCvv, placeOrder } from './placeOrder';
import { leaveGoneOrder } from './showHeldOrder';

jest.mock('#/core/gateway/atgApiRequest', () => ({
  atgApiRequest: jest.fn(),
  // Runs the work at once, without a queue, so these tests say nothing about how turns wait for
  // each other.
  inOneTurn: (work: () => Promise<unknown>) => work(),
}));
// The success code is part of the mock, so the processor's replies below count as a success when
// they carry the same '870'.
jest.mock('#/payment/processor/payPage', () => ({ PAYPAGE_SUCCESS_CODE: '870', postPayPage: jest.fn() }));
jest.mock('#/platform/appState', () => ({ ...jest.requireActual('#/platform/appState'), timeAway: jest.fn(() => 0) }));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn() }));
// confirmOrder calls navigate and push when the current route lies outside CART_ROUTES. This mock
// offers neither, so the route has to be one of the cart's.
jest.mock('#/navigation/service', () => ({ reset: jest.fn(), getCurrentRoute: () => 'Cart_Checkout' }));

/**
 * Has to read like the cart set up before each test, one copy of the book with EAN 1, or the
 * comparison would stop an order that should go through.
 */
const order = { id: 'o1', commerceItems: [{ id: 'ci1', productId: 'prd1', quantity: 1 }], paymentGroups: [] };
const placed = {
  response: { success: true },
  QFOrderId: '9001',
  order: { paymentGroups: [{ amount: 15.5 }, { amount: 20, giftCardNumber: '600' }] },
};

/** What the gateway answers, by the end of the path. A test changes what it is about. */
let replies: Record<string, object | Promise<object>>;
/**
 * What has really left, in order. A request that mayLeave held back isn't in it.
 */
let sent: [path: string, body: unknown][];

/**
 * Gives the bodies of the requests, so an empty list means that no such request went out.
 */
const sentTo = (path: string) => sent.filter(([endpoint]) => endpoint.endsWith(path)).map(([, body]) => body);
const configuration = (qfConfiguration: object) => ({
  ok: true,
  status: 200,
  headers: {},
  data: { response: { success: true, qfConfiguration } },
});

beforeAll(linkHolders);

// The late news is a store and not a mock, so clearing the mocks leaves it full and it is emptied
// by hand. The stage of the attempt isn't reset here: it goes back to null when an attempt ends.
beforeEach(() => {
  jest.clearAllMocks();
  useLateNews.setState({ news: [] });
  sent = [];
  replies = {
    isCvvRequired: { response: { success: true }, cvvRequired: 'false' },
    getOrderSummary: { response: { success: true, orderSummaryDetails: { orderTotal: 15 } } },
    detailed: { order },
    generatePaymentTransaction: { response: { success: true, paymentTransactionId: 'tx-1' } },
    commitOrder: placed,
  };
  // Asks mayLeave before it records anything, as the last moment at which an order can be stopped.
  // A reply that is a promise is awaited after the request was recorded, which lets a test act
  // while the call is pending. A missing reply becomes status 0 without data, and a body fails
  // only if its response says success: false, so a bare order counts as good.
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint, data, mayLeave }) => {
    if (mayLeave?.() === false) throw new NeverSent();
    sent.push([endpoint, data]);
    const body = (await replies[endpoint.split('/').at(-1) ?? '']) ?? null;
    const ok = body !== null && !('response' in body && (body.response as { success: boolean }).success === false);
    return { ok, status: body ? 200 : 0, data: body as never, headers: {} };
  });
  useCustomer.setState({
    atgProfile: { atgUserId: '1001', email: 'ada@example.com' } as never,
    atgConfig: configuration({ enableWPPGPhase2: true }),
    user: { ...useCustomer.getState().user, pId: '1001', loggedIn: true },
  });
  // The total of 15 matches the orderTotal in the replies. A test that changes one of them makes
  // the order differ.
  useCartContext.setState({
    cartData: { ...initialCartState(), id: 'o1', items: [cartItem({ ean: '1' })] },
    cartOrderSummary: { ...normalizeShopOrderSummaryResponseData(null), total: 15 },
  });
});

/** Over whatever the customer has open. */
const toldEverywhere = () =>
  useLateNews
    .getState()
    .news.map(({ body }) => body)
    .join();

/** Presses the button below the order as it stands on the screen. */
async function press(visit: CheckoutVisit) {
  // Without an order summary orderOnScreen gives undefined, and then there is nothing that the
  // customer could have agreed to.
  const seen = orderOnScreen(visit);
  if (seen) await placeOrder(visit, seen);
}

test('an order is placed and confirmed, whatever becomes of the marketing e-mails', async () => {
  const visit = createCheckoutVisit(false);
  visit.setState({ isOptedIn: true });
  // Never settles, so the test would time out if the order waited for the sign-up.
  replies.signUpForQFEmails = new Promise(() => {});
  await press(visit);
  expect(sentTo('commitOrder')).toEqual([
    {
      cvvRequired: false,
      allowEmptyOrders: true,
      rentalTerms: false,
      cvv: '',
      orderId: 'o1',
      email: 'ada@example.com',
    },
  ]);
  // The total is 15.5 and not 35.5, because the payment group of 20 has a gift card number and
  // isn't charged to a card.
  expect(reset).toHaveBeenCalledWith(1, [
    { name: Routes.CART__MAIN },
    { name: Routes.CART__ORDERS, params: expect.objectContaining({ orderId: '9001', orderTotal: 15.5 }) },
  ]);
});

test('the card processor turns the security code into a token for the gateway', async () => {
  jest.mocked(postPayPage).mockResolvedValue({ response: '870', checkoutId: 'chk-1' });
  const visit = createCheckoutVisit(false);
  // Puts the visit where a question for the code would have left it: cvvAskedFor holds the order
  // that the customer saw, and confirmCvv goes on from there without another press.
  visit.setState({ cvv: '123', cvvAskedFor: orderOnScreen(visit) });
  await confirmCvv(visit);
  // The typed 123 must not turn up here. The body carries the processor's checkoutId and the id of
  // the transaction that the gateway opened, and nothing else besides the flag.
  expect(sentTo('commitOrder')).toEqual([{ cvv: 'chk-1', eProtectId: 'tx-1', cvvRequired: true }]);
});

test('without a pay page the gateway gets the code itself', async () => {
  useCustomer.setState({ atgConfig: configuration({ enableWPPGPhase2: false }) });
  const visit = createCheckoutVisit(false);
  visit.setState({ cvv: '123' });
  await press(visit);
  // cvvRequired is true although the gateway answered 'false': a code that was typed is sent along
  // as required.
  expect(sentTo('commitOrder')).toEqual([expect.objectContaining({ cvv: '123', cvvRequired: true, orderId: 'o1' })]);
});

// The EAN comes as a number, the quantity as text and the total as '$15.00'. Both sides have to be
// brought to one form before they are compared, or this customer could never order.
test('an order goes through that the gateway spells in another way', async () => {
  replies.detailed = { order: { ...order, commerceItems: [{ id: 'ci1', catalogRefId: 1, quantity: '1' }] } };
  replies.getOrderSummary = { response: { success: true, orderSummaryDetails: { orderTotal: '$15.00' } } };
  await press(createCheckoutVisit(false));
  expect(sentTo('commitOrder')).toHaveLength(1);
});

// The attempt sets its stage before it awaits anything, so the second press finds it set and
// returns without an order or an error.
test('two presses in one moment are one order', async () => {
  const visit = createCheckoutVisit(false);
  await Promise.all([press(visit), press(visit)]);
  expect(sentTo('commitOrder')).toHaveLength(1);
});

// An empty message from the gateway must not reach the customer as an empty error, so those rows
// expect the general text.
test.each<[string, Record<string, object>, string]>([
  [
    'the order is not found',
    { detailed: { response: { success: false, code: 'QF1', message: 'No order' } } },
    'No order',
  ],
  [
    'it costs something else by now',
    { getOrderSummary: { response: { success: true, orderSummaryDetails: { orderTotal: 20 } } } },
    'The total of your order has changed',
  ],
  ['nobody knows what it costs', { getOrderSummary: { response: { success: false, message: '' } } }, 'was not placed'],
  [
    'there is no transaction',
    { generatePaymentTransaction: { response: { success: false, code: 'QF1', message: 'Not now' } } },
    'Not now',
  ],
  [
    'there is no transaction, and no reason',
    { generatePaymentTransaction: { response: { success: false, message: '' } } },
    'was not placed',
  ],
  ['the processor gives no answer', { payPage: {} }, 'was not placed'],
  ['the processor refuses the code', { payPage: { response: '1', message: 'Wrong code' } }, 'Wrong code'],
])('nothing is ordered when %s', async (_, changed, problem) => {
  Object.assign(replies, changed);
  // payPage is no path of the gateway. It only carries the processor's answer for a row, and rows
  // without it get a good one.
  jest.mocked(postPayPage).mockResolvedValue(changed.payPage ?? { response: '870', checkoutId: 'chk-1' });
  const visit = createCheckoutVisit(false);
  visit.setState({ cvv: '123' });
  await press(visit);
  expect(sentTo('commitOrder')).toEqual([]);
  expect(visit.getState().orderError).toContain(problem);
  // A stage left behind would make attempt ignore the next press.
  expect(useOrderAttempt.getState().stage).toBeNull();
});

// This is told as late news and not as an orderError.
test('an order of which nothing is left is not placed again', async () => {
  replies.detailed = { order: { ...order, commerceItems: [] } };
  await press(createCheckoutVisit(false));
  expect(sentTo('commitOrder')).toEqual([]);
  expect(toldEverywhere()).toContain('There is nothing left to order');
});

// The press ends with a question for the code and no order. If the order is gone by then,
// leaveGoneOrder has to do two things: bring the customer back to the cart and leave the reason
// where it shows there.
test('who is asked for the code of an order that another phone places meanwhile learns why the cart is empty', async () => {
  replies.isCvvRequired = { response: { success: true }, cvvRequired: 'true' };
  const visit = createCheckoutVisit(false);
  await press(visit);
  leaveGoneOrder(visit);
  expect(reset).toHaveBeenCalledWith(0, [{ name: Routes.CART__MAIN }]);
  expect(toldEverywhere()).toContain('There is nothing left to order');
});

test('who leaves checkout before the order does places none, and is told so', async () => {
  const visit = createCheckoutVisit(false);
  visit.setState({ cvv: '123' });
  // Leaves during the processor's call and still lets it succeed, so that only the leaving can
  // stop the order.
  jest.mocked(postPayPage).mockImplementation(async () => {
    visit.setState({ isInFront: false });
    return { response: '870', checkoutId: 'chk-1' };
  });
  await press(visit);
  expect(sentTo('commitOrder')).toEqual([]);
  expect(toldEverywhere()).toContain('you left the checkout');
});

/** Presses the button, and does something while the gateway is at work on one call. */
async function pressAnd(path: string, visit: CheckoutVisit, act: () => void, reply = replies[path]) {
  // The default for reply is read before the table is changed, so it is the usual answer to that
  // path. The call then hangs on a promise that is resolved only after act has run.
  let answer = () => {};
  replies[path] = new Promise((resolve) => {
    answer = () => resolve(reply ?? {});
  });
  const placing = press(visit);
  // The request is recorded before its reply is awaited, so its presence shows that the call is
  // pending. A path that is never asked for keeps this loop going until the test times out.
  while (sentTo(path).length === 0) await pause(0);
  act();
  answer();
  await placing;
}

// After the refusal commit asks for the open order and finds o1 still there, so the refusal holds.
// The exact match also shows that nothing else was told.
test('who has left checkout learns of a refusal all the same', async () => {
  const visit = createCheckoutVisit(false);
  const leave = () => visit.setState({ isInFront: false });
  await pressAnd('commitOrder', visit, leave, { response: { success: false, code: 'QF1', message: 'Declined' } });
  expect(toldEverywhere()).toBe('Declined');
});

test('no error stands over a placed order because the cart could not be loaded to which its customer had gone back', async () => {
  useCustomer.setState({ isAuthenticated: true });
  let loseConnection = () => {};
  await pressAnd('commitOrder', createCheckoutVisit(false), () => {
    // The last look at the order is over by now, so only later requests meet this promise. It has
    // to be in place before refreshCart asks.
    replies.detailed = new Promise((_, reject) => {
      loseConnection = () => reject(new Error('The connection is lost'));
    });
    useCartContext.getState().refreshCart();
  });
  loseConnection();
  // Lets the rejection reach its handlers, since an error shown a moment later would otherwise be
  // missed.
  await pause(0);
  expect(reset).toHaveBeenCalled();
  expect(showError).not.toHaveBeenCalled();
});

// Left alone, the three replies would lead to a question for the code, to an error and to an
// order. Calling the attempt off has to suppress each of them.
test.each([
  ['isCvvRequired', { response: { success: true }, cvvRequired: 'true' }],
  ['generatePaymentTransaction', { response: { success: false, code: 'QF1', message: 'Not now' } }],
  ['detailed', { order }],
])('who opens a step while %s is under way orders nothing, and hears of it once', async (path, reply) => {
  const visit = createCheckoutVisit(false);
  visit.setState({ cvv: '123' });
  // Opening the step reports at once that nothing was ordered. The message is cleared here so that
  // a second one, set when the attempt ends, would be noticed.
  const openStep = () => {
    visit.getState().open(CheckoutStep.PAYMENT);
    expect(visit.getState().orderError).toContain('not placed');
    visit.setState({ orderError: '' });
  };
  await pressAnd(path, visit, openStep, reply);
  expect(sentTo('commitOrder')).toEqual([]);
  expect(visit.getState()).toMatchObject({ orderError: '', cvvAskedFor: undefined });
});

// The first look still gets the usual reply with one copy and agrees. The newer session makes that
// look too old to rely on, and the second one finds two copies.
test('a session that opens between the last look and the order leads to another look', async () => {
  const visit = createCheckoutVisit(false);
  const open = () => useCustomer.setState({ user: { ...useCustomer.getState().user, obtained: Date.now() + 1 } });
  await pressAnd('detailed', visit, () => {
    replies.detailed = { order: { ...order, commerceItems: [{ ...order.commerceItems[0], quantity: 2 }] } };
    open();
  });
  expect(sentTo('commitOrder')).toEqual([]);
  expect(visit.getState().orderError).toContain('content of your order has changed');
});

test('who cannot be shown how their order has changed hears that it has, and of no other problem', async () => {
  useCustomer.setState({ isAuthenticated: true });
  const visit = createCheckoutVisit(false);
  const changed = { order: { ...order, commerceItems: [{ ...order.commerceItems[0], quantity: 2 }] } };
  // The pending look already holds its own promise and still gets the changed order. It is the
  // requests after it that find no reply, so the changed order can't be loaded.
  const loseConnection = () => Object.assign(replies, { detailed: undefined });
  await pressAnd('detailed', visit, loseConnection, changed);
  expect(visit.getState().orderError).toContain('content of your order has changed');
  expect(showError).not.toHaveBeenCalled();
});

// Only absence counts, not the time that has passed: the clock moves on by five minutes in both
// rows. In the second, timeAway goes from 0 at the press to 61,000 ms, which is over the limit of
// 60,000.
test.each([
  ['takes however long the services need', 0, 1, ''],
  ['stays when its customer was away for more than a minute, and they hear why', 61_000, 0, 'you were away'],
])('an order %s', async (_, awayMs, orders, problem) => {
  const visit = createCheckoutVisit(false);
  const later = Date.now() + 300_000;
  await pressAnd('detailed', visit, () => {
    jest.spyOn(Date, 'now').mockReturnValue(later);
    jest.mocked(timeAway).mockReturnValue(awayMs);
  });
  // Puts the clock back before the assertions, so that a failing one doesn't leave later tests
  // with the wrong time.
  jest.restoreAllMocks();
  expect(sentTo('commitOrder')).toHaveLength(orders);
  expect(visit.getState().orderError).toContain(problem);
});

// Here the step is open before there is an attempt to call off, so the press itself has to notice
// it.
test('who has opened a step before the order could be prepared orders nothing', async () => {
  const visit = createCheckoutVisit(false);
  visit.getState().open(CheckoutStep.SHIPPING_ADDRESS);
  await press(visit);
  expect(sentTo('commitOrder')).toEqual([]);
  expect(visit.getState().orderError).toContain('not placed');
});

// Once sent, the order can't be called back, so opening a step must neither move the progress nor
// claim that nothing was ordered.
test('no step opens any more once the order has been sent', async () => {
  const visit = createCheckoutVisit(false);
  const before = visit.getState().progress;
  await pressAnd('commitOrder', visit, () => visit.getState().open(CheckoutStep.PAYMENT));
  expect(visit.getState()).toMatchObject({ progress: before, orderError: '' });
});

test('an order that is being changed does not leave', async () => {
  const visit = createCheckoutVisit(false);
  let finish = (_isMade: boolean) => {};
  const change = new Promise<boolean>((resolve) => {
    finish = resolve;
  });
  await pressAnd('detailed', visit, () => asOneChange(change, Boolean));
  // The change stays pending for the whole attempt and is finished only now, so that it doesn't
  // hang over the next tests.
  finish(true);
  expect(sentTo('commitOrder')).toEqual([]);
  expect(visit.getState().orderError).toContain('not placed');
});

test.each(['generatePaymentTransaction', 'detailed'])('who signs out during %s orders nothing', async (path) => {
  const visit = createCheckoutVisit(false);
  visit.setState({ cvv: '123' });
  await pressAnd(path, visit, () => {
    // The visit is no longer in front when the customer is forgotten, so the reason has to be
    // found in the late news after the sign-out.
    visit.setState({ isInFront: false });
    forgetCustomer();
  });
  expect(sentTo('commitOrder')).toEqual([]);
  expect(toldEverywhere()).toContain('your session has ended');
});
