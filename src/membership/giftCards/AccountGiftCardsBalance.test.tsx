/*
 * Drives the rendered balance form twice, with verification and the gateway call both mocked, and
 * looks at which amounts are on the screen afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useVerification } from '#/auth/account/useVerification';
import { AccountGiftCardsBalance } from './AccountGiftCardsBalance';
import { checkGiftCardBalance } from './giftCardBalance';

jest.mock('#/auth/account/useVerification', () => ({ useVerification: jest.fn() }));
jest.mock('./giftCardBalance', () => ({ checkGiftCardBalance: jest.fn() }));

test.each([
  ['passes the check for robots', true, ['$5', '$10']],
  ['doesn’t', false, []],
])('who asks for two balances, and %s, sees both or none', async (_, isVerified, balances) => {
  jest.mocked(useVerification).mockReturnValue({ verify: async () => isVerified, sheet: null });
  render(<AccountGiftCardsBalance />);
  for (const remainingBalance of ['5', '10']) {
    // Both rounds use the same card number, so seeing $5 and $10 proves that a second answer is
    // appended and doesn't replace the first.
    jest.mocked(checkGiftCardBalance).mockResolvedValue({ balance: { giftCardNumber: '6006', remainingBalance } });
    fireEvent.changeText(screen.getByLabelText(/^Gift Card Number, edit box/), '6006');
    // Waiting inside act lets verification and check finish before the next round types again.
    await act(async () => fireEvent(screen.getByLabelText(/^PIN, edit box/), 'submitEditing'));
  }
  expect(screen.queryAllByText(/^\$/).map(({ props }) => props.children)).toEqual(balances);
});
