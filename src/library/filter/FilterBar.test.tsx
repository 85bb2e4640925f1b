/*
 * Works the filter bar through its buttons and checks what reaches filterCallback, and that an
 * empty list can't open the sheet.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BookListSortNames } from './choices';
import { FilterBar } from './FilterBar';

const bar = { count: 3, isGrid: true, onToggleGrid: () => {}, currentSort: BookListSortNames.TITLE };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// Pressing Audiobook or Finished a second time takes it back, hence 'All' and []. After a reset
// the sort is Recent, not the Title that the bar began with.
test.each([
  ['what is chosen', ['Author', 'Ebook', 'Finished', 'Reading'], ['Author', 'ebook', ['read', 'reading']]],
  ['what was taken back', ['Audiobook', 'Audiobook', 'Finished', 'Finished'], ['Title', 'All', []]],
  ['a fresh start', ['Author', 'Finished', 'reset'], ['Recent', 'All', []]],
])('%s counts once the sheet is gone', async (_, choices, expected) => {
  const filterCallback = jest.fn();
  render(<FilterBar {...bar} filterCallback={filterCallback} />);
  press('sort and filter books');
  for (const choice of choices) press(choice);
  // Choices must stay inside the sheet while it is open.
  expect(filterCallback).not.toHaveBeenCalled();
  press('close');
  // The callback hangs on the modal having hidden, which may come after the press, so the test
  // waits for it.
  await waitFor(() => expect(filterCallback).toHaveBeenLastCalledWith(...expected));
});

test('an empty list has nothing to sort', async () => {
  render(<FilterBar {...bar} count={0} isWishlist />);
  expect(screen.getByText('0 items')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'sort and filter books' })).toBeDisabled();
});
