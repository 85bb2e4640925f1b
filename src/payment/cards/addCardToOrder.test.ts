/*
 * Checks how a new card gets onto the open order: what is sent to the gateway, and what result
 * each refusal or lost answer leads to. The gateway request and the protection of the card are
 * mocks. Each test first says how the card comes back from protection, then what the gateway
 * replies at each endpoint, and compares the result with what `sent()` has gathered.
 */
import { useCartContext } from '#/cart/CartContext';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { protectCard } from '#/payment/processor/protectCard';
import { addCardToOrder } from './addCardToOrder';

// The second mock has to give `TRY_LATER` too, because the code under test imports it from the
// same module and some refusals are expected to end in that text.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/payment/processor/protectCard', () => ({ protectCard: jest.fn(), TRY_LATER: 'Please try again later' }));

const card = {
  name: 'Ada Reader',
  number: '4111111111111111',
  expiry: '0730',
  cvv: '123',
  makeAsDefault: true,
  billingAddress: { firstName: 'Ada', address1: '12 Garden Street' },
};
/**
 * `registered` is what makes the result say `isRegistered` and what hands "1111" and "VI" to
 * `updateCardDefault`.
 */
const registered = {
  outcome: 'protected',
  card: { creditCardNumber: 'reg-1', creditCardType: 'visa', eProtectId: 'tx-1' },
  registered: { lastFour: '1111', type: 'VI' },
} as const;
/**
 * Has no `registered`, so the same refusals take the other branch in `refusalIn`.
 */
const encrypted = { outcome: 'protected', card: { creditCardNumber: '1888', cryptCvv: '890' } } as const;

/** The answers by the last part of the call's path. */
const answer = (answers: Record<string, { status?: number; data?: object }>) =>
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    // An entry without a status counts as 200. An endpoint without an entry gets status 0, which
    // stands for a lost answer.
    const { status = 200, data = {} } = answers[endpoint.split('/').at(-1) ?? ''] ?? { status: 0 };
    return { ok: status === 200, status, data, headers: {} };
  });
const answerAddition = (data: object) => answer({ addBillingAddressAndCardDetails: { data } });
const sent = () => jest.mocked(atgApiRequest).mock.calls.map(([{ data }]) => data);
const refreshCart = jest.fn();
const updateCardDefault = jest.fn();

/**
 * `formError` has to be true, or else the exceptions aren't looked at and the text to try later is
 * given.
 */
const refusal = (errorCode: string, localizedMessage = 'No') => ({
  formError: true,
  formExceptions: [{ errorCode, localizedMessage }],
});

beforeEach(() => {
  // Clears the recorded calls but leaves the mocked answers in place, so a test that needs its own
  // answers must set them.
  jest.clearAllMocks();
  useCartContext.setState({ refreshCart });
});

test('a card that was registered goes to the order under its registration', async () => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  answerAddition({});
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: true, isRegistered: true });
  // One call, and neither the typed number nor the code is in it: the registration takes their
  // place. The expiry 0730 has become 07 and 2030.
  expect(sent()).toEqual([
    {
      creditCardNumber: 'reg-1',
      creditCardType: 'visa',
      eProtectId: 'tx-1',
      nameOnCard: 'Ada Reader',
      creditCardExpirationMonth: '07',
      creditCardExpirationYear: '2030',
      makeAsDefault: true,
      firstName: 'Ada',
      address1: '12 Garden Street',
      email: '',
    },
  ]);
  expect(updateCardDefault).toHaveBeenCalledWith('1111', 'VI');
});

test('a card that is ready after its customer has left reaches nobody', async () => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  const adding = addCardToOrder(card, updateCardDefault);
  // The addition has started but isn't awaited yet, so the customer is gone before the protected
  // card comes back. The result then names no problem.
  forgetCustomer();
  expect(await adding).toEqual({ isAdded: false });
  expect(sent()).toEqual([]);
});

test('a card that the processor refuses never reaches the gateway', async () => {
  jest.mocked(protectCard).mockResolvedValue({ outcome: 'refused', message: 'Refused by its bank' });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: false, problem: 'Refused by its bank' });
  // Nobody can tell whether number or code is wrong, so both fields are marked.
  jest.mocked(protectCard).mockResolvedValue({ outcome: 'noSuchCard' });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({
    isAdded: false,
    fieldErrors: {
      emptyCreditCardNumber: 'Please provide a valid credit card number',
      cvvMissing: 'Please provide a valid CVV number',
    },
  });
  // Counts for both tries above.
  expect(sent()).toEqual([]);
});

const DUPLICATE = expect.stringContaining('already exists in your account');

// Each row gives the reply, the expected field errors and the expected problem. Codes that belong
// to a field fill the former; QF1 fits none and becomes the problem. Without `formError` the
// message of the response is told, if there is one.
test.each([
  ['an expired card', refusal('creditcardnotValidOrExpired'), { emptyExpirationMonth: 'No' }, undefined],
  ['a wrong number', refusal('creditcardnotValid'), { emptyCreditCardNumber: 'No' }, undefined],
  ['its billing address', refusal('shippingError'), { shippingError: 'No' }, undefined],
  ['a card that is known', refusal('duplicateCreditcard'), { message: DUPLICATE }, undefined],
  ['something else', refusal('QF1', 'Strange'), {}, 'Strange'],
  ['nothing in particular', { response: { success: false } }, undefined, 'Please try again later'],
  ['its bank', { response: { success: false, message: 'Declined' } }, undefined, 'Declined'],
])('what the gateway has against %s is told where it belongs', async (_, data, fieldErrors, problem) => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  answerAddition(data);
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: false, problem, fieldErrors });
});

test('the other way to protect a card has its own words for two of them', async () => {
  jest.mocked(protectCard).mockResolvedValue(encrypted);
  // For a registered card a duplicate gives no `problem`; here the gateway's own words do become
  // one.
  answerAddition(refusal('duplicateCreditcard', 'Saved already'));
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({ problem: 'Saved already' });
  answerAddition({ response: { success: false, message: 'Declined' } });
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({ problem: 'Please try again later' });
  expect(updateCardDefault).not.toHaveBeenCalled();
});

const orderPaidBy = (creditCardNumber: string) => ({
  data: { order: { paymentGroups: [{ paymentMethod: 'creditCard', creditCardNumber }] } },
});

test('after a lost answer the order tells whether it has the card, and a second try puts none on it twice', async () => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  // Neither the addition nor the look at the order gets an answer, so it stays open whether the
  // card was added.
  answer({});
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({
    problem: expect.stringContaining('may not have been added'),
  });
  expect(refreshCart).toHaveBeenCalled();

  // The addition still has no answer, but the order can be read and names a card that ends in
  // 1111, which counts as added.
  answer({ detailed: orderPaidBy('1111') });
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({ isAdded: true });
  // The order can be read and is paid by another card, so the problem can say for certain that
  // nothing has changed.
  answer({ detailed: orderPaidBy('2222') });
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({
    problem: expect.stringContaining('nothing has changed'),
  });
});
