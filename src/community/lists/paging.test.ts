/*
 * Runs the page functions of the core against the lists' paging rules, two of them written out in
 * the table itself. Each case goes through one life of a list: a first page, a next page that
 * overlaps it by one entry, an empty page, and then the questions of where a load would start. Two
 * further tests cover what counts as a repeat and a next page that arrives too late.
 */
import { firstPage, type Paging, startOfPage, withNextPage } from '#/core/pagedList';
import { pagings } from './paging';

/**
 * Entries are numbered from `from`, so page(3) gives id0 to id2 and page(1, 2) gives id2 again.
 */
const page = (length: number, from = 0) => Array.from({ length }, (_, index) => `id${from + index}`);

// What a list holds after its first page, and after a next one whose first entry was there already
type Case = {
  list: string;
  rule: Paging;
  first: [held: number, skip: number, canLoadMore: boolean];
  /**
   * Here `held` is the size of the arriving page and `ids` the size of the whole list afterwards.
   * `skip` counts repeats too: 10 entries and then 9 with one repeat give 18 ids but a skip of 19.
   */
  next: [held: number, ids: number, skip: number, canLoadMore: boolean];
  firstWhileLoading: number | null;
  nextWithoutList: number | null;
};

const cases: Case[] = [
  {
    list: 'the books of a question',
    rule: pagings.questionBooks,
    first: [3, 3, true],
    next: [1, 3, 4, true],
    firstWhileLoading: 0,
    nextWithoutList: null,
  },
  {
    list: 'found books',
    rule: pagings.search(15),
    first: [15, 15, true],
    next: [14, 29, 29, false],
    firstWhileLoading: null,
    nextWithoutList: 0,
  },
  {
    list: 'a question feed',
    rule: pagings.questionFeed,
    first: [10, 10, true],
    next: [9, 18, 19, false],
    firstWhileLoading: 0,
    nextWithoutList: null,
  },
  {
    list: 'the posts of a member',
    rule: pagings.memberPosts,
    first: [3, 10, false],
    next: [10, 12, 20, true],
    firstWhileLoading: 0,
    nextWithoutList: null,
  },
  {
    list: 'followers',
    rule: pagings.follows,
    first: [20, 20, true],
    next: [5, 24, 25, true],
    firstWhileLoading: null,
    nextWithoutList: null,
  },
  {
    list: 'the cafés of a search',
    rule: { fullPage: 20, firstPageWaits: true },
    first: [20, 20, true],
    next: [20, 39, 40, true],
    firstWhileLoading: null,
    nextWithoutList: null,
  },
  {
    list: 'the cafés to choose from',
    rule: { fullPage: 1, secondPageAt: 0, keepsRepeats: true, beginsWithNextPage: true },
    first: [20, 0, true],
    next: [20, 40, 20, true],
    firstWhileLoading: 0,
    nextWithoutList: 0,
  },
];

test.each(cases)('$list', ({ rule, first, next, firstWhileLoading, nextWithoutList }) => {
  const begun = firstPage(page(first[0]), rule);
  expect([begun.skip, begun.canLoadMore]).toEqual(first.slice(1));

  // Starting one before the end makes the first entry a repeat. It is dropped unless the rule
  // keeps repeats: 15 and 14 found books stay 29.
  const continued = withNextPage(begun, page(next[0], first[0] - 1), rule);
  expect([continued.ids.length, continued.skip, continued.canLoadMore]).toEqual(next.slice(1));
  // An empty page ends the list under every rule here, and leaves ids and skip as they were.
  expect(withNextPage(continued, [], rule)).toEqual({ ...continued, canLoadMore: false });

  // Null means that nothing is to be loaded now; a number is where the page starts.
  expect(startOfPage('first', begun, true, rule)).toBe(firstWhileLoading);
  expect(startOfPage('next', undefined, false, rule)).toBe(nextWithoutList);
  expect(startOfPage('next', begun, true, rule)).toBeNull();
  expect(startOfPage('next', begun, false, rule)).toBe(begun.canLoadMore ? begun.skip : null);
});

test('an entry is a repeat only when its whole record is the same', () => {
  // The same type and referenceId don't make a repeat: `later` differs in its date alone and is
  // kept.
  const post = { type: 'answers', referenceId: '7', creationDate: '2027-01-01' };
  const later = { ...post, creationDate: '2027-01-02' };
  expect(withNextPage(firstPage([post], pagings.memberPosts), [post, later], pagings.memberPosts).ids).toEqual([
    post,
    later,
  ]);
});

test('a list that was loaded anew leaves out the late next page of the former one', () => {
  const anew = firstPage(page(10), pagings.questionFeed);
  // The last argument is the start that the page was asked for. The new list goes on at 10, so a
  // page asked for at 20 is refused and the very same object comes back.
  expect(withNextPage(anew, page(10, 20), pagings.questionFeed, 20)).toBe(anew);
  expect(withNextPage(anew, page(10, 10), pagings.questionFeed, 10).ids).toHaveLength(20);
});
