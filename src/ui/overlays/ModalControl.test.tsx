/*
 * Drives sheets with presses, rerenders and a faked clock to check when they close, wait for one
 * another, hide with their page and pass on toasts. A press only reports through `onDismiss`: the
 * sheet stays until the test, in the owner's place, renders it again with `isOpen` false. It then
 * leaves over some time, so what follows its departure is awaited, not read at once.
 */
import { act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, TextInput } from 'react-native';
import { getMembership } from '#/core/holders/accessors';
import { linkHolders } from '#/core/holders/createHolder';
import '#/membership/MembershipContext';
import * as os from '#/platform/os';
import { ScreenAround } from '#/ui/screens/ScreenAround';
import { Text } from '#/ui/text/Text';
import { showSimpleToastMessage } from '#/ui/toasts/toasts';
import { ModalControl } from './ModalControl';
import { useLeaveSheets } from './sheetsAround';
import { Unasked } from './Unasked';

beforeEach(() => {
  // Animations and delays go on only when a test advances the clock, or while `findBy…` and
  // `waitFor…` poll, which advance the faked clock themselves.
  jest.useFakeTimers();
});

/**
 * This way passes the check for the keyboard before it reaches the sheet's debounced dismiss; the
 * close button calls that dismiss directly.
 */
const pressBeside = () => fireEvent.press(screen.getByTestId('modalHost_backdrop'));
const pressClose = () => fireEvent.press(screen.getByLabelText('close'));

test('closing a sheet twice at once counts once', () => {
  const onDismiss = jest.fn();
  render(<ModalControl isOpen onDismiss={onDismiss} />);

  pressBeside();
  // Both ways of closing share one debounce, so the close button is still ignored 500 ms after the
  // press beside the sheet.
  jest.advanceTimersByTime(500);
  pressClose();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(1000);
  pressClose();
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('a sheet that is opened again at once can be closed at once', async () => {
  const onDismiss = jest.fn();
  const sheet = (isOpen: boolean) => <ModalControl isOpen={isOpen} onDismiss={onDismiss} />;
  render(sheet(true));
  pressClose();
  screen.rerender(sheet(false));
  await waitForElementToBeRemoved(() => screen.queryByLabelText('close'));
  // `isOpen` goes into the debounce together with the delay. Closed and opened anew, the sheet has
  // to take the next press, though the owner's callback is the same function as before.
  screen.rerender(sheet(true));
  await screen.findByLabelText('close');
  jest.advanceTimersByTime(400);
  pressClose();
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('while the keyboard is up, a press beside the sheet only hides the keyboard', () => {
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {});
  const onDismiss = jest.fn();
  render(<ModalControl isOpen onDismiss={onDismiss} />);

  // The mocked `dismiss` hides nothing, so the keyboard counts as visible until the hide event
  // below. The first press never gets to the debounce, which is why the second one works without
  // any time passing.
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  pressBeside();
  expect(dismissKeyboard).toHaveBeenCalledTimes(1);
  expect(onDismiss).not.toHaveBeenCalled();

  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  pressBeside();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

/**
 * Kept outside the component so that a retry can succeed without new props: empty, the content
 * raises; filled, it renders.
 */
let storeName: string | undefined;

function StoreName() {
  if (!storeName) throw new Error('No name');
  return <Text>{storeName}</Text>;
}

test('a sheet whose content raises can still be closed, and tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const onDismiss = jest.fn();
  render(
    <ModalControl isOpen onDismiss={onDismiss}>
      <StoreName />
    </ModalControl>,
  );
  // The sheet is still there after this press because `isOpen` stays true, and so "Try again" can
  // be pressed below.
  fireEvent.press(screen.getByText('Close'));
  expect(onDismiss).toHaveBeenCalledTimes(1);

  storeName = 'Union Square';
  await act(async () => fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('Union Square')).toBeOnTheScreen();
});

test('a toast shows in the uppermost sheet, and in the one below when that has closed', async () => {
  linkHolders();
  const sheets = (isInnerOpen: boolean) => (
    <ModalControl isOpen onDismiss={() => {}}>
      <Text>Outer</Text>
      <ModalControl isOpen={isInnerOpen} onDismiss={() => {}}>
        <Text>Inner</Text>
      </ModalControl>
    </ModalControl>
  );
  // A function, because the ref points to another toast host whenever a sheet opens or closes.
  const toast = () => getMembership()?.toastRef.current;

  render(sheets(false));
  const outerToast = toast();
  screen.rerender(sheets(true));
  expect(toast()).not.toBe(outerToast);

  screen.rerender(sheets(false));
  // The inner sheet keeps its content while it leaves, so its text disappears only once it is
  // really gone.
  await waitForElementToBeRemoved(() => screen.queryByText('Inner'));
  act(() => void showSimpleToastMessage('Still here', toast()));
  expect(screen.getByText('Still here')).toBeOnTheScreen();
});

test('the next modal waits on iOS until the one before is gone', async () => {
  const onModalHide = jest.fn();
  const modals = (openOne: 'first' | 'second') => (
    <>
      <ModalControl isOpen={openOne === 'first'} onDismiss={() => {}} onModalHide={onModalHide}>
        <Text>First</Text>
      </ModalControl>
      <ModalControl isOpen={openOne === 'second'} onDismiss={() => {}}>
        <Text>Second</Text>
      </ModalControl>
    </>
  );
  render(modals('first'));
  // Both change in one render, yet the second may not show while the first is still leaving.
  screen.rerender(modals('second'));
  expect(screen.queryByText('Second')).toBeNull();

  expect(await screen.findByText('Second')).toBeOnTheScreen();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

/** A form in a sheet, and a question over it. */
const formOnPage = (isPageInFront: boolean) => (
  <ScreenAround isInFront={isPageInFront}>
    <ModalControl isOpen onDismiss={() => {}}>
      <TextInput placeholder="Name" />
      <ModalControl isOpen onDismiss={() => {}}>
        <Text>Sure?</Text>
      </ModalControl>
    </ModalControl>
  </ScreenAround>
);

test('sheets hide with their page, and are there again with it as they were left', async () => {
  render(formOnPage(true));
  const field = await screen.findByPlaceholderText('Name');
  fireEvent.changeText(field, 'Moors');

  screen.rerender(formOnPage(false));
  expect(screen.queryByText('Sure?')).toBeNull();
  // Queries pass over hidden elements by default, so the field may be out of sight and still
  // mounted. The last line relies on that: it expects the very same element, not a new one.
  await waitForElementToBeRemoved(() => screen.queryByPlaceholderText('Name'));

  screen.rerender(formOnPage(true));
  expect(await screen.findByText('Sure?', {}, { timeout: 2000 })).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('Name')).toBe(field);
});

/**
 * Includes hidden elements, since the question lies over the form and may hide it from ordinary
 * queries.
 */
const isFormOpen = () => screen.queryByPlaceholderText('Name', { includeHiddenElements: true }) !== null;

// The last column tells whether the page is in front from the first render on. In the second case
// it is, and the form still has to wait.
test.each([
  ['an iPhone opens a sheet when the page around has come back', true, false],
  ['an iPhone opens a sheet when the page that shows it has come in', true, true],
  ['other phones open a sheet as soon as the page around is to be seen again', false, false],
])('%s', (_, declinesWindows, isFirstPage) => {
  jest.replaceProperty(os, 'declinesWindows', declinesWindows);
  render(formOnPage(isFirstPage));
  expect(isFormOpen()).toBe(false);
  screen.rerender(formOnPage(true));
  expect(isFormOpen()).toBe(!declinesWindows);

  // On phones that decline windows the form is still missing after 500 ms and there after 700 ms,
  // so the wait ends between the two. Elsewhere it is open before the clock moves.
  act(() => jest.advanceTimersByTime(500));
  expect(isFormOpen()).toBe(!declinesWindows);
  act(() => jest.advanceTimersByTime(200));
  expect(isFormOpen()).toBe(true);
});

function CalendarButton({ onPress }: { onPress: () => void }) {
  const leaveSheets = useLeaveSheets();
  return <Text onPress={() => leaveSheets(onPress)}>Add to calendar</Text>;
}

test('a press with which sheets have done their work closes all of them, and goes on when they have gone', async () => {
  const steps: string[] = [];
  const sheets = (isOpen: boolean) => (
    <ModalControl isOpen={isOpen} onDismiss={() => steps.push('close outer')}>
      <ModalControl isOpen={isOpen} onDismiss={() => steps.push('close inner')}>
        <CalendarButton onPress={() => steps.push('calendar')} />
      </ModalControl>
    </ModalControl>
  );
  render(sheets(true));
  fireEvent.press(screen.getByText('Add to calendar'));
  await act(async () => jest.advanceTimersByTime(1000));
  // The inner sheet closes itself first and then calls the one around it. A second has passed, but
  // "calendar" is missing because the owner has not yet taken `isOpen` back.
  expect(steps).toEqual(['close inner', 'close outer']);
  screen.rerender(sheets(false));
  await waitFor(() => expect(steps).toEqual(['close inner', 'close outer', 'calendar']));
});

test('a modal that nobody has asked for waits on every phone until no other is open', async () => {
  // On iOS neighbouring modals wait for each other anyway; with Android set, the waiting has to
  // come from `Unasked`.
  jest.replaceProperty(os, 'phoneSystem', 'android');
  const modals = (isListOpen: boolean) => (
    <>
      <ModalControl isOpen={isListOpen} onDismiss={() => {}}>
        <Text>List</Text>
      </ModalControl>
      <Unasked>
        <ModalControl isOpen onDismiss={() => {}}>
          <Text>Question</Text>
        </ModalControl>
      </Unasked>
    </>
  );
  render(modals(true));
  expect(screen.getByText('List')).toBeOnTheScreen();
  expect(screen.queryByText('Question')).toBeNull();
  screen.rerender(modals(false));
  expect(await screen.findByText('Question')).toBeOnTheScreen();
});
