/*
 * Follows a window on Android through being covered, pressed and uncovered, on a fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalWindow } from './ModalWindow';

// The window's kind is chosen when its module loads, so the system is mocked for the whole file.
jest.mock('./os', () => ({ phoneSystem: 'android' }));

const sheet = (isCovered: boolean) => (
  <ModalWindow isCovered={isCovered} visible>
    <Text>Sheet</Text>
  </ModalWindow>
);
const isThere = () => screen.queryByText('Sheet') !== null;

test('on Android a window that stays over the next page goes with the first press, and is back with its own page', () => {
  jest.useFakeTimers();
  render(sheet(false));
  screen.rerender(sheet(true));
  const window = () => screen.getByTestId('coveredWindow');
  // The pages are still moving.
  fireEvent(window(), 'touchStart');
  expect(isThere()).toBe(true);

  // Two seconds are past the one second in which presses are ignored after covering.
  act(() => jest.advanceTimersByTime(2000));
  fireEvent(window(), 'touchStart');
  expect(isThere()).toBe(false);
  screen.rerender(sheet(false));
  expect(isThere()).toBe(true);
});
