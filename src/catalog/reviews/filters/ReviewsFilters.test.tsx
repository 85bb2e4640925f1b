/*
 * Drives the filter bar and its sheet through their accessibility labels and watches which
 * selections reach `filtersStack`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReviewsFilters } from './ReviewsFilters';

/**
 * The full shape of an empty selection. Spreading it into an expectation also checks that the
 * other groups stayed empty.
 */
const nothing = { ratings: [], readerTypes: [], spoilers: [] };
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

function show(readerType: string[]) {
  const apply = jest.fn();
  render(<ReviewsFilters filtersStack={apply} readerType={readerType} />);
  return apply;
}

test('what is chosen counts when the sheet closes, and can be taken back in the bar', () => {
  const apply = show(['Student']);
  press('Rating');
  press('5 stars, unselect');
  press('4 stars, unselect');
  // A second press takes the choice back, which leaves "4 stars" alone.
  press('5 stars, selected');
  expect(apply).not.toHaveBeenCalled();
  press('close');
  expect(apply).toHaveBeenLastCalledWith({ ...nothing, ratings: ['4 stars'] });
  expect(screen.queryByLabelText('Rating')).toBeNull();
  // The badge on the filter button, which counts groups in use.
  expect(screen.getByText('1')).toBeOnTheScreen();

  press('Rating: 4 stars, remove');
  expect(apply).toHaveBeenLastCalledWith(nothing);
  expect(screen.getByLabelText('Rating')).toBeOnTheScreen();
});

test('all groups can be chosen from and emptied in one sheet', () => {
  // The kind is given twice on purpose: `getByLabelText` fails on two matches, so pressing
  // "Student" also proves that duplicates are merged.
  const apply = show(['Student', 'Student']);
  press('filter by');
  press('Student, unselect');
  press('No, unselect');
  // Drops both choices but leaves the sheet open, so the rating pressed next is all that counts.
  press('reset');
  press('2 stars, unselect');
  press('close');
  expect(apply).toHaveBeenLastCalledWith({ ...nothing, ratings: ['2 stars'] });
});

test('without known kinds of readers the bar offers no such choice', () => {
  show([]);
  expect(screen.queryByLabelText('Reader Type')).toBeNull();
});
