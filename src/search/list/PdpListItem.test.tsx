/*
 * Checks the whole text heard at a row's button, in its exact order.
 */
import { render, screen } from '@testing-library/react-native';
import { heardAt } from '#/ui/testing/heardAt';
import { PdpListItem } from './PdpListItem';

test('a row says all that it shows, once', () => {
  // The rating is rounded to one decimal: 41.667 becomes 42, heard as 4.2.
  const emma = {
    ean: '9780000110305',
    name: 'Emma',
    contributor: 'Jane Austen',
    format: 'Paperback',
    listPrice: 9.59,
    originalPrice: 12,
    rating: 4.1667,
  };
  // Index 1 is heard as "2 of 5".
  render(<PdpListItem index={1} result={emma} totalItems={5} />);
  expect(heardAt(screen.getByTestId(/bookImageButton/)).replaceAll('\u200e', '')).toBe(
    '2 of 5, Emma, Jane Austen, 4.2 out of 5-star rating, 9.59 dollars, current price, 12.00 dollars, old price, Paperback',
  );
});
