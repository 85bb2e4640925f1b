/*
 * Ends each load by hand, so that answers can come late, fail or overlap with a change of key. The
 * loads are numbered as they began: 0 for the first key, 1 for the second, 2 and 3 for the
 * retries, 4 for `renew`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLoaded } from './useLoaded';

/** Ends the loads, in the order in which they began; `null` fails. */
const finish: ((data: string | null) => void)[] = [];
const load = () =>
  new Promise<string>((resolve, reject) => finish.push((data) => (data ? resolve(data) : reject(new Error('away')))));

test('a screen shows what it has asked for last, can ask again after a failure, and keeps nothing that has been changed since', async () => {
  const { result, rerender } = renderHook(({ key }: { key: string }) => useLoaded(key, load), {
    initialProps: { key: 'doyle' },
  });
  rerender({ key: 'stoker' });
  // This answer belongs to the key just left: the effect's cleanup has cleared its `isWanted`, so
  // it is dropped.
  await act(async () => finish[0]?.('Hound'));
  expect(result.current.data).toBeUndefined();
  await act(async () => finish[1]?.(null));
  expect(result.current.data).toBeNull();

  act(() => result.current.retry());
  expect(result.current.data).toBeUndefined();
  await act(async () => finish[2]?.('Dracula'));
  expect(result.current.data).toBe('Dracula');

  act(() => result.current.retry());
  await act(async () => finish[3]?.(null));
  expect(result.current.data).toBe('Dracula');
  act(() => result.current.renew());
  expect(result.current.data).toBe('Dracula');
  // Unlike the failed retry before it, this failure takes 'Dracula' away, because `renew` marked
  // the data as outdated.
  await act(async () => finish[4]?.(null));
  expect(result.current.data).toBeNull();
});
