import { useCartContext } from '#/cart/CartContext';
import { useShopContext } from '#/checkout/ShopContext';
import { useFormContext } from '#/core/holders/forms';
import { protectCard } from '#/payment/processor/protectCard';
import { addCardToOrder } from './addCardToOrder';

jest.mock('#/payment/processor/protectCard', () => ({ protectCard: jest.fn(), TRY_LATER: 'Please try again later' }));

const card = {
  name: 'Ada Reader',
  number: '4111111111111111',
  expiry: '0730',
  cvv: '123',
  makeAsDefault: true,
  billingAddress: { firstName: 'Ada', address1: '12 Garden Street' },
};
const registered = {
  outcome: 'protected',
  card: { creditCardNumber: 'reg-1', creditCardType: 'visa', eProtectId: 'tx-1' },
  registered: { lastFour: '1111', type: 'VI' },
} as const;
const encrypted = { outcome: 'protected', card: { creditCardNumber: '1888', cryptCvv: '890' } } as const;

const addCC = jest.fn();
const refreshCart = jest.fn();
const updateCardDefault = jest.fn();

const fieldErrors = () =>
  Object.fromEntries(
    useFormContext
      .getState()
      .formErrors.ShopAddPaymentCard?.errorMessage.map((entry) => [entry.formFieldId, entry.error]) ?? [],
  );
const refusal = (errorCode: string, localizedMessage = 'No') => ({
  formError: true,
  formExceptions: [{ errorCode, localizedMessage }],
});

beforeEach(() => {
  jest.clearAllMocks();
  useFormContext.setState({ formErrors: {} });
  useShopContext.setState({ addCC, addedNewCC: false });
  useCartContext.setState({ refreshCart });
});

test('a card that was registered goes to the order under its registration', async () => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  addCC.mockResolvedValue({ ok: true, status: 200, data: {} });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: true, isRegistered: true });
  expect(addCC).toHaveBeenCalledWith({
    creditCardNumber: 'reg-1',
    creditCardType: 'visa',
    eProtectId: 'tx-1',
    nameOnCard: 'Ada Reader',
    creditCardExpirationMonth: '07',
    creditCardExpirationYear: '2030',
    makeAsDefault: true,
    firstName: 'Ada',
    address1: '12 Garden Street',
  });
  expect(updateCardDefault).toHaveBeenCalledWith('1111', 'VI');
  expect(useShopContext.getState().addedNewCC).toBe(true);
});

test('a card that the processor refuses never reaches the gateway', async () => {
  jest.mocked(protectCard).mockResolvedValue({ outcome: 'refused', message: 'Refused by its bank' });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: false, problem: 'Refused by its bank' });
  jest.mocked(protectCard).mockResolvedValue({ outcome: 'noSuchCard' });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: false, problem: undefined });
  expect(fieldErrors()).toEqual({
    emptyCreditCardNumber: 'Please provide a valid credit card number',
    cvvMissing: 'Please provide a valid CVV number',
  });
  expect(addCC).not.toHaveBeenCalled();
});

const DUPLICATE = expect.stringContaining('already exists in your account');

test.each([
  ['an expired card', refusal('creditcardnotValidOrExpired'), { emptyExpirationMonth: 'No' }, undefined],
  ['a wrong number', refusal('creditcardnotValid'), { emptyCreditCardNumber: 'No' }, undefined],
  ['its billing address', refusal('shippingError'), { shippingError: 'No' }, undefined],
  ['a card that is known', refusal('duplicateCreditcard'), { message: DUPLICATE }, undefined],
  ['something else', refusal('QF1', 'Strange'), {}, 'Strange'],
  ['nothing in particular', { response: { success: false } }, {}, 'Please try again later'],
  ['its bank', { response: { success: false, message: 'Declined' } }, {}, 'Declined'],
])('what the gateway has against %s is told where it belongs', async (_, data, expected, problem) => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  // Some refusals come as a success.
  addCC.mockResolvedValue({ ok: 'formError' in data, status: 200, data });
  expect(await addCardToOrder(card, updateCardDefault)).toEqual({ isAdded: false, problem });
  expect(fieldErrors()).toEqual(expected);
});

test('the other way to protect a card has its own words for two of them', async () => {
  jest.mocked(protectCard).mockResolvedValue(encrypted);
  addCC.mockResolvedValue({ ok: false, status: 200, data: refusal('duplicateCreditcard', 'Saved already') });
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({ problem: 'Saved already' });
  addCC.mockResolvedValue({ ok: false, status: 200, data: { response: { success: false, message: 'Declined' } } });
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({ problem: 'Please try again later' });
  expect(updateCardDefault).not.toHaveBeenCalled();
});

test('when the answer is lost, the customer learns that, and the order shows whether it has the card', async () => {
  jest.mocked(protectCard).mockResolvedValue(registered);
  addCC.mockRejectedValue(new Error('DID NOT LOGIN'));
  expect(await addCardToOrder(card, updateCardDefault)).toMatchObject({
    problem: expect.stringContaining('may not have been added'),
  });
  expect(refreshCart).toHaveBeenCalled();
});
