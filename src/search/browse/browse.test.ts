/*
 * Checks where addresses lead and how a browse visit behaves when it starts, filters, loads more
 * and sorts. Navigation and loaders are mocked, so a test lines up replies, runs the store's
 * operations and then looks at its state, at the owner's callbacks or at what was asked of the
 * loader.
 */
import { WebRoutes } from '#/core/links/webRoutes';
import { getBrowseDetailsData, getNoResultsData } from '#/search/loaders';
import type { BrowsePageData } from '#/search/replies/browsePage';
import { createBrowseVisit } from './browseVisit';
import { placeOf } from './placeOf';

jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));
jest.mock('#/search/loaders', () => ({ getBrowseDetailsData: jest.fn(), getNoResultsData: jest.fn() }));
// The rest of the module stays real; only completeRows is replaced, by one that resolves without
// touching the rows.
jest.mock('#/search/completeRows', () => ({
  ...jest.requireActual('#/search/completeRows'),
  completeRows: jest.fn(async () => {}),
}));

const site = WebRoutes.WEB_BASE;

// Among the cases are a trailing '+0' that is dropped, the site's own base that is stripped, a
// product address with and without its ean, and a query that names another site yet remains a page
// of the shop.
test.each([
  ['/b/books/_/N-1+0', { kind: 'page', path: '/b/books/_/N-1' }],
  [`${site}/b/books/_/N-1`, { kind: 'page', path: '/b/books/_/N-1' }],
  ['https://elsewhere.example/sale', { kind: 'webPage', address: 'https://elsewhere.example/sale' }],
  ['/h/help', { kind: 'webPage', address: `${site}/h/help` }],
  [WebRoutes.GIFTCARD_URL, { kind: 'webPage', address: site + WebRoutes.GIFTCARD_URL }],
  ['/w/emma/1?ean=978', { kind: 'product', ean: '978' }],
  ['/w/emma/1', { kind: 'missing', path: '/w/emma/1' }],
  [
    '/b/books/_/N-1?ref=https%3A%2F%2Fnews.example',
    { kind: 'page', path: '/b/books/_/N-1?ref=https%3A%2F%2Fnews.example' },
  ],
  ['/b/books/_/N-1/s/y', { kind: 'page', path: '/b/books/_/N-1/s/y' }],
  ['/s/emma', { kind: 'link', address: '/s/emma' }],
  [`${site}/textbook/textbook-buyback.jsp`, { kind: 'link', address: `${site}/b/textbooks/_/N-8q9` }],
])('%s is shown by %j', (address, place) => {
  expect(placeOf(address)).toEqual(place);
});

/**
 * The defaults are page 1 of 2 with one row, so there is something more to load. Overrides replace
 * whole fields: a given filterResults isn't merged with the default one.
 */
const page = (more: Partial<BrowsePageData> = {}): BrowsePageData => ({
  name: 'Books',
  subheader: '',
  hasStoreTitle: false,
  url: '/b/books/_/N-1',
  filterGroups: [],
  appliedFilters: [],
  sort: [],
  page: 1,
  totalPages: 2,
  nextPageUrl: '/b/books/_/N-1',
  filterResults: { type: 'ResultsList', results: [{ ean: '1', name: 'One' }] },
  browseSections: [],
  errorMessage: '',
  ...more,
});

/**
 * By default leave answers true, as if a screen lay beneath. The store's getState is handed out as
 * state, so each call reads the current values, also after an awaited operation.
 */
function begin() {
  const owner = { openInstead: jest.fn(), openAbove: jest.fn(), leave: jest.fn(() => true), onFailure: jest.fn() };
  return { owner, state: createBrowseVisit(owner).getState };
}

const load = jest.mocked(getBrowseDetailsData);
// The reset also clears queued one-time replies and recorded calls, so counts and lastCall start
// anew in each test.
beforeEach(() => load.mockReset().mockResolvedValue(page()));

test.each([
  ['a product’s page', { pdpEan: '978', filterResults: {} }, { route: 'Pdp_Main', params: { ean: '978' } }],
  [
    'a page of the site alone',
    { url: '/x/events', filterResults: {} },
    { route: 'Webview_WithSession', params: { web_route: `${site}/x/events` } },
  ],
])('%s opens in its place', async (_, content, screen) => {
  // The address started below is an ordinary page; it is the reply that names a product or a path
  // shown elsewhere.
  load.mockResolvedValue(page(content));
  const { owner, state } = begin();
  await state().start('/b/books/_/N-1');
  expect(owner.openInstead).toHaveBeenCalledWith(screen);
  expect(state().page).toBeNull();
});

test('a link to a search opens in the place of the page, not above an empty one', async () => {
  const { owner, state } = begin();
  await state().start('/s/jane+eyre');
  // The plus stands for a space: 'jane+eyre' is searched as 'jane eyre'.
  const params = { searchQuery: 'jane eyre', hide_search_field: true };
  expect(owner.openInstead).toHaveBeenCalledWith({ route: 'Search_Search', params });
});

test('a filter that leads to a product opens it above the page', async () => {
  const { owner, state } = begin();
  await state().start('/b/books/_/N-1');
  load.mockResolvedValueOnce(page({ name: 'One book', pdpEan: '978', filterResults: {} }));
  await state().follow('/b/books/_/N-1Z2');
  expect(owner.openAbove).toHaveBeenCalledWith({ route: 'Pdp_Main', params: { ean: '978' } });
  // The name is still Books and not One book: the product's reply must not replace the page
  // beneath it.
  expect(state()).toMatchObject({ isLoading: false, page: { name: 'Books' } });
});

test('a page that couldn’t be loaded is told as that, and a filter that couldn’t leaves the page', async () => {
  const { owner, state } = begin();
  load.mockResolvedValueOnce(null);
  await state().start('/b/books/_/N-1');
  expect(state()).toMatchObject({ hasFailed: true, isLoading: false });
  // The queued null is used up, so this start gets the default page and must clear the failure.
  await state().start('/b/books/_/N-1');
  load.mockResolvedValueOnce(null);
  await state().follow('/b/books/_/N-1Z2');
  expect(state()).toMatchObject({ hasFailed: false, isLoading: false, page: { name: 'Books' } });
  // Two loads failed but only the filter's is reported this way; the failed start shows in
  // hasFailed.
  expect(owner.onFailure).toHaveBeenCalledTimes(1);
});

test('taking away the last filter of the whole shop leads back, any other one loads', async () => {
  const { owner, state } = begin();
  load.mockResolvedValue(page({ appliedFilters: [{ name: 'Books', term: '/b/_/N-0' }] }));
  await state().start('/b/books/_/N-1');
  // This isn't the applied filter's term, '/b/_/N-0', and must not make the visit leave; the next
  // address is, and must.
  await state().follow('/b/_/N-2');
  expect(owner.leave).not.toHaveBeenCalled();
  await state().follow('/b/_/N-0');
  expect(owner.leave).toHaveBeenCalledTimes(1);
  // With no screen to go back to, the visit has to load the address itself and finish loading.
  owner.leave.mockReturnValue(false);
  await state().follow('/b/_/N-0');
  expect(load.mock.lastCall?.[0]).toEqual({ url: '/b/_/N-0' });
  expect(state().isLoading).toBe(false);
});

test('the next page brings products, and nothing above them moves', async () => {
  const { state } = begin();
  load.mockResolvedValueOnce(page({ browseSections: [{ type: 'TypeNine', name: 'New', items: [] }] }));
  await state().start('/b/books/_/N-1');
  // Row 1 comes again with page 2 and must not appear twice. This reply has no sections either,
  // yet the one named New must stay.
  load.mockResolvedValueOnce(
    page({
      page: 2,
      filterResults: {
        type: 'ResultsList',
        results: [
          { ean: '1', name: '' },
          { ean: '2', name: '' },
        ],
      },
    }),
  );
  await state().loadMore();
  // Page 2 of 2 is already there, so this call must load nothing: the start and one further page
  // make two loads.
  await state().loadMore();
  expect(load.mock.calls[1]?.[0]).toEqual({ url: '/b/books/_/N-1', pageNumber: 2 });
  expect(load).toHaveBeenCalledTimes(2);
  // An array in toMatchObject must match in length, so this demands exactly two rows; the empty
  // object accepts whatever the first one holds.
  expect(state().page).toMatchObject({
    browseSections: [{ name: 'New' }],
    filterResults: { results: [{}, { ean: '2' }] },
  });
  expect(getNoResultsData).not.toHaveBeenCalled();
});

test('another order changes the products alone, and can be taken back', async () => {
  const { state } = begin();
  load.mockResolvedValueOnce(page({ browseSections: [{ type: 'TypeNine', name: 'New', items: [] }] }));
  await state().start('/b/books/_/N-1');
  // BrowsePage uses this number as a key, so a change on sorting would mount its list anew.
  const { pageNumber } = state();
  // The default reply that answers here has no sections, so New can only come from the page
  // already shown.
  await state().sort('/b/books/_/N-1?Ns=price', 'Price');
  expect(state()).toMatchObject({ pageNumber, sortLabel: 'Price', page: { browseSections: [{ name: 'New' }] } });
  await state().resetSort();
  expect(load.mock.lastCall?.[0]).toEqual({ url: '/b/books/_/N-1' });
  expect(state().sortLabel).toBe('');
});
