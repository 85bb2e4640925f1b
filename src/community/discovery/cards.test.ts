/*
 * Checks the rules by which the feed is arranged: where tips go, in which order cards are read,
 * and how a book is taken out and brought back. The first two are tried on plain arrays made from
 * emptyCards, the last on the shared feed holder.
 */
import type { BookModel } from '#/catalog/bookModel';
import { emptyCards, inReadingOrder, withUserTips } from './cards';
import { useDiscoveryFeed } from './discoveryFeed';
import type { TipType } from './tipTable';

const book = (ean: string) => ({ ean }) as BookModel;
/** The feed with books in its first cards. */
const filled = (count: number) =>
  emptyCards.map((card, index) => (index < count ? { ...card, content: [book('a')] } : card));
const tips: TipType[] = ['REVIEW_APP', 'FIND_FRIENDS'];

// Each row gives the number of filled cards, the new tips and the places where tips are expected.
// With 9 cards and 2 tips, the first tip lands at place 3 and pushes the rest back, so the second
// lands at 7. With 2 cards one tip would be allowed, but there is no third card to put it after,
// and the earlier tip is gone all the same. With 1 card, 1 / 2 rounds down to none and the earlier
// tip stays.
test.each<[string, number, TipType[], [number, TipType][]]>([
  [
    'two tips after the third and the sixth card',
    9,
    tips,
    [
      [3, 'REVIEW_APP'],
      [7, 'FIND_FRIENDS'],
    ],
  ],
  ['as many as there is room for', 3, tips, [[3, 'REVIEW_APP']]],
  ['none before the third card that shows something', 2, tips, []],
  ['earlier tips, where there is no room at all', 1, tips, [[0, 'CHOOSE_STORE']]],
  ['earlier tips, where there are no new ones', 9, [], [[0, 'CHOOSE_STORE']]],
])('the feed gives %s', (_, count, given, expected) => {
  const earlier = { ...emptyCards[0], id: 'CHOOSE_STORE', type: 'USER_TIP', content: 'CHOOSE_STORE' } as const;
  const cards = withUserTips(
    [{ ...earlier, title: '', pinned: false, timestamp: null, isLoading: false }, ...filled(count)],
    given,
  );
  // The double brackets keep each pair whole, since flatMap flattens one level.
  expect(cards.flatMap(({ id, type }, place) => (type === 'USER_TIP' ? [[place, id]] : []))).toEqual(expected);
});

test('what was viewed goes to the end, the latest last, and what is pinned stays on top', () => {
  // Card 0 is pinned and stays first despite the latest time. Cards without a time keep their
  // order, then come 5 (time 10) and 2 (time 20).
  const viewed: Record<number, number> = { 0: 30, 2: 20, 5: 10 };
  const cards = emptyCards.map((card, index) => ({ ...card, timestamp: viewed[index] ?? null }));
  expect(inReadingOrder(cards).map((card) => cards.indexOf(card as (typeof cards)[number]))).toEqual([
    0, 1, 3, 4, 6, 7, 8, 5, 2,
  ]);
});

test('a book that doesn’t interest the customer leaves its card and comes back once', () => {
  const { updateCard, filterBook, restoreBooks } = useDiscoveryFeed.getState();
  const eans = () => {
    const content = useDiscoveryFeed.getState().cards[0]?.content;
    return (content as BookModel[]).map(({ ean }) => ean);
  };
  updateCard({ id: 'FEATURED_RECOMMENDATIONS', content: [book('a'), book('b')] });
  filterBook('FEATURED_RECOMMENDATIONS', 'a');
  expect(eans()).toEqual(['b']);
  // Book b is still there and is skipped; a is added once, at the end and not in its old place.
  restoreBooks('FEATURED_RECOMMENDATIONS', [book('b'), book('a'), book('a')]);
  expect(eans()).toEqual(['b', 'a']);
});
