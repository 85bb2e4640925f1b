/*
 * Checks what the discount actions return, what they write to the cart and which errors they leave
 * at the fields, all with a mocked gateway. Each test queues the reply to the change itself, and
 * any later request gets the failure set up before each test. So the order can't be reloaded here,
 * and the cart shows what the actions wrote on their own.
 */
import { useCartContext } from '#/cart/CartContext';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { initialCartState } from '#/cart/order/cartData';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useFormContext } from '#/core/holders/forms';
import { getCancelledAPIResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { addGiftCardAction } from '../cartActions';
import { addPromoCodeAction, removeGiftCardAction, removePromoCodeAction } from './discountActions';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * ok follows the status, so with the default 200 a refusal has to be told by the data.
 */
const answer = (data: object, status = 200) => ({ ok: status === 200, status, headers: {}, data });
/**
 * A form without an entry counts as one without errors.
 */
const errors = () => useFormContext.getState().formErrors[DISCOUNTS_FORM]?.errorMessage ?? [];

beforeEach(() => {
  store.dispatch({ type: '!reset' });
  useFormContext.getState().clearFormErrorMessagesAction(DISCOUNTS_FORM);
  useCustomer.setState({ isAuthenticated: true });
  // mockReset also drops replies still queued by mockResolvedValueOnce, so none leaks into the
  // next test.
  jest.mocked(atgApiRequest).mockReset().mockResolvedValue(getStandardFailureAPIResponse());
});

// Each row pairs a kind of refusal with the text expected at the field. Markup and entities become
// plain text, an empty list of exceptions gives the fallback, and a 200 with success false is a
// refusal too.
test.each([
  [
    'by the form',
    answer({ formError: true, formExceptions: [{ localizedMessage: '<p>Too &amp; late</p>' }] }),
    'Too & late',
  ],
  ['without a word', answer({ formError: true, formExceptions: [] }), 'Something went wrong'],
  ['inside a good answer', answer({ response: { success: false, code: 'QF403', message: 'Expired.' } }), 'Expired.'],
  ['by nobody, since the reply is lost', getStandardFailureAPIResponse(), expect.stringContaining('We got no answer')],
])('a coupon that is refused %s is told at its field', async (_, reply, error) => {
  jest.mocked(atgApiRequest).mockResolvedValueOnce(reply);
  expect(await addPromoCodeAction('SAVE')).toBe(false);
  expect(errors()).toEqual([{ formFieldId: 'PromotionCode', error }]);
});

// A cancelled reply gives false just as a refusal does, yet leaves no error behind.
test('nothing is told about the coupon of a customer who has left', async () => {
  jest.mocked(atgApiRequest).mockResolvedValueOnce(getCancelledAPIResponse());
  expect(await addPromoCodeAction('SAVE')).toBe(false);
  expect(errors()).toEqual([]);
});

// The whole list is compared, so the message may stand at the number only, and the number has to
// come before the PIN.
test('a refused gift card marks number and PIN, and tells why once', async () => {
  const refusal = { success: false, code: 'QF142', message: 'Please enter a valid Gift Card/PIN number.' };
  jest.mocked(atgApiRequest).mockResolvedValueOnce(answer({ response: refusal }));
  expect(await store.dispatch(addGiftCardAction('6006', ''))).toBe(false);
  expect(errors()).toEqual([
    { formFieldId: 'GiftCardCode', error: refusal.message },
    { formFieldId: 'PinCode', error: ' ' },
  ]);
});

// 'save ' is stored without its space. 'half' already matches the standing 'HALF' when case is
// ignored, so nothing is written and the capitals stay. Each row also checks that the other
// discount is left alone.
test.each([
  ['a coupon', () => addPromoCodeAction('save '), { code: 'save', cards: ['paid'] }],
  ['another case of the same coupon', () => addPromoCodeAction('half'), { code: 'HALF', cards: ['paid'] }],
  ['a coupon that was given up', () => removePromoCodeAction('HALF'), { code: '', cards: ['paid'] }],
  ['a gift card that was given up', () => removeGiftCardAction('paid'), { code: 'HALF', cards: [] }],
])('%s stands as accepted, though the order can’t be loaded anew', async (_, change, expected) => {
  const { discounts, ...cart } = initialCartState();
  const card = { paymentId: 'paid', paymentMethod: 'giftCard', discountAmount: 5 };
  useCartContext.setState({
    cartData: { ...cart, discounts: { ...discounts, promoCode: { code: 'HALF' }, giftCards: [card] } },
  });
  jest.mocked(atgApiRequest).mockResolvedValueOnce(answer({ response: { success: true } }));
  expect(await change()).toBe(true);
  const { promoCode, giftCards } = useCartContext.getState().cartData.discounts;
  expect({ code: promoCode.code, cards: giftCards.map(({ paymentId }) => paymentId) }).toEqual(expected);
});
