/*
 * Drives the hook with content that changes from render to render, under fake timers and a focus
 * that the tests switch by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useInTime } from './useInTime';

/**
 * The mocked `useIsFocused` reads this on each render, so a change counts only from the next
 * `rerender`. Jest lets a mock factory use an outer variable if its name starts with `mock`.
 */
let mockIsInSight = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsInSight }));

type Content = string | null | undefined;

beforeEach(() => {
  mockIsInSight = true;
  jest.useFakeTimers();
});
afterEach(() => void jest.useRealTimers());

const open = (initialProps: Content) => renderHook((content: Content) => useInTime(content), { initialProps });

test('content that comes in time shows, and stays until the customer looks away', () => {
  const { result, rerender } = open(undefined);
  expect(result.current).toBeUndefined();
  rerender('Hound');
  expect(result.current).toBe('Hound');
  rerender('Dracula');
  expect(result.current).toBe('Hound');
  mockIsInSight = false;
  rerender('Dracula');
  expect(result.current).toBe('Dracula');
});

test.each([
  ['comes too late', undefined],
  ['can’t be had at first', null],
])('a page does without content that %s, until the customer returns', (_, atFirst) => {
  const { result, rerender } = open(atFirst);
  // Exactly the default patience: content still undefined is given up as null here, while content
  // that began as null has no clock running.
  act(() => void jest.advanceTimersByTime(1000));
  expect(result.current).toBeNull();
  rerender(undefined);
  rerender('Hound');
  expect(result.current).toBeNull();
  mockIsInSight = false;
  rerender('Hound');
  mockIsInSight = true;
  rerender('Hound');
  expect(result.current).toBe('Hound');
});
