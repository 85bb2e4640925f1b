/*
 * Checks how changeSavedCard settles a change whose answer got lost. The send step gives the
 * standard failure response, so the outcome rests on the card list that is fetched afterwards:
 * `done` where the card there shows the wanted values, `refused` where it doesn't.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import type { SavedCreditCard } from '#/payment/savedCards';
import { changeSavedCard } from './changeSavedCard';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const home = { firstName: 'Ada', address1: '12 Garden Street' };
const card = { creditCardNickName: 'visa', creditCardExpMo: '7', creditCardExpYr: '2027', billingAddress: home };

// The nickname is the same in each row, so expiry and address decide: 12 and 2030 read as `1230`,
// while `{}` has no `address1` to match.
test.each([
  ['a new expiry date', { creditCardExpMo: '12', creditCardExpYr: '2030' }, 'done'],
  ['the former expiry date', {}, 'refused'],
  ['another billing address', { creditCardExpMo: '12', creditCardExpYr: '2030', billingAddress: {} }, 'refused'],
])('after a lost answer the card tells, by %s', async (_, shown, kind) => {
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
  const data = { response: { success: true, creditCardList: [{ ...card, ...shown }] } };
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: true, status: 200, data, headers: {} });
  const wanted = { expiry: '1230', billingAddress: home };
  const outcome = await changeSavedCard(card as SavedCreditCard, wanted, async () => getStandardFailureAPIResponse());
  expect(outcome).toMatchObject({ kind });
});
