/*
 * Checks how a reply from the e-reader backend becomes a sorted list and a map of books.
 */
import { normalizePagelynLocker } from './profileCalls';

test('the library lists what changed last first, and leaves out what is no book', () => {
  const record = (name: string, changeDate: string) => ({ bookModel: { name }, changeDate });
  const { list, books } = normalizePagelynLocker({
    books: {
      1: record('Monday', '2026-03-02T08:00:00Z'),
      2: record('Wednesday', '2026-03-04T08:00:00Z'),
      3: { changeDate: '2026-03-05T08:00:00Z' },
      4: record('Tuesday', '2026-03-03T08:00:00Z'),
    },
    syncDate: '',
  } as never);
  // Record 3 changed last and would come first, but it has no `bookModel` and drops out of both
  // results.
  expect(list.map(({ title }) => title)).toEqual(['Wednesday', 'Tuesday', 'Monday']);
  expect(Object.keys(books)).toEqual(['1', '2', '4']);
});
