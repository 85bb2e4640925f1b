/*
 * Calls the linking action with a faked gateway reply and reads the outcome from its return value,
 * the discounts form's errors and the cart's refresh. The action and the stores between are real,
 * which is why the setup has to empty what a former test left in them.
 */
import { useCartContext } from '#/cart/CartContext';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { useMembershipContext } from '../MembershipContext';
import { addMembershipAction } from './addMembershipAction';
import '#/shell/start/store';

jest.mock('#/customer/account/accountRefresh', () => ({ fetchAtgAccountDetails: jest.fn(async () => {}) }));
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * A refusal arrives as a successful HTTP reply: ok is true and the status 200, and only success in
 * the body tells that the card wasn't linked.
 */
const refusal = (code: string, message: string) => {
  const data = { response: { success: false, code, message } };
  return { ok: true, status: 200, headers: {}, data };
};
/**
 * A form without an entry reads as an empty list, so "no errors" can be compared like the rest.
 */
const errors = () => useFormContext.getState().formErrors[DISCOUNTS_FORM]?.errorMessage ?? [];
const link = () => addMembershipAction('850009876543', 'QFMembership', 'Membership Drawer');

beforeEach(() => {
  useFormContext.getState().clearFormErrorMessagesAction(DISCOUNTS_FORM);
  // The action compares the type after a lost answer with the one before, so each test has to
  // start from the initial type.
  useMembershipContext.setState(useMembershipContext.getInitialState());
  useCartContext.setState({ refreshCart: jest.fn() });
});

test.each([
  ['an unknown number at its field', refusal('QF065', 'No such card.'), 'MembershipCode', 'No such card.'],
  [
    'a missing kind in the customer’s words',
    refusal('QF001', 'Program Type field cannot be left blank'),
    'message',
    'Membership Type field cannot be left blank',
  ],
  ['a lost answer as such', getStandardFailureAPIResponse(), 'message', expect.stringContaining('We got no answer')],
])('tells %s', async (_, reply, formFieldId, error) => {
  jest.mocked(atgApiRequest).mockResolvedValue(reply);
  expect(await link()).toBe(false);
  expect(errors()).toEqual([{ formFieldId, error }]);
});

test('a card that the account has got is linked, although the answer is lost', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  // Term type 16 makes the account's type differ from the initial one. That lets hasHappened
  // confirm the link, although the request brought no answer.
  jest.mocked(fetchAtgAccountDetails).mockImplementationOnce(async () =>
    useCustomer.setState({
      membership: { data: { membership: { termTypeVO: { id: '16', description: '' } } }, status: 'loaded' },
    }),
  );
  expect(await link()).toBe(true);
  expect(errors()).toEqual([]);
  // Members pay less.
  expect(useCartContext.getState().refreshCart).toHaveBeenCalled();
});
