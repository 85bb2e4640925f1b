/*
 * Runs the edit screens inside a real navigator and toast host, with the account and payment calls
 * mocked. `save` carries most tests: it opens a page, types the entries, presses the button and
 * gives the routes left open, while the mocked call decides what the gateway answers. The
 * customer, the cards and the late news live in stores outside the rendered tree, so tests set or
 * reset them themselves.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { updateAccountDetails } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import { LateNews } from '#/navigation/LateNews';
import { setTopLevelNavigator } from '#/navigation/service';
import { useLateNews } from '#/navigation/tellLate';
import { useSavedCards } from '#/payment/savedCards';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { AccountEmailAddressScreen } from './AccountEmailAddressScreen';
import { AccountNameScreen } from './AccountNameScreen';
import { AccountPhoneNumberScreen } from './AccountPhoneNumberScreen';
import { AccountSecurityQuestionScreen } from './AccountSecurityQuestionScreen';
import { EditPassword } from './EditPassword';
import { ExplicitContentSettingScreen } from './ExplicitContentSettingScreen';
import '#/shell/start/store';

jest.mock('#/customer/account/accountCalls');
jest.mock('#/payment/paymentCalls');
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with 'mock'. The value is read when the functions are called, so a test can still
 * change it.
 */
let mockIsCodeDue = false;
jest.mock('#/customer/session/twoStepCheck', () => ({
  checkTfaFlag: async () => mockIsCodeDue,
  shouldAskForTfa: () => mockIsCodeDue,
}));

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but knows nothing of this plain variable, so it is reset by
  // hand.
  mockIsCodeDue = false;
  useLateNews.setState({ news: [] });
});

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef();
setTopLevelNavigator(container);
const Nothing = () => null;

/**
 * Either the body of an answer from the gateway, or `lost` for a request that got none.
 */
type Reply = { success: boolean; code?: string; message?: string } | typeof lost;

/**
 * "O'Neil" would fail the rule for names. The cases that change only the first name therefore also
 * show that an untouched last name doesn't hold up saving.
 */
const account = {
  atgUserId: '1001',
  firstName: 'Ada',
  lastName: "O'Neil",
  secretQuestionId: 'What is your dream job?',
};

/** Opens a page from the settings. */
function open(page: ComponentType) {
  // Set before rendering, because the forms take their initial values from this record.
  useCustomer.setState({ atgProfile: account as never });
  render(
    <ToastProvider>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen component={Nothing} name="Settings" />
          <Stack.Screen component={page} name="Edit" />
          <Stack.Screen component={Nothing} name="Elsewhere" />
        </Stack.Navigator>
      </NavigationContainer>
      <LateNews />
    </ToastProvider>,
  );
  // Pushed on top of 'Settings', so that closing the page has somewhere to return to.
  act(() => container.dispatch(StackActions.push('Edit')));
}

const type = (...entries: string[]) => {
  const inputs = screen.getAllByTestId(/^searchTab_searchField_placeHolder/);
  // Entries go to the fields by position. With fewer entries than fields the rest stay as they
  // are: ['Augusta'] changes the first name only.
  for (const [index, text] of entries.entries()) fireEvent.changeText(inputs[index] as never, text);
};
/**
 * The asynchronous `act` waits for the promises that the press sets off, so the outcome is on the
 * screen afterwards.
 */
const pressSave = () => act(async () => fireEvent.press(screen.getByText('Save Changes')));

/** Fills in such a page and saves it. Gives the pages that are open afterwards. */
async function save(page: ComponentType, entries: string[], response: Reply, goOn = () => {}) {
  // A refusal also arrives with status 200; only `success` in the body sets it apart from a change
  // that was made.
  const answered = { ok: true, status: 200, data: { response }, headers: {} };
  const reply = response === lost ? getStandardFailureAPIResponse() : answered;
  jest.mocked(updateAccountDetails).mockImplementation(async () => {
    // Runs while the change is under way, before its answer. This is how a test leaves the page in
    // the middle of saving.
    goOn();
    return reply as never;
  });
  open(page);
  type(...entries);
  await pressSave();
  return container.getRootState()?.routes.map(({ name }) => name);
}

const passwords = ['Passw0rd1', 'Analytical1', 'Analytical1'];
const done = { success: true };
const lost = 'lost' as const;
const refused = (code: string, message?: string) => ({ success: false, code, message });

// The last column says whether the page is still open. A name closes its page when it is sent, so
// even a refusal finds it gone, whereas 'Zoë' fails the rule and is not sent at all. The password
// page waits for the answer and stays open when refused.
test.each([
  ['a name', AccountNameScreen, ['Augusta'], done, 'Changes saved', false],
  ['a refused name', AccountNameScreen, ['Augusta'], refused('QF684', 'Not in a valid format.'), /^Not in a/, false],
  ['a name without an answer', AccountNameScreen, ['Augusta'], lost, /^We got no answer/, false],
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

// The page that was saving is no longer in front when the answer comes. The routes show that a
// late success closes nothing else: with 'Elsewhere' on top, only 'Edit' below it is taken away.
test.each([
  ['left the page', leave, done, 'Changes saved', ['Settings']],
  ['left the page', leave, refused('QF895', 'Choose another.'), 'Choose another.', ['Settings']],
  ['opened another', openAnother, done, 'Changes saved', ['Settings', 'Elsewhere']],
])('whoever has %s is told all the same, and stays where they are', async (_, goOn, response, told, pages) => {
  expect(await save(EditPassword, passwords, response, goOn)).toEqual(pages);
  expect(screen.getByText(told)).toBeTruthy();
});

test('no card is shown any more that the gateway has removed with the former number', async () => {
  // A loaded card has to be there first, or the check at the end would pass without anything
  // having been dropped.
  useSavedCards.setState({ cards: { data: [{ creditCardNickName: 'Visa' } as never], status: 'loaded' } });
  await save(AccountPhoneNumberScreen, ['2125550199', '2125550199'], done);
  expect(useSavedCards.getState().cards.data).toBeFalsy();
});

// These are the three forms with `needsCode`.
test.each([
  ['the password', EditPassword, passwords],
  ['the phone number', AccountPhoneNumberScreen, ['2125550199', '2125550199']],
  ['the security question', AccountSecurityQuestionScreen, ['Librarian']],
])('nobody changes %s without a one-time code when one is due', async (_, page, entries) => {
  mockIsCodeDue = true;
  await save(page, entries, done);
  // The sheet that offers the code is open and `save` still waits for it, so the account call must
  // not have been made.
  expect(screen.getByText('Send Code')).toBeOnTheScreen();
  expect(updateAccountDetails).not.toHaveBeenCalled();
});

const NOTICE = 'Please correct the errors below to continue';

test('a notice above the passwords stands there until all of them are in order', async () => {
  open(EditPassword);
  expect(screen.queryByText(NOTICE)).toBeNull();
  // Nothing has been typed yet, so this press makes the rules complain about the empty fields.
  await pressSave();
  expect(screen.getByText(NOTICE)).toBeOnTheScreen();
  type(...passwords);
  expect(screen.queryByText(NOTICE)).toBeNull();
});

test('a new e-mail address without its confirmation is told at once', () => {
  open(AccountEmailAddressScreen);
  // Not yet a valid address, so the missing confirmation isn't held against the customer.
  type('ada@example');
  expect(screen.queryByText(NOTICE)).toBeNull();
  type('ada@example.org');
  expect(screen.getByText('Email Addresses do not match')).toBeOnTheScreen();
  expect(screen.getByText(NOTICE)).toBeOnTheScreen();
  // Equal entries satisfy both rules, and the notice goes without another press.
  type('ada@example.org', 'ada@example.org');
  expect(screen.queryByText(NOTICE)).toBeNull();
});

test('the content setting is saved as it was chosen', async () => {
  open(ExplicitContentSettingScreen);
  fireEvent.press(screen.getByText('Allow erotica content'));
  await pressSave();
  // The account in these tests has no such setting and starts as not allowed, so the value can
  // only come from the press. It must be the text 'true', not the boolean.
  expect(updateAccountDetails).toHaveBeenCalledWith('1001', { explicitContentSetting: 'true' }, expect.anything());
});
