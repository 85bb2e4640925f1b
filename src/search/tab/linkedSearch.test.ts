/*
 * Sends whole links through appPageOf and linkedSearch in turn, since the second works on the
 * query that the first cuts out.
 */
import { appPageOf } from '#/core/links/siteLinks';
import { linkedSearch } from './linkedSearch';

test.each([
  ['/s/jane+eyre', 'jane eyre', ''],
  ['/s/toys+%26+games', 'toys & games', ''],
  ['/s/books/_/N-8q8', 'books', '8q8'],
  ['/s/jane+eyre?ref=https%3A%2F%2Fnews.example', 'jane eyre', ''],
  ['/s/100%25+cotton', '100% cotton', ''],
])('the link %s looks for "%s"', (link, searchTerm, filterTerm) => {
  // A link that isn't taken for a search gives false here and fails the comparison.
  const page = appPageOf(link);
  expect(page?.kind === 'search' && linkedSearch(page.query)).toEqual({ searchTerm, filterTerm });
});
