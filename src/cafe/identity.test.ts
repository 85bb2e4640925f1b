/*
 * Checks linking a membership and changing a name against the sandbox server: what the actions
 * return, and whether the reason lands at a field of the form or in the café's error text.
 */
import { useFormContext } from '#/core/holders/forms';
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { services } from '../../sandbox/server';
import { setMembershipNumberAction, updateMembershipNameAction } from './identity';
import { phoneInCafe } from './testing/phoneInCafe';

const { begin, misbehave } = phoneInCafe(services());
const told = () => useErrorTexts.getState().cafe?.body;

beforeEach(() => begin());

const typed = (qfMembershipNumber: string) => ({ typeMembership: 'QF', qfMembershipNumber });

// The first two are stopped before a request is made; the number `1` is refused by the server. The
// list must hold one message alone, so a field that has passed leaves none behind.
test.each([
  ['without a type', {}, 'MembershipTypeFieldId', 'Please Select a Membership Type'],
  ['without a number', typed(''), 'MembershipCode', 'Membership Number can not be left blank.'],
  ['with a wrong number', typed('1'), 'MembershipCode', 'Membership Number is invalid'],
])('a membership %s isn’t linked', async (_, membership, formFieldId, error) => {
  expect(await setMembershipNumberAction(membership)).toBe(false);
  expect(useFormContext.getState().formErrors.CartDiscountForm?.errorMessage).toEqual([{ formFieldId, error }]);
});

test('a membership that somebody else has linked leads to customer service', async () => {
  expect(await setMembershipNumberAction(typed('850000000000'))).toBe(false);
  expect(told()).toMatch(/linked to another Café account. Please contact Customer Service at members@/);
});

test('no answer is no wrong number', async () => {
  // Twice, because the lost change is followed by a look at the profile under the same path. With
  // both unanswered nothing is known about the number, so the form mustn't blame it.
  await misbehave({ path: '/identity/user', times: 2, status: 0 });
  expect(await setMembershipNumberAction(typed('1'))).toBe(false);
  expect(told()).toMatch(/^We got no answer/);
});

test('a name is changed, or the customer learns whom to call', async () => {
  expect(await updateMembershipNameAction('Ada', 'Lovelace')).toBe(true);
  // A refusal with an empty body gives no reason, and the customer still gets the fixed text with
  // the number to call.
  await misbehave({ path: '/identity/user', status: 422, body: {} });
  expect(await updateMembershipNameAction('Ada', 'Byron')).toBe(false);
  expect(told()).toMatch(/^Cafe Account Details Cannot Be Updated. Please call .*READ/);
});
