/*
 * Checks the cards as a customer meets them, along with the plain functions that split rows, judge
 * content and read colours. Navigation, picture sizes, author details and reviews are replaced, so
 * a test presses something and then looks at the recorded calls. Time is faked as well and moves
 * when a test advances it. Picture sizes live in a store shared by the tests here, which is why
 * the tests about waiting use different EANs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { BookCarouselType } from '#/catalog/bookModel';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { navigate } from '#/navigation/service';
import { engagement } from '#/platform/engagement';
import { pictureSize } from '#/platform/pictureSize';
import { cardColor } from './backgroundColor';
import { HomeCardEleven } from './HomeCardEleven';
import { HomeCardFifteen } from './HomeCardFifteen';
import { HomeCardFive } from './HomeCardFive';
import { HomeCardThree } from './HomeCardThree';
import { HomeCardTwo } from './HomeCardTwo';
import { hasContent } from './hasContent';
import type { CardRecord } from './records';
import { splitIntoRows } from './splitIntoRows';

jest.mock('#/navigation/service');
jest.mock('#/navigation/navigateToUrl');
jest.mock('#/platform/pictureSize');
// The two contributors differ in the case of their role. The test of deals expects the role after
// the first name and the second name by itself.
jest.mock('#/product/api/authorDetails', () => ({
  fetchAuthorDetails: async () => ({
    contributors: [
      { name: 'Ann Lee', role: 'Editor', url: '/b/ann' },
      { name: 'Bo Fox', role: 'editor' },
    ],
  }),
}));
jest.mock('#/catalog/reviews/client', () => ({ getReviews: async () => ({ ok: false }) }));
// A slow picture is given up after a wait, which passes here without real time going by.
jest.useFakeTimers();

const covers = (...eans: string[]) => eans.map((ean) => ({ ean }));
/**
 * An empty async `act` lets promises that are already resolved deliver their state updates.
 */
const settle = () => act(async () => {});

// Forgets the recorded calls but keeps the implementations, so an answer set for `pictureSize` in
// one test still holds in the next ones.
beforeEach(() => jest.clearAllMocks());

// The columns are the count, whether one is featured, the featured items and the two rows. With 7
// products, 0 is taken off and 1 to 6 remain. Even positions give 1, 3 and 5 to the first row, and
// 6 joins them because it is the last; 2 and 4 are left for the second.
test.each([
  [1, true, [0], [], []],
  [7, true, [0], [1, 3, 5, 6], [2, 4]],
  [2, false, [], [0, 1], []],
  [5, false, [], [0, 2, 4], [1, 3]],
])('%i products (one stands out: %s) stand in two rows', (count, showFeatured, featured, ...rows) => {
  const items = Array.from({ length: count }, (_, index) => index);
  expect(splitIntoRows(items, showFeatured)).toEqual({ featured, rows });
});

// The empty cards cover different ways of being empty: no `items` at all, an empty EAN, a
// collection whose one EAN is blank, and a list whose page has no products. `TypeThirteen` counts
// as filled without any items, since it finds its content itself.
test.each<[CardRecord, boolean]>([
  [{ type: 'TypeTwo', name: 'For tonight', showFeatured: true }, false],
  [{ type: 'TypeThree', title: 'Our pick', ean: '', contributor: '', description: 'Read it.' }, false],
  [
    { type: 'TypeEleven', title: 'Explore', contents: [{ name: 'Sea', url: '', items: covers('') }], imageUrls: [] },
    false,
  ],
  [{ type: 'TypeFifteen', name: 'Bestsellers', contents: [{ items: [] }] }, false],
  [{ type: 'TypeNine', name: 'Staff Picks', items: covers('1') }, true],
  [{ type: 'TypeThirteen' }, true],
])('%j has something to show: %s', (card, expected) => {
  expect(hasContent(card)).toBe(expected);
});

test('a row of covers appears from left to right, so that none moves', async () => {
  // Keeps the resolver of each requested picture under the digit before "_s" in its address, so
  // the test can answer the requests in an order of its choice.
  const answers = new Map<string, (size: { width: number; height: number }) => void>();
  jest
    .mocked(pictureSize)
    .mockImplementation((address) => new Promise((resolve) => answers.set(/(\d)_s/.exec(address)?.[1] ?? '', resolve)));
  const content = { type: 'TypeTwo', name: 'A &amp; B', items: covers('1', '2', '3'), showFeatured: false } as const;
  render(<HomeCardTwo content={content} pageTitle="Books" sourcePage="Browse" />);
  screen.getByText('A & B');

  // The answer for 3 comes first and must show nothing, as cover 1 before it is still unmeasured.
  // Once 1 is known, two covers appear while 2 is still waiting, which fits 1 and 3 sharing a row.
  await act(async () => answers.get('3')?.({ width: 1, height: 1 }));
  expect(screen.queryAllByLabelText('Book')).toHaveLength(0);
  await act(async () => answers.get('1')?.({ width: 2, height: 3 }));
  const [first, ...others] = screen.getAllByLabelText('Book');
  expect(others).toHaveLength(1);
  // `getAllByLabelText` throws when it finds nothing, so the first element exists; the cast tells
  // the compiler so.
  fireEvent.press(first as NonNullable<typeof first>);
  expect(navigate).toHaveBeenCalledWith(
    'Pdp_Main',
    expect.objectContaining({
      ean: '1',
      page_title: 'Books',
      source_book_carousel: BookCarouselType.BrowseTwoRowCarousel,
    }),
  );
});

test('a cover that keeps everybody waiting gets a place, and those after it show', async () => {
  // The promise for 4 never settles, while 5 and 6 are measured at once. They stay hidden behind 4
  // until the faked wait runs out and it gets the usual size.
  jest
    .mocked(pictureSize)
    .mockImplementation(async (address) => (address.includes('4_s') ? new Promise(() => {}) : { width: 1, height: 1 }));
  render(<HomeCardTwo content={{ type: 'TypeTwo', name: '', items: covers('4', '5', '6'), showFeatured: true }} />);
  await settle();
  expect(screen.queryAllByLabelText('Book')).toHaveLength(0);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getAllByLabelText('Book')).toHaveLength(3);
});

test('a praised product leads to its page, its author to a search', async () => {
  const product = { title: 'Our pick', subtitle: 'Emma', contributor: 'Ann B Lee', description: 'Read it.', ean: '1' };
  render(<HomeCardThree content={{ type: 'TypeThree', ...product }} />);
  fireEvent.press(screen.getByText('Ann B Lee'));
  expect(navigateToUrl).toHaveBeenCalledWith('/s/Ann+B+Lee');
  // The author's name lies within the card that opens the product, so its press must not reach the
  // card as well.
  expect(navigate).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Read it.'));
  expect(navigate).toHaveBeenCalledWith('Pdp_Main', { ean: '1' });
  // Lets updates still under way finish inside `act`, before the test ends.
  await settle();
});

test('what the shop hasn’t given is neither shown nor opened', () => {
  // These are the values of `notGiven`. The rank is still drawn and gives the test something to
  // press, but without an EAN the press leads nowhere.
  const product = { title: 'yyyy', contributor: '888', ean: '45553333' };
  render(<HomeCardFifteen content={{ type: 'TypeFifteen', name: 'Top', contents: [{ items: [product] }] }} />);
  expect(screen.queryByText(/yyyy|888/)).toBeNull();
  fireEvent.press(screen.getByText('1'));
  expect(navigate).not.toHaveBeenCalled();
});

// The second page starts at rank 4, so its second product is labelled 5. The report counts anew
// within the page and says list 2, rank 2.
test('ranks run on over the pages, and are reported within theirs', () => {
  const page = (first: number) => ({
    name: 'Top 100',
    items: [0, 1, 2].map((place) => ({ ean: `${first + place}`, title: `Book ${first + place}`, contributor: '' })),
  });
  render(<HomeCardFifteen content={{ type: 'TypeFifteen', contents: [page(1), page(4)] }} />);
  fireEvent.press(screen.getByLabelText('5, Book 5'));
  expect(engagement.records.at(-1)).toMatchObject({
    details: { attributes: { 'List Title': 'Top 100', 'List Position': 2, 'Product Rank': 2, 'Product ID': '5' } },
  });
});

test('a collection leads to its page, its covers to their products', () => {
  // The carriage returns and the empty EAN stand for untidy data: four entries must give three
  // covers, and the EAN that reaches the product page has to match exactly.
  const collection = { name: 'Sea', url: '/b/sea', items: covers('1\r', '2\r', '', '3') };
  const imageUrls = [undefined, 'https://p.example/3.jpg'];
  render(<HomeCardEleven content={{ type: 'TypeEleven', title: 'More', contents: [collection], imageUrls }} />);
  expect(screen.getAllByLabelText(/^Book/)).toHaveLength(3);
  fireEvent.press(screen.getByLabelText('Book 3 of Sea'));
  expect(navigate).toHaveBeenCalledWith('Pdp_Main', { ean: '3' });
  fireEvent.press(screen.getByText('Sea'));
  expect(navigate).toHaveBeenLastCalledWith('Home_Browse', { browseUrl: '/b/sea' });
});

test('covers that lie over one another stand side by side for a screen reader', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const collection = { name: 'Sea', url: '/b/sea', items: covers('1', '2', '3', '4') };
  render(<HomeCardEleven content={{ type: 'TypeEleven', title: 'More', contents: [collection], imageUrls: [] }} />);
  // Counts covers pulled over their neighbour by a negative left margin. Of four covers three
  // overlap, as the first has none before it. The answer about the screen reader arrives by
  // promise, so the first render still overlaps them.
  const overlaps = () =>
    screen.getAllByLabelText(/^Book/).filter(({ props }) => StyleSheet.flatten(props.style).marginLeft < 0).length;
  expect(overlaps()).toBe(3);
  await act(async () => {});
  expect(overlaps()).toBe(0);
});

test.each([
  ['a reduced price', { listPrice: 9, originalPrice: 12, format: 'Paperback' }, ['$9', ' $12', '  Paperback'], []],
  ['an ordinary price', { listPrice: 9, originalPrice: 9 }, ['$9'], [/\$9.*\$9/]],
  ['stars without a price', {}, [], [/\$/]],
])('a deal shows %s', async (_, price, shown, hidden) => {
  render(<HomeCardFive content={{ type: 'TypeFive', ean: '1', title: 'Deal', displayName: 'Emma', ...price }} />);
  // The names come from the faked author details, so this waits for them before the prices are
  // checked.
  await screen.findByText('Ann Lee (Editor)');
  screen.getByText('Bo Fox');
  // The usual normalizer trims and collapses spaces. Handing the text back unchanged makes the
  // leading spaces in " $12" and "  Paperback" part of the check.
  for (const text of shown) screen.getByText(text, { exact: true, normalizer: (value) => value });
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

// Six or three digits are accepted with or without "#", and come out in lower case with it. An
// empty text and a colour name both fall back to the theme's dark blue, written out here, so a
// change to that colour must be made here too.
test.each([
  ['#1A2B3C', '#1a2b3c', false],
  ['1a2b3c', '#1a2b3c', false],
  ['FFFFFF', '#ffffff', true],
  ['#fff', '#fff', true],
  ['', '#3e5962', false],
  ['navy', '#3e5962', false],
])('the colour %j fills a card with %s', (text, color, isWhite) => {
  expect(cardColor(text)).toEqual({ color, isWhite });
});
