/*
 * Tests the gift card screen and the balance check with only the gateway request mocked, so that
 * form, actions and customer store work together as they do in the app. The helpers put a profile
 * into the store, find fields by their spoken label, submit the form and list the calls that went
 * out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { engagement } from '#/platform/engagement';
import { AccountGiftCardsScreen } from './AccountGiftCardsScreen';
import { noGiftCard } from './GiftCardField';
import { checkGiftCardBalance } from './giftCardBalance';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * Has 19 digits, the most that the number field keeps, so one more digit typed after it must be
 * cut off.
 */
const NUMBER = '6006491234567890123';
const saved = (giftCardNumber: string, giftCardBalance: number | string) => ({
  giftCardId: `g${giftCardNumber}`,
  giftCardNumber,
  giftCardBalance,
});

const answer = (response: object) => ({ ok: true, status: 200, headers: {}, data: { response } });
const field = (name: string) => screen.getByLabelText(new RegExp(`^${name}, edit box`));
/**
 * Reduces each request to the last part of its endpoint, so calls can be counted by name, whatever
 * path precedes it.
 */
const sent = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint.split('/').pop());
const redeem = () => act(async () => fireEvent(field('PIN'), 'submitEditing'));

function show(giftCards: object[]) {
  useCustomer.setState({ atgProfile: { atgUserId: '1001', giftCards } as never });
  render(<AccountGiftCardsScreen />);
}

test.each([
  ['Gift Card Number', '6006 4912-3456', '600649123456'],
  ['Gift Card Number', `${NUMBER}4`, NUMBER],
  ['PIN', '12,a', '12'],
  ['PIN', '12345', '1234'],
])('the field %s makes of %j what can be on a card', (name, typed, value) => {
  show([]);
  fireEvent.changeText(field(name), typed);
  expect(field(name).props.value).toBe(value);
});

test('the credit is what all cards hold together, also where an amount comes as a text', () => {
  // One balance is a number and one a text. The rows show them unformatted, as $25 and $10.5, and
  // only the sum of 35.5 is formatted, to $35.50.
  show([saved('1111', 25), saved('2222', '10.5')]);
  for (const text of ['$25', '$10.5', '$35.50']) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('while nobody knows whether a card was added, the next try looks before it sends anything, and another card is sent', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  show([]);
  fireEvent.changeText(field('Gift Card Number'), NUMBER);
  await redeem();
  await redeem();
  // Two submissions, one add request: the change is named after the card number, so the second try
  // counts as the same change. It asks for the profile first, and as that gets no answer either,
  // nothing more is sent.
  expect(sent().filter((call) => call === 'addGiftCardToProfile')).toHaveLength(1);
  expect(screen.getByText(/^We got no answer/)).toBeOnTheScreen();
  // A lost reply is stored as the form's message and not as a field error, so the line about
  // correcting errors stays away and the number is kept.
  expect(screen.queryByText(/correct the errors/)).toBeNull();
  expect(field('Gift Card Number').props.value).toBe(NUMBER);

  // Another number makes another name for the change, so this one is sent without looking first,
  // which brings the count to 2.
  fireEvent.changeText(field('Gift Card Number'), '600649000000002');
  await redeem();
  expect(sent().filter((call) => call === 'addGiftCardToProfile')).toHaveLength(2);
});

test.each([
  ['the gateway gives no answer', getStandardFailureAPIResponse()],
  ['the gateway itself got none', answer({ success: false, message: 'Read timed out' })],
])('no card is called wrong because %s', async (_, reply) => {
  jest.mocked(atgApiRequest).mockResolvedValue(reply);
  // The replies are mocked, so an empty card will do. The second reply does carry an error
  // message, and would be a refusal if checkGiftCardBalance didn't single out the timeout text.
  expect(await checkGiftCardBalance(noGiftCard)).toBe('none');
});

test('the analytics services hear of a saved card, but neither its number nor its PIN', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(answer({ success: true }));
  show([]);
  fireEvent.changeText(field('Gift Card Number'), '600649000000001');
  fireEvent.changeText(field('PIN'), '8642');
  await redeem();
  const reported = JSON.stringify(engagement.records);
  expect(reported).toContain('Gift Card Redeemed');
  // Looks for the full number, because the event may carry its last four digits, 0001 in this
  // case.
  expect(reported).not.toMatch(/600649000000001|8642/);
});
