/*
 * Checks what happens when a customer declines while their number is still being saved. The mocked
 * change stays pending until the test lets it finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { changeAccount } from '#/customer/account/accountEdit';
import { closePage } from '#/navigation/service';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { SecureYourAccountModal } from './SecureYourAccountModal';

jest.mock('#/customer/account/accountEdit', () => ({ changeAccount: jest.fn() }));
jest.mock('#/navigation/service', () => ({ closePage: jest.fn() }));

test('a number that is saved late closes no page of somebody who has gone on', async () => {
  // Replaced while the mock is set up, since a promise runs its executor at once. The real one
  // exists before anything is rendered.
  let save = () => {};
  jest.mocked(changeAccount).mockReturnValue(
    new Promise((resolve) => {
      save = () => resolve({ kind: 'done', data: null });
    }),
  );
  render(
    <ToastProvider>
      <SecureYourAccountModal accountScreen open toggle={() => {}} />
    </ToastProvider>,
  );
  for (const label of [/^Mobile Phone Number, +edit box/, /^Confirm Mobile Phone Number, +edit box/]) {
    fireEvent.changeText(screen.getByLabelText(label), '2125550199');
  }
  // The async `act` lets the submission get as far as the pending change before No Thanks is
  // pressed.
  await act(async () => fireEvent.press(screen.getByText('Save')));
  fireEvent.press(screen.getByText('No Thanks'));
  await act(async () => save());
  expect(screen.getByText('Mobile number saved')).toBeOnTheScreen();
  expect(closePage).not.toHaveBeenCalled();
});
