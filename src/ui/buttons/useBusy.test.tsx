/*
 * Checks that an operation runs once at a time, and that the button is free again after success,
 * failure or a new opening. The operations end on command, which lets a test look at the state in
 * between.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useBusy } from './useBusy';

/** An operation that ends when the test says so. */
function slowOperation() {
  let end = () => {};
  const run = jest.fn(
    () =>
      new Promise<string>((resolve) => {
        end = () => resolve('done');
      }),
  );
  // Waits inside `act`, so that the state set after the promise has ended is drawn before the test
  // goes on.
  return { run, end: () => act(async () => end()) };
}

test('of two buttons that share an operation only the pressed one is busy, and neither starts it again', async () => {
  const { result } = renderHook(() => useBusy<'now' | 'later'>());
  const operation = slowOperation();
  act(() => {
    result.current.run(operation.run, 'now');
    // Comes before anything is drawn again, so the state still looks idle; the hook's ref is what
    // stops it.
    result.current.run(operation.run, 'later');
  });
  expect(result.current).toMatchObject({ isBusy: true, busyWith: 'now' });
  expect(operation.run).toHaveBeenCalledTimes(1);

  await operation.end();
  expect(result.current).toMatchObject({ isBusy: false, busyWith: undefined });
});

test('once its sheet has opened again, the button is free, and the end of the last press leaves it alone', async () => {
  const { result, rerender } = renderHook((opening: number) => useBusy(opening), { initialProps: 1 });
  const [first, second] = [slowOperation(), slowOperation()];
  act(() => void result.current.run(first.run));
  rerender(2);
  expect(result.current.isBusy).toBe(false);
  act(() => void result.current.run(second.run));
  // This end belongs to the former opening and must not clear the second run.
  await first.end();
  expect(result.current.isBusy).toBe(true);
  await second.end();
  expect(result.current.isBusy).toBe(false);
});

test.each([
  ['at once', () => Promise.reject(new Error('no stock'))],
  [
    'before it waits for anything',
    () => {
      throw new Error('no stock');
    },
  ],
])('an operation that fails %s sets the button free, and its error reaches the caller', async (_, fail) => {
  const { result } = renderHook(() => useBusy());
  await act(() => expect(result.current.run(fail)).rejects.toThrow('no stock'));
  expect(result.current.isBusy).toBe(false);
  // A further run has to start, which shows that the failed one left no lock behind.
  await act(async () => expect(await result.current.run(async () => 'again')).toBe('again'));
});
