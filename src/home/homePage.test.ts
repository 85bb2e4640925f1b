/*
 * Feeds raw slots through `normalizeHomeDetailsResponseData` and checks the cards that come out:
 * their order, how products are grouped, and what is dropped for want of data. The small builders
 * below make the slots, so a test states just the fields it is about.
 */
import { normalizeHomeDetailsResponseData } from './homePage';

/**
 * Numbers start at 1: `records(2)` holds 9781 "Book 1" and 9782 "Book 2".
 */
const records = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    attributes: { 'common.id': [`978${index + 1}`], P_Display_Name: [`Book ${index + 1}`] },
  }));

const slot = (layout: string, fields: object) => ({ type: `HomePageOneColumn${layout}`, ...fields });
const cardsOf = (...MainContent: object[]) =>
  normalizeHomeDetailsResponseData({ response: { homePageDetails: { MainContent } } }).results;

test('slots keep their order, and those without a card are left out', () => {
  const page = cardsOf(
    slot('RecentlyViewedApp', { name: 'Lately' }),
    slot('BooksWeLoveRecordSpotlightApp', {}),
    { type: 'Unknown' },
    slot('RecordSpotlightCarouselApp', { title: 'New', records: records(1) }),
  );
  expect(page.map(({ type }) => type)).toEqual(['TypeThirteen', 'TypeNine']);
});

// Pages hold three, and a remainder is dropped once one page is full: 7 gives two pages and leaves
// one product out. Without products there is still one empty page.
test.each([
  [0, [0]],
  [3, [3]],
  [5, [3]],
  [7, [3, 3]],
])('of %i products in one list of the best, the pages hold %j', (count, sizes) => {
  const [card] = cardsOf(slot('TopXListAppMultiple', { records: records(count) }));
  expect(card).toMatchObject({ contents: sizes.map((length) => ({ items: { length } })) });
});

test('numbered lists take their products from the records, and one without any is left out', () => {
  // The numbers select, while the order follows the records: 9782 stands first in the list, yet
  // "Book 1" comes first. List B names a number that no record has. An expected array must match
  // in length, so B's absence is checked as well.
  const fields = { copy1: 'A', url1: '/b/a', eanList1: '9782\r\n9781', copy2: 'B', eanList2: '1', records: records(3) };
  expect(cardsOf(slot('TopXListApp', fields))).toMatchObject([
    { contents: [{ name: 'A', url: '/b/a', items: [{ title: 'Book 1' }, { title: 'Book 2' }] }] },
  ]);
});

test('a collection needs a heading, a page and products', () => {
  const whole = { subHeader1: 'Sea', url1: '/b/sea', eanList1: '1\r\n2' };
  // The second collection lacks `url2` and the third `eanList3`. With `records` empty, the items
  // that do appear are made from the numbers in the list.
  const fields = {
    ...whole,
    subHeader2: 'No page',
    eanList2: '1',
    subHeader3: 'No products',
    url3: '/b/x',
    records: [],
  };
  expect(cardsOf(slot('MoreToExploreRecordSpotlightProductEditorialApp', fields))).toMatchObject([
    { contents: [{ name: 'Sea', items: [{ ean: '1\r' }, { ean: '2' }] }] },
  ]);
});

// The page is the path right after the name's colon, up to the next colon. A full address after a
// space, or a path without a name before it, gives none.
test.each([
  ['Ann Lee:/b/contributor/ann/_/N-1:x', '/b/contributor/ann/_/N-1'],
  ['Ann Lee: https://shop.example/b/contributor/ann', undefined],
  ['/b/contributor/ann', undefined],
])('the praised author of %j has the page %j', (link, contributorUrl) => {
  // The number under `a` comes before the link, so a value that isn't text must not stop the
  // search.
  const [card] = cardsOf(slot('RecordSpotlightApp', { asLinks: { a: 1, b: link }, records: records(1) }));
  expect(card).toMatchObject({ title: 'Book 1', contributor: '888' });
  expect(card).toHaveProperty('contributorUrl', contributorUrl);
});

// Beside a good slot the broken one is just left out. Alone it leaves no cards, and normalizing
// throws, which `getHomeDetails` catches and records as a failed load.
test.each([
  ['promotions without tiles', slot('ContainerApp', { contents: [{}] })],
  ['a list of the best without products', slot('TopXListApp', {})],
])('%s has no card, and a page without cards fails', (_, broken) => {
  expect(cardsOf(broken, slot('RecentlyViewedApp', {}))).toMatchObject([{ type: 'TypeThirteen' }]);
  expect(() => cardsOf(broken)).toThrow();
});

test('a product without a number leaves the others in their row', () => {
  // Covers both empty `attributes` and a record with none at all; neither may take the whole row
  // down.
  const [card] = cardsOf(slot('RecordSpotlightCarouselApp', { records: [{ attributes: {} }, {}, ...records(1)] }));
  expect(card).toMatchObject({ items: [{ ean: '9781' }] });
});
