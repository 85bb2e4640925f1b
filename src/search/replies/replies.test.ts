/*
 * Feeds small hand-made replies to the functions that read search results, browse pages and
 * suggestions, and compares what they make of them. `record` and `crumbs` build the parts that
 * search and browse replies share, so each test spells out just the fields it is about. Most
 * comparisons are partial: fields that a test leaves out may hold anything.
 */
import { normalizeBrowseDetailsResponseData } from './browsePage';
import { type Slot, sectionsOf } from './browseSections';
import { pagingIn } from './listReply';
import { filterTermOf, normalizeSearchResultsResponseData } from './searchResults';
import { normalizeSearchLookAheadResponseData } from './typeAhead';

/**
 * A product with a single price of 1. `more` is spread last, so it can also take a field away:
 * `priceDetails: undefined` leaves the product without a price.
 */
const record = (commonId: string, more: object = {}) => ({
  attributes: { commonId, displayName: `Title ${commonId}`, priceDetails: [{ formats: [{ listPrice: 1 }] }], ...more },
});
/**
 * The mark "/_/N-" stands here twice, in the path and in the query. The first one counts and its
 * code ends at the question mark, which gives 8q8Z1a and not 2.
 */
const crumbs = { type: 'Breadcrumbs', breadcrumbs: true, navState: '/s/emma/_/N-8q8Z1a?x=/_/N-2' };

test('a search keeps what it can read: no warranties, no product without a price', () => {
  // One record of four survives: the second falls out by its type, the third for want of a price,
  // the last because it has no number.
  const records = [record('1'), record('2', { skuType: 'Warranty' }), record('3', { priceDetails: undefined }), {}];
  // The second entry has no `records`, so the list is taken from the third. With fewer than two
  // entries the answer would be null.
  const page = normalizeSearchResultsResponseData({ primaryMainContent: [crumbs, {}, { records }] });
  expect(page).toMatchObject({ totalResults: 1, results: [{ ean: '1', listPrice: 1 }], currentFilterTerm: '8q8Z1a' });
  expect(page?.currentSortTerm).toBeUndefined();
});

// The total is the highest page number, not how many pages are listed: 4, 5 and 6 give 6. Without
// a marked page the answer is page 0, which no real page has, while a reply without pagination
// counts as page 1 of 1.
test.each([
  ['no pagination', undefined, { page: 1, totalPages: 1 }],
  ['the first of three', { pages: { 1: '', 2: '/b', 3: '/b' } }, { page: 1, totalPages: 3 }],
  ['the middle of a later stretch', { pages: { 4: '/b', 5: '', 6: '/b' } }, { page: 5, totalPages: 6 }],
  ['no page marked', { pages: { 1: '/b', 2: '/b' } }, { page: 0, totalPages: 2 }],
])('paging with %s', (_, pagination, expected) => {
  expect(pagingIn({ pagination })).toEqual(expected);
});

test('a suggestion keeps all that follows the mark of its refinement, a state of the list only the code', () => {
  const url = '/s/harry/_/N-8q8?Ntk=all';
  const { categorySuggestions } = normalizeSearchLookAheadResponseData({
    mainContent: [
      {
        pageLinkSuggestion: [],
        productSuggestions: [],
        categorySuggestions: [
          { term: 'harry', suggestion: 'harry in <b class="x">Toys &amp; Games</b>', url },
          { suggestion: 'harry', url: '/s/harry' },
        ],
      },
    ],
  });
  // The category is the text inside the first element, with its entity turned into a plain
  // character. The second suggestion has no element, no term and no mark in its address, yet it
  // stays in the list.
  expect(categorySuggestions).toEqual([
    { searchTerm: 'harry', category: 'Toys & Games', searchUrl: url, filterTerm: '8q8?Ntk=all' },
    { searchTerm: '', category: '', searchUrl: '/s/harry', filterTerm: '' },
  ]);
  // The same address read the other way: the code ends at the first character that is neither
  // letter nor digit, so the query is cut off.
  expect(filterTermOf(url)).toBe('8q8');
});

describe('the sections of a browse page', () => {
  const records = [record('1')];
  // The query given here turns up behind the address of the piece of HTML in the table below.
  const kinds = (slots: Slot[]) => sectionsOf(slots, '?rejectCookies=1');

  // Rows one, three and four become the three sections. Had the empty second row been counted, the
  // flags would read true, true, false.
  test('every other row of covers has one that stands out, empty rows not counted', () => {
    const row = { subType: 'defaultWithDesc', records };
    const sections = kinds([row, { subType: 'defaultWithDesc' }, row, row]);
    expect(sections).toMatchObject([{ showFeatured: true }, { showFeatured: false }, { showFeatured: true }]);
  });

  test.each<[string, Slot, object[]]>([
    ['a row without products', { subType: 'productEditorial' }, []],
    ['a plain row without products', { type: 'default', title: 'New' }, [{ type: 'TypeNine', items: [] }]],
    ['what phones do not show', { subType: 'default', records, disableForMobile: true }, []],
    ['an unknown kind', { subType: 'video', records }, []],
    [
      'a piece of HTML',
      { subType: 'Hero3', cqHost: 'https://content.example', description: '/a.html' },
      [{ type: 'CQType', imageSource: 'https://content.example/a.html?rejectCookies=1' }],
    ],
    ['a picture without a link', { subType: 'Hero3', description: '/a.png' }, []],
    [
      'a deal without a product',
      { subType: 'todaysDeal', title: 'Today' },
      [{ type: 'TypeFive', title: 'Today', ean: undefined }],
    ],
    [
      'links without further links',
      { subType: 'FeaturedLinksContainer', showSubCategories: true, featuredLinks: [{ primaryLinkText: 'Toys' }] },
      [{ type: 'TypeSeven', items: [{ text: 'Toys' }] }],
    ],
  ])('%s', (_, slot, expected) => {
    // A partial match still compares the length of an array, so an expected empty list means that
    // the slot gives no section at all.
    expect(kinds([slot])).toMatchObject(expected);
  });
});

describe('a browse page', () => {
  const read = (browseDetails?: object, noResultsDetails?: object) =>
    normalizeBrowseDetailsResponseData({ response: { browseDetails, noResultsDetails } }, { cookieQuery: '' });

  test('takes the last price, and the address of what follows without its host', () => {
    // Browse pages take the last of these prices, 3 with the old price 4, whereas a search takes
    // the first.
    const formats = [{ listPrice: 1 }, { listPrice: 2 }, { listPrice: 3, oldPrice: 4 }];
    const list = {
      type: 'TopXList',
      records: [record('1', { priceDetails: [{ formats }] }), record('2', { priceDetails: undefined })],
      pagination: { pages: { 1: '' }, nextPage: { link: 'https://site.example/b/books/_/N-1' } },
    };
    // The second product has no price and stays in the list with 0. A search would have left it
    // out.
    expect(read({ title: 'Books', primaryMainContent: [crumbs, list] })).toMatchObject({
      name: 'Books',
      nextPageUrl: '/b/books/_/N-1',
      filterResults: { type: 'TopXList', results: [{ listPrice: 3, originalPrice: 4 }, { listPrice: 0 }] },
      errorMessage: '',
    });
  });

  test('is called what its editors have written, unless their heading is empty', () => {
    const withHeading = (content: string) => read({ title: 'Books', primaryMainContent: [{ content }] });
    // The subheader is everything behind the closing heading tag, unchanged, which is why it ends
    // with the tag of the outer element.
    expect(withHeading('<div><h1>Winter <i>books</i></h1><p>Long ones.</p></div>')).toMatchObject({
      hasStoreTitle: true,
      subheader: '<p>Long ones.</p></div>',
    });
    // An empty heading discards the whole text: the name comes from `title`, and the paragraph
    // isn't used either.
    expect(withHeading('<h1></h1><p>Long ones.</p>')).toMatchObject({
      name: 'Books',
      hasStoreTitle: false,
      subheader: '',
    });
  });

  test('says so when there is nothing at all', () => {
    // Only a reply with neither kind of details gets a message. An empty `browseDetails` is enough
    // to go without one, and so is a page for no results.
    expect(read().errorMessage).not.toBe('');
    expect(read({}).errorMessage).toBe('');
    expect(read(undefined, { title: 'Nothing', mainContent: [{ subType: 'default' }] }).errorMessage).toBe('');
  });
});
