/*
 * Renders the gift card section on a mocked gateway and follows one typed card from the press on
 * Redeem to the requests and the analytics record.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { engagement } from '#/platform/engagement';
import { GiftCardSection } from './GiftCardSection';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

test('a typed gift card pays for the order and is saved, and counts as redeemed once', async () => {
  jest
    .mocked(atgApiRequest)
    .mockResolvedValue({ ok: true, status: 200, headers: {}, data: { response: { success: true } } });
  // An account id with no saved cards leads to the path that also keeps the card.
  useCustomer.setState({ atgProfile: { atgUserId: '1001', giftCards: [] } as never });
  render(<GiftCardSection />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /^Add Gift Card/ })));
  fireEvent.changeText(screen.getByLabelText(/^Gift Card Number, edit box/), '6006491234567890123');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Redeem' })));

  const calls = jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint.split('/').at(-1));
  // Further requests and their order don't matter here.
  expect(calls).toEqual(expect.arrayContaining(['applyGiftCard', 'addGiftCardToProfile']));
  // The records are compared whole, so a second event would fail the test. Of 6006491234567890123
  // only 0123 is passed on.
  expect(engagement.records).toEqual([
    { call: 'tagEvent', details: { name: 'Gift Card Redeemed', attributes: { giftCardNumber: '0123' } } },
  ]);
});
