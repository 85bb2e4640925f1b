import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { updateAccountDetails } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import { pop } from '#/navigation/service';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { AccountNameScreen } from './AccountNameScreen';
import { EditPassword } from './EditPassword';
import '#/shell/start/store';

let mockIsOpen = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsOpen }),
}));
jest.mock('#/customer/account/accountCalls');
jest.mock('#/customer/session/twoStepCheck', () => ({ checkTfaFlag: async () => false }));
jest.mock('#/navigation/service', () => ({
  pop: jest.fn(() => {
    mockIsOpen = false;
  }),
}));

async function save(page: ReactElement, entries: string[], response: object, isLeft = false) {
  mockIsOpen = true;
  jest.mocked(pop).mockClear();
  const reply = { ok: true, status: 200, data: { response }, headers: {} };
  jest.mocked(updateAccountDetails).mockImplementation(async () => {
    if (isLeft) mockIsOpen = false;
    return reply as never;
  });
  useCustomer.setState({ atgProfile: { atgUserId: '1001', email: 'ada@example.com', firstName: 'Ada' } as never });
  render(<ToastProvider>{page}</ToastProvider>);
  const inputs = screen.getAllByTestId(/^searchTab_searchField_placeHolder/);
  for (const [index, text] of entries.entries()) fireEvent.changeText(inputs[index] as never, text);
  await act(async () => fireEvent.press(screen.getByText('Save Changes')));
}

const names = ['Augusta', 'King'];
const passwords = ['Passw0rd1', 'Analytical1', 'Analytical1'];
const refused = (code: string, message?: string) => ({ success: false, code, message });

test.each([
  ['a name', names, { success: true }, 'Changes saved', 1],
  ['a refused name, of which a toast tells', names, refused('QF684', 'Not in a valid format.'), /^Not in a valid/, 1],
  ['a password', passwords, { success: true }, 'Changes saved', 1],
  ['a password without knowing the old one', passwords, refused('QF662'), /^The supplied original password/, 0],
  ['a refused password', passwords, refused('QF895', 'Choose another.'), 'Choose another.', 0],
])('saving %s tells what has become of it', async (_, entries, response, told, timesClosed) => {
  await save(entries === names ? <AccountNameScreen /> : <EditPassword />, entries, response);
  expect(screen.getByText(told)).toBeTruthy();
  expect(pop).toHaveBeenCalledTimes(timesClosed);
});

test.each([
  [{ success: true }, 'Changes saved'],
  [refused('QF895', 'Choose another.'), 'Choose another.'],
])('whoever has gone on is told by a toast, and stays where they are', async (response, told) => {
  await save(<EditPassword />, passwords, response, true);
  expect(screen.getByText(told)).toBeTruthy();
  expect(pop).not.toHaveBeenCalled();
});
