/*
 * Raises the count of long absences by hand and watches what loads again, first through
 * `useUpToDate` with a bare mock, then through `useLoaded` with prepared answers.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useLongAbsences } from '#/core/longAbsences';
import { IsInFront } from './isInFront';
import { useLoaded } from './useLoaded';
import { useUpToDate } from './useUpToDate';

let isInFront = true;
const Page = ({ children }: PropsWithChildren) => <IsInFront value={isInFront}>{children}</IsInFront>;

/**
 * A changed count is all that `useReturns` looks at. The async `act` also lets the loads it starts
 * settle.
 */
const comeBack = () => act(async () => useLongAbsences.setState((count) => count + 1));

beforeEach(() => {
  isInFront = true;
});

test('after a long absence a page loads anew when it is in front, once, and for another subject as if it opened', async () => {
  const load = jest.fn();
  const { rerender } = renderHook(({ key }: { key: string }) => useUpToDate(load, key), {
    initialProps: { key: 'doyle' },
    wrapper: Page,
  });
  isInFront = false;
  rerender({ key: 'doyle' });
  await comeBack();
  await comeBack();
  expect(load.mock.calls).toEqual([[false]]);

  isInFront = true;
  rerender({ key: 'doyle' });
  rerender({ key: 'stoker' });
  // False for the opening, one true for both absences together, since only the latest count is
  // taken over in front, and false again for the new key.
  expect(load.mock.calls).toEqual([[false], [true], [false]]);
});

test('what stands on a page stays while it loads anew, and when that fails', async () => {
  const answers = ['Hound', null, 'Valley'];
  const { result } = renderHook(() => useLoaded('doyle', async () => answers.shift() ?? null), { wrapper: Page });
  await act(async () => {});
  // This load gets the null from `answers`, and 'Hound' outlasts it. The next return gets
  // 'Valley'.
  await comeBack();
  expect(result.current.data).toBe('Hound');
  await comeBack();
  expect(result.current.data).toBe('Valley');
});
