/*
 * Asks the same two callers who awaits them as the page is in front, covered, in front again and
 * closed.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IsInFront } from './isInFront';
import { useWhileOpen } from './useWhileOpen';

test('a page waits for its calls while it is in front, less below another page, and no more once it is closed', () => {
  let isInFront = true;
  const wrapper = ({ children }: PropsWithChildren) => <IsInFront value={isInFront}>{children}</IsInFront>;
  const { result, rerender, unmount } = renderHook(useWhileOpen, { wrapper });
  // Both are made once, before anything changes, so later answers show that they follow the page's
  // state at the time of asking.
  const awaitedBy = [result.current('customer'), result.current('nobody')];
  const waiters = () => awaitedBy.map((ask) => ask());

  expect(waiters()).toEqual(['customer', 'nobody']);
  isInFront = false;
  rerender({});
  expect(waiters()).toEqual(['home', 'nobody']);
  isInFront = true;
  rerender({});
  expect(waiters()).toEqual(['customer', 'nobody']);
  unmount();
  expect(waiters()).toEqual(['gone', 'gone']);
});
