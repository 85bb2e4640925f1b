/*
 * Renders a real provider with buttons that call the show functions, then moves a fake clock and
 * checks what is on the screen and what the screen reader was asked to say. The screen reader's
 * state and speech are spies shared by all tests, and each test starts with the reader off and no
 * speech recorded. Tests with a reader switch it on before they render, and let promises settle
 * before they look at the speech.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  AccessibilityInfo,
  AppState,
  Dimensions,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewProps,
} from 'react-native';
import { logDanger } from '#/core/log/console';
import { announce } from '#/platform/screenReader';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { IsInFront } from '#/ui/screens/isInFront';
import { Text } from '#/ui/text/Text';
import { ToastProvider, useToast } from './ToastHost';
import {
  getToastOffset,
  showAddedToCartToast,
  showErrorToast,
  showSavedToWishlistToast,
  showSimpleToastMessage,
  showToast,
  ToastMessage,
} from './toasts';
import { usePageToast } from './usePageToast';

jest.mock('#/core/log/console');

type Show = (toast: ReturnType<typeof useToast>) => void;

/**
 * The handle comes from a hook, so it takes a component below the provider to fetch it and pass it
 * on.
 */
function Trigger({ label, show }: { label: string; show: Show }) {
  const toast = useToast();
  return <Button onPress={() => show(toast)}>{label}</Button>;
}

function renderTriggers(triggers: Record<string, Show>) {
  render(
    <ToastProvider>
      {Object.entries(triggers).map(([label, show]) => (
        <Trigger key={label} label={label} show={show} />
      ))}
    </ToastProvider>,
  );
}

const press = (label: string) => fireEvent.press(screen.getByText(label));
/**
 * Timers that run out here set state; `act` has React apply that before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const isScreenReaderRunning = jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled');
const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const spoken = () => say.mock.calls.map(([text]) => text);

// The fake clock has to be in place before a toast mounts, or its `setTimeout` would run in real
// time.
beforeEach(() => {
  jest.useFakeTimers();
  isScreenReaderRunning.mockResolvedValue(false);
  say.mockClear();
});

test('a toast stays two seconds, and each one has its own', () => {
  renderTriggers({
    one: (toast) => showSimpleToastMessage('First', toast),
    two: (toast) => showSimpleToastMessage('Second', toast),
  });

  press('one');
  wait(1500);
  press('two');
  expect(screen.queryByText('First')).toBeNull();

  // 1900 is just short of the second toast's 2000, though the first was pressed 3400 ago. A clock
  // left over from the first would have run out after 500. At 2400 the 160 of sliding out are over
  // too.
  wait(1900);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  wait(500);
  expect(screen.queryByText('Second')).toBeNull();
});

test('the toast of a saved book names its list and lets the customer change it', () => {
  const change = jest.fn();
  renderTriggers({ save: (toast) => showSavedToWishlistToast('Summer', change, toast) });
  press('save');
  expect(screen.getByText('Saved to Summer')).toBeOnTheScreen();
  press('CHANGE');
  expect(change).toHaveBeenCalledTimes(1);
});

// At 60 ms a character, the fixed message of 86 characters would take 5160 but keeps to 2000. Nine
// characters make 540, raised to the minimum of 2000; 49 make 2940; 287 make 17220, capped at
// 8000.
test.each([
  ['a fixed message', ToastMessage.PreviousPassword, 2000],
  ['a few words', 'Sold out.', 2000],
  ['a sentence or two', 'This card has expired. Please choose another one.', 3000],
  ['a long story', 'The bank has refused this card. '.repeat(9).trim(), 8000],
])('%s can be read before it goes', (_, message, duration) => {
  renderTriggers({ tell: (toast) => showErrorToast(message, toast) });
  press('tell');
  // The second check comes 200 after the nominal end, which leaves room for the 160 of sliding
  // out.
  wait(duration - 100);
  expect(screen.getByText(message)).toBeOnTheScreen();
  wait(300);
  expect(screen.queryByText(message)).toBeNull();
});

test.each<[string, Show, string[]]>([
  ['what has worked', (toast) => showAddedToCartToast(toast), ['Added to cart']],
  ['what has failed', (toast) => showErrorToast('Sold out.', toast), ['Sold out.']],
  ['the bold part', (toast) => showSavedToWishlistToast('Summer', () => {}, toast), ['Saved to Summer']],
  [
    'a text of several looks',
    (toast) => showSimpleToastMessage(<Text>Unable to save {<Text>Emma</Text>}.</Text>, toast),
    ['Unable to save Emma.'],
  ],
])('a running screen reader says %s, once', async (_, show, texts) => {
  isScreenReaderRunning.mockResolvedValue(true);
  renderTriggers({ tell: show });
  press('tell');
  // An empty asynchronous `act` lets pending promises settle, such as the mocked answer that a
  // reader is running.
  await act(async () => {});
  // Comparing the whole list also catches a text that is said twice.
  expect(spoken()).toEqual(texts);
});

test('what a toast tells a customer who is away can be read and heard when they are back', async () => {
  isScreenReaderRunning.mockResolvedValue(true);
  AppState.currentState = 'background';
  renderTriggers({ tell: (toast) => showErrorToast('Sold out.', toast) });
  press('tell');
  await act(async () => {});
  // Five times the toast's 2000: its clock must not start while the app is in the background.
  wait(10_000);
  expect(spoken()).toEqual([]);

  // Assigning the state tells no listener, so the test calls the registered handlers itself. It
  // also leaves the app active for the tests that follow.
  AppState.currentState = 'active';
  await act(async () => {
    for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('active');
  });
  expect(spoken()).toEqual(['Sold out.']);
  // The full two seconds count from the return, not from the press.
  wait(1900);
  expect(screen.getByText('Sold out.')).toBeOnTheScreen();
  wait(500);
  expect(screen.queryByText('Sold out.')).toBeNull();
});

test('a screen reader says once what a toast and a field tell at the same time', async () => {
  isScreenReaderRunning.mockResolvedValue(true);
  renderTriggers({ tell: (toast) => showErrorToast('Say more.', toast) });
  press('tell');
  await act(async () => announce('Say more.'));
  expect(spoken()).toEqual(['Say more.']);

  // Only repeats close together are dropped; five seconds later the same words are said again.
  wait(5000);
  press('tell');
  await act(async () => {});
  expect(spoken()).toEqual(['Say more.', 'Say more.']);
});

test('without a screen reader nothing is said', async () => {
  renderTriggers({ add: (toast) => showAddedToCartToast(toast) });
  press('add');
  await act(async () => {});
  expect(spoken()).toEqual([]);
});

test('with a screen reader there is time to find the button of a toast', async () => {
  isScreenReaderRunning.mockResolvedValue(true);
  renderTriggers({ save: (toast) => showSavedToWishlistToast('Summer', () => {}, toast) });
  press('save');
  await act(async () => {});
  // Well past the usual 2000 but below the 20,000 that a toast gets when it has a button and a
  // reader is running.
  wait(15_000);
  expect(screen.getByText('CHANGE')).toBeOnTheScreen();
});

function SaveButton() {
  const toast = usePageToast();
  return <Button onPress={() => showSavedToWishlistToast('Summer', () => {}, toast)}>save</Button>;
}

test('a toast whose button needs its page goes with it, and comes without the button when the page is gone', () => {
  // Both renders give the same tree, so React keeps the provider and its toast, and only the value
  // of `IsInFront` changes.
  const page = (isInFront: boolean) => (
    <ToastProvider>
      <IsInFront value={isInFront}>
        <SaveButton />
      </IsInFront>
    </ToastProvider>
  );
  render(page(true));
  press('save');
  expect(screen.getByText('CHANGE')).toBeOnTheScreen();

  // Leaving the front runs the effect's cleanup in `usePageToast`, which hides the toast at once,
  // without a slide.
  screen.rerender(page(false));
  expect(screen.queryByText('Saved to Summer')).toBeNull();

  wait(1000);
  // The hook now clears the label, and without one the card draws no button.
  press('save');
  expect(screen.getByText('Saved to Summer')).toBeOnTheScreen();
  expect(screen.queryByText('CHANGE')).toBeNull();
});

test('without a host there is a line for the developer and no toast', () => {
  expect(showToast({ toast: undefined, primary: 'Lost' })).toBeUndefined();
  expect(logDanger).toHaveBeenCalledWith('No toast provided. Unable to display toast');
});

test('an offset raises a toast above its usual place', () => {
  // 68 + 16 = 84 for a device without a notch; the offset of 40 is added on top.
  expect([getToastOffset(), getToastOffset(40)]).toEqual([84, 124]);
});

test('a toast stands above the buttons at the lower edge of the screen in front', async () => {
  // The front bar needs 140 plus the gap of 8, which beats the usual offset of 84. Were the bar
  // behind counted, the result would be 308.
  const heights: Record<string, number> = { front: 140, behind: 300 };
  const measure = jest.spyOn<ViewInstance, 'measureInWindow'>(View.prototype, 'measureInWindow');
  // A plain function, because `this` is the measured view and tells which bar it is. Views not
  // listed measure 0 and are ignored.
  measure.mockImplementation(function (this: { props: ViewProps }, tell) {
    const height = heights[this.props.testID ?? ''] ?? 0;
    tell(0, Dimensions.get('window').height - height, 390, height);
  });
  render(
    <ToastProvider>
      <IsInFront value={false}>
        <BottomBar testID="behind" />
      </IsInFront>
      <BottomBar testID="front" />
      <Trigger label="save" show={(toast) => showSimpleToastMessage('Saved', toast)} />
    </ToastProvider>,
  );
  press('save');
  expect(marginBelow('Saved')).toBe(148);
});

/** How far a toast stands from the lower edge. */
function marginBelow(text: string) {
  // Climbs from the text to the nearest ancestor with a bottom margin other than 0, which
  // `SlidingToast` sets from its offset. Gives undefined if there is none.
  let view = screen.getByText(text).parent;
  while (view && !StyleSheet.flatten(view.props.style)?.marginBottom) view = view.parent;
  return StyleSheet.flatten(view?.props.style)?.marginBottom;
}
