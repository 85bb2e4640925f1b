/*
 * Runs the saved cards' store and the billing call against a mocked gateway request, so the code
 * between them and that request is the real one. A test lines up answers on the mock, calls the
 * store and compares the names left in its state. A customer id is set before each test, because
 * load() does nothing without one.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { navigate } from '#/navigation/service';
import { addBillingAndCard } from './paymentCalls';
import { useSavedCards } from './savedCards';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));

const request = jest.mocked(atgApiRequest);
/**
 * With null this is an answer that never arrived: not ok, status 0, no data.
 */
const reply = (response: object | null) => ({
  ok: response !== null,
  status: response ? 200 : 0,
  data: response && { response },
  headers: {},
});
const list = (...creditCardList: object[]) => reply({ success: true, creditCardList });
const saved = (creditCardNickName?: string, defaultPayment = false) => ({ creditCardNickName, defaultPayment });
const names = () => useSavedCards.getState().cards.data?.map(({ creditCardNickName }) => creditCardNickName);

beforeEach(() => {
  request.mockReset();
  jest.mocked(navigate).mockClear();
  // The true replaces the state instead of merging, so no cards are left from the test before.
  useSavedCards.setState(useSavedCards.getInitialState(), true);
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
});

test.each([
  ['the default card comes first', [saved('a'), saved('b'), saved('c', true), saved('d')], ['c', 'a', 'b', 'd']],
  ['without one the order stays', [saved('a'), saved('b')], ['a', 'b']],
  ['a card without a name is left out', [saved(), saved('b')], ['b']],
  ['there may be none', [], []],
])('%s', async (_, cards, expected) => {
  request.mockResolvedValue(list(...cards));
  await useSavedCards.getState().load();
  expect(names()).toEqual(expected);
});

test.each([
  ['and is gone', [saved('b')], 'done', ['b']],
  ['and is still there', [saved('a'), saved('b')], 'refused', ['a', 'b']],
])('a card is removed, the answer gets lost, %s', async (_, cards, kind, expected) => {
  // Only the removal loses its answer. The list that comes next decides: without 'a' the removal
  // counts as done, with 'a' as refused.
  request.mockResolvedValueOnce(reply(null)).mockResolvedValue(list(...cards));
  expect(await useSavedCards.getState().remove('a')).toMatchObject({ kind });
  expect(names()).toEqual(expected);
  // A refusal for want of an answer doesn't open the account's settings.
  expect(navigate).not.toHaveBeenCalled();
});

test("a customer's card goes with their own address, not with that of an earlier guest", async () => {
  useCustomer.setState({ guestEmail: 'guest@example.com', atgProfile: undefined });
  const card = { creditCardNumber: 'reg-1' } as Parameters<typeof addBillingAndCard>[0];
  await addBillingAndCard(card);
  // The guest's address is still in the state here, since setState merges.
  useCustomer.setState({ atgProfile: { email: 'ada@example.com' } as never });
  await addBillingAndCard(card);
  expect(request.mock.calls.map(([{ data }]) => data)).toMatchObject([
    { email: 'guest@example.com' },
    { email: 'ada@example.com' },
  ]);
});
