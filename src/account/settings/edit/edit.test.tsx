import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { updateAccountDetails } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import { useSavedCards } from '#/payment/savedCards';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { AccountNameScreen } from './AccountNameScreen';
import { AccountPhoneNumberScreen } from './AccountPhoneNumberScreen';
import { EditPassword } from './EditPassword';
import '#/shell/start/store';

jest.mock('#/customer/account/accountCalls');
jest.mock('#/payment/paymentCalls');
jest.mock('#/customer/session/twoStepCheck', () => ({ checkTfaFlag: async () => false }));

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef();
const Nothing = () => null;

type Reply = { success: boolean; code?: string; message?: string };

/** Fills in a page that has been opened from the settings, and saves it. Gives the pages that are open afterwards. */
async function save(page: ComponentType, entries: string[], response: Reply, goOn = () => {}) {
  const reply = { ok: true, status: 200, data: { response }, headers: {} };
  jest.mocked(updateAccountDetails).mockImplementation(async () => {
    goOn();
    return reply as never;
  });
  useCustomer.setState({ atgProfile: { atgUserId: '1001', firstName: 'Ada', lastName: "O'Neil" } as never });
  render(
    <ToastProvider>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen component={Nothing} name="Settings" />
          <Stack.Screen component={page} name="Edit" />
          <Stack.Screen component={Nothing} name="Elsewhere" />
        </Stack.Navigator>
      </NavigationContainer>
    </ToastProvider>,
  );
  act(() => container.dispatch(StackActions.push('Edit')));
  const inputs = screen.getAllByTestId(/^searchTab_searchField_placeHolder/);
  for (const [index, text] of entries.entries()) fireEvent.changeText(inputs[index] as never, text);
  await act(async () => fireEvent.press(screen.getByText('Save Changes')));
  return container.getRootState()?.routes.map(({ name }) => name);
}

const passwords = ['Passw0rd1', 'Analytical1', 'Analytical1'];
const done = { success: true };
const refused = (code: string, message?: string) => ({ success: false, code, message });

test.each([
  ['a name', AccountNameScreen, ['Augusta'], done, 'Changes saved', false],
  ['a refused name', AccountNameScreen, ['Augusta'], refused('QF684', 'Not in a valid format.'), /^Not in a/, false],
  ['a name with strange characters', AccountNameScreen, ['Zoë'], done, 'Name should be alphabets A-Z', true],
  ['a password', EditPassword, passwords, done, 'Changes saved', false],
  ['a password without the old one', EditPassword, passwords, refused('QF662'), /^The supplied original/, true],
  ['a refused password', EditPassword, passwords, refused('QF895', 'Choose another.'), 'Choose another.', true],
])('saving %s tells what has become of it', async (_, page, entries, response, told, staysOpen) => {
  expect(await save(page, entries, response)).toEqual(staysOpen ? ['Settings', 'Edit'] : ['Settings']);
  expect(screen.getByText(told)).toBeTruthy();
});

const leave = () => container.goBack();
const openAnother = () => container.dispatch(StackActions.push('Elsewhere'));

test.each([
  ['left the page', leave, done, 'Changes saved', ['Settings']],
  ['left the page', leave, refused('QF895', 'Choose another.'), 'Choose another.', ['Settings']],
  ['opened another', openAnother, done, 'Changes saved', ['Settings', 'Elsewhere']],
])('whoever has %s is told by a toast, and stays where they are', async (_, goOn, response, told, pages) => {
  expect(await save(EditPassword, passwords, response, goOn)).toEqual(pages);
  expect(screen.getByText(told)).toBeTruthy();
});

test('no card is shown any more that the gateway has removed with the former number', async () => {
  useSavedCards.setState({ cards: { data: [{ creditCardNickName: 'Visa' } as never], status: 'loaded' } });
  await save(AccountPhoneNumberScreen, ['2125550199', '2125550199'], done);
  expect(useSavedCards.getState().cards.data).toBeFalsy();
});
