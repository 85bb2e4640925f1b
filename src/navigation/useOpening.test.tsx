/*
 * Checks that a reply acts only on the opening of the sheet in which it was asked for. Each case
 * keeps the object from the first render, changes the sheet, then tells a problem and closes
 * through that old object. Either both callbacks run, or the problem lands in the late news.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLateNews } from './tellLate';
import { useOpening } from './useOpening';

const onClose = jest.fn();
const onProblem = jest.fn();

/** What a reply finds that was asked for in the sheet's first opening. */
function openSheet() {
  const { result, rerender, unmount } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => useOpening({ isOpen, onClose, onProblem, subject: 'Your card' }),
    { initialProps: { isOpen: true } },
  );
  const toggle = (isOpen: boolean) => rerender({ isOpen });
  // Read once, before any toggle, so later renders don't replace it.
  return { opening: result.current, toggle, unmount };
}

beforeEach(() => {
  jest.clearAllMocks();
  // The late news outlives a test, so it is emptied here.
  useLateNews.setState({ news: [] });
});

// The flag says whether the first opening still stands. Closing and opening again gives false,
// although the sheet is visible.
test.each<[string, (sheet: ReturnType<typeof openSheet>) => void, boolean]>([
  ['still open', () => {}, true],
  ['drawn anew', ({ toggle }) => toggle(true), true],
  ['closed', ({ toggle }) => toggle(false), false],
  ['open again', ({ toggle }) => [false, true].forEach(toggle), false],
  ['gone with its page', ({ unmount }) => unmount(), false],
])('a reply finds the sheet %s', (_, happen, isThere) => {
  const sheet = openSheet();
  happen(sheet);
  act(() => {
    sheet.opening.tell('Refused');
    sheet.opening.close();
  });
  expect(onProblem).toHaveBeenCalledTimes(isThere ? 1 : 0);
  expect(onClose).toHaveBeenCalledTimes(isThere ? 1 : 0);
  const told = useLateNews.getState().news.map(({ title, body }) => `${title}: ${body}`);
  expect(told).toEqual(isThere ? [] : ['Your card: Refused']);
});
