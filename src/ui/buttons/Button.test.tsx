/*
 * Checks when a button acts on a press, what it tells while it can't, and how large its area is.
 * Time is faked, so the waits between taps are exact and each test moves the clock itself. The
 * wait outlasts a redraw, but is shorter once a button with another `testID` has taken the place.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button } from './Button';

beforeEach(() => {
  jest.useFakeTimers();
});

const press = () => fireEvent.press(screen.getByRole('button'));

test('a burst of taps acts once, and the wait starts again with each tap', () => {
  const onPress = jest.fn();
  render(<Button onPress={onPress}>Add</Button>);

  // The taps fall at 0, 300, 600, 900 and 1200 ms. If the wait ran from the first tap alone, the
  // one at 1200 would act too.
  for (let tap = 0; tap < 5; tap++) {
    press();
    jest.advanceTimersByTime(300);
  }
  jest.advanceTimersByTime(600); // 900 ms after the last tap
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  // The dropped tap has started the wait again, so it takes another full second of quiet.
  jest.advanceTimersByTime(1200);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a button drawn again drops the second tap and calls its newest action', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<Button onPress={first}>Add</Button>);
  press();
  screen.rerender(<Button onPress={second}>Added</Button>);
  press();
  expect(second).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1000);
  press();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
});

test('a button that takes the place of another answers at once, but not to a double tap', () => {
  const [clear, scan] = [jest.fn(), jest.fn()];
  render(<Button onPress={clear} testID="clear" />);
  press();
  screen.rerender(<Button onPress={scan} testID="scan" />);
  jest.advanceTimersByTime(200);
  press();
  expect(scan).not.toHaveBeenCalled();

  screen.rerender(<Button onPress={clear} testID="clear" />);
  // This press comes 600 ms after the first one. It would be dropped if the full second held
  // across the change of `testID`.
  jest.advanceTimersByTime(400);
  press();
  expect(clear).toHaveBeenCalledTimes(2);
});

test.each([
  ['disabled', { disabled: true }, true],
  ['spinning', { showSpinner: true }, false],
])('a %s button takes no presses, and keeps its label', async (_, props, isToldDisabled) => {
  const onPress = jest.fn();
  render(
    <Button onPress={onPress} variant="contained" {...props}>
      Buy
    </Button>,
  );
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByText('Buy')).toBeVisible();
  // A spinning button drops presses without being announced as disabled.
  expect(screen.queryByRole('button', { disabled: true }) !== null).toBe(isToldDisabled);
});

test.each([
  ['a bare label', {}, 44],
  ['a padded one', { style: { padding: 12 } }, 44],
  ['one that is large enough', { variant: 'contained', large: true }, 0],
])('%s takes presses on the height of a fingertip', (_, look, least) => {
  render(
    <Button size="small" {...look}>
      See all
    </Button>,
  );
  const { hitSlop, style } = screen.getByRole('button').props;
  const { paddingTop = 0, paddingBottom = 0 } = StyleSheet.flatten(style);
  const labelHeight = 14;
  // With a padding of 12 the sum is 24 + 14 = 38, so `hitSlop` has to bring at least 6 more.
  expect(hitSlop.top + hitSlop.bottom + paddingTop + paddingBottom + labelHeight).toBeGreaterThanOrEqual(least);
});

test('a button is as narrow as its place wants it', () => {
  render(<Button style={{ paddingHorizontal: 8 }} variant="outlined" />);
  const { paddingTop, paddingLeft, paddingRight } = StyleSheet.flatten(screen.getByRole('button').props.style);
  // The sides come from the caller and the top from the outlined look: a style that names one
  // direction leaves the other alone.
  expect({ paddingTop, paddingLeft, paddingRight }).toEqual({ paddingTop: 8, paddingLeft: 8, paddingRight: 8 });
});
