import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions, StyleSheet, View } from 'react-native';
import { logDanger } from '#/core/log/console';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { IsInFront } from './bars';
import { ToastProvider, useToast } from './ToastHost';
import {
  getToastOffset,
  showAddedToCartToast,
  showSavedToWishlistToast,
  showSimpleToastMessage,
  showToast,
} from './toasts';

jest.mock('#/core/log/console');

type Show = (toast: ReturnType<typeof useToast>) => void;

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
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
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

test.each([true, false])('a fixed message is announced when a screen reader runs (%s)', async (isRunning) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isRunning);
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset();
  renderTriggers({ add: (toast) => showAddedToCartToast(toast) });
  press('add');
  await act(async () => {});
  expect(say.mock.calls.map(([text]) => text)).toEqual(isRunning ? ['Added to cart'] : []);
});

test('without a host there is a line for the developer and no toast', () => {
  expect(showToast({ toast: undefined, primary: 'Lost' })).toBeUndefined();
  expect(logDanger).toHaveBeenCalledWith('No toast provided. Unable to display toast');
});

test('an offset raises a toast above its usual place', () => {
  expect([getToastOffset(), getToastOffset(40)]).toEqual([84, 124]);
});

test('a toast stands above the buttons at the lower edge of the screen in front', async () => {
  const heights: Record<string, number> = { front: 140, behind: 300 };
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(function (this: View, tell) {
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
  let view = screen.getByText(text).parent;
  while (view && !StyleSheet.flatten(view.props.style)?.marginBottom) view = view.parent;
  return StyleSheet.flatten(view?.props.style)?.marginBottom;
}
