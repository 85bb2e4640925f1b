/*
 * Feeds made-up replies of the commerce gateway to the validators and compares their verdicts. A
 * mock takes the place of the navigation port, so the last test can see which screen a failure
 * opens.
 */
import type { ApiResponse } from '#/core/http/apiResponse';
import { plugIn } from '#/core/ports';
import { Constant } from './constant';
import {
  judgeOrOpen,
  validateCheckout,
  validateClaimMembership,
  validateGetProductDetails,
  validateSelectShippingAddress,
} from './validators';

const navigate = jest.fn();
// A failure that names a screen asks the port for its navigation, so one has to be plugged in
// before the tests run.
plugIn({
  navigation: { navigate, openLink: jest.fn(), leaveCheckout: () => false, getPublicIpAddress: () => undefined },
});

const reply = (status: number, data: unknown = null): ApiResponse => ({
  ok: status === 200,
  status,
  data,
  headers: {},
});
const refused = { success: false, code: 'QF1', message: 'Nope' };
/**
 * The message contains tags and is therefore converted: the paragraph start turns into line breaks
 * that trimming removes, while the non-breaking space inside stays as U+00A0.
 */
const exception = { errorCode: 'X', localizedMessage: '<p>Sorry, <b>sold&nbsp;out</b></p>' };

// A status of 0 is falsy, so the one inside the body is tried next. With neither, or with -999, no
// status class fits and a bare failure remains. toEqual ignores undefined keys, which lets a
// failure without message or code match success alone.
test.each<[string, ApiResponse, object]>([
  ['200 with nothing to complain about', reply(200, { formExceptions: [] }), { success: true }],
  ['200 with a code beside success', reply(200, { response: { success: true, code: '1' } }), { success: true }],
  ['200 refused', reply(200, { response: refused }), { success: false, errorMessage: 'Nope', errorCode: 'QF1' }],
  ['200 refused without a word', reply(200, { response: { success: false } }), { success: false }],
  [
    '200 with a form exception',
    reply(200, { formError: true, formExceptions: [exception] }),
    { success: false, errorMessage: 'Sorry, sold\u00a0out', errorCode: 'X' },
  ],
  ['200 with a bare flag', reply(200, { formError: true }), { success: false }],
  ['200 with a text as flag', reply(200, { formError: 'Bad' }), { success: false, errorMessage: 'Bad' }],
  ['400 refused', reply(400, { response: refused }), { success: false, errorMessage: 'Nope', errorCode: 'QF1' }],
  ['404 with a page', reply(404, '<html>'), { success: false, errorMessage: '', errorCode: '' }],
  [
    '500, its message as it stands',
    reply(500, { response: { code: '7', message: '<b>R&amp;D</b>' } }),
    { success: false, errorMessage: '<b>R&amp;D</b>', errorCode: '7' },
  ],
  ['503 without details', reply(503), { success: false }],
  ['no reply', reply(0), { success: false }],
  ['a cancelled call', reply(-999), { success: false }],
  ['a status inside the body', reply(0, { response: { status: 200 } }), { success: true }],
])('%s', (_, response, expected) => {
  expect(validateCheckout(response)).toEqual(expected);
});

// Conversion needs a letter right after the opening bracket and a closing one later. This message
// has neither, so its reference isn't decoded.
test('an escaped character in a message without tags stays escaped', () => {
  const result = validateCheckout(reply(400, { response: { ...refused, message: 'Q&amp;F 1 < 2' } }));
  expect(result.errorMessage).toBe('Q&amp;F 1 < 2');
});

// A 400 whose exception is QF998 counts as success here, and the word cantShipToCountry gives way
// to the full text from Constant.
test.each([
  ['a mere remark', reply(400, { formExceptions: [{ errorCode: 'QF998' }] }), { success: true }],
  [
    'an address out of reach',
    reply(200, { response: { ...refused, message: 'cantShipToCountry' } }),
    { success: false, errorCode: 'QF1', errorMessage: Constant.CantShipToCountryMessage },
  ],
  [
    'a body without details',
    reply(400, { formExceptions: [exception] }),
    { success: false, errorCode: 'X', errorMessage: 'Sorry, sold\u00a0out' },
  ],
])('choosing an address: %s', (_, response, expected) => {
  expect(validateSelectShippingAddress(response)).toEqual(expected);
});

// The message moves to membershipError; toEqual would fail if errorMessage or errorCode still held
// a value.
test('a membership that is taken shows at its number', () => {
  const taken = { success: false, code: 'QF065', message: 'Taken' };
  expect(validateClaimMembership(reply(200, { response: taken }))).toEqual({
    success: false,
    membershipError: 'Taken',
  });
});

test('product details have to be there, be it an empty list', () => {
  expect(validateGetProductDetails(reply(200, { response: { success: true } })).success).toBe(false);
  expect(validateGetProductDetails(reply(200, { response: { success: true, productDetails: [] } })).success).toBe(true);
});

// The success is judged first, because the failure leaves a call on the mock and the check for no
// calls could not pass after it.
test('a failure opens the screen to go on from, also when there was no reply', () => {
  judgeOrOpen('Account_Settings')(reply(200, { response: { success: true } }));
  expect(navigate).not.toHaveBeenCalled();
  judgeOrOpen('Account_Settings')(reply(0));
  expect(navigate).toHaveBeenCalledWith('Account_Settings');
});
