/*
 * Runs the café searches through the simulated phone and services, then reads the café holder to
 * see what each search left there. The holder keeps a listing of ids apart from the cafés
 * themselves, so `found` goes through the selector to get names in listing order. The tests of
 * `withVenues` and `venueNormalizer` call those functions directly.
 */
import { useCustomer } from '#/customer/customer';
import '#/shell/start/store';
import { services } from '../../../sandbox/server';
import { cafeSearchVenueResultListSelector, favoriteCafeVenueSelector } from '../selectors';
import { phoneInCafe } from '../testing/phoneInCafe';
import { useCafe } from '../useCafe';
import { type CafeVenue, venueNormalizer } from './venueRecord';
import {
  fetchCafeSearchVenueMoreResultsAction,
  fetchCafeSearchVenueResultsAction,
  fetchFavoriteCafeStoreAction,
  searchCafeWithQueryAction,
  withVenues,
} from './venueSearch';

const { begin, misbehave, requestsTo } = phoneInCafe(services());
const search = () => useCafe.getState().venueSearch;
const found = () => cafeSearchVenueResultListSelector(useCafe.getState()).map(({ name }) => name);

beforeEach(() => begin());

test('a search by name finds cafés the nearest first, and one that fails keeps them', async () => {
  await searchCafeWithQueryAction('New York');
  // This order comes from the store finder: `getMultipleCafeResults` sorts the cafés by the
  // position of their stores in its answer.
  expect(found()).toEqual(['Union Square', 'Upper West Side', "Randall's Island", 'Inwood']);
  // A failed reply turns into null, and `search` then stops before it remembers cafés or builds a
  // listing, so the four from New York remain.
  await misbehave({ path: '/users/v1/venues', status: 503 });
  await searchCafeWithQueryAction('Boston');
  expect(search()?.status).toBe('failed');
  expect(found()).toHaveLength(4);
  // An empty list, unlike null, is a full answer: it replaces the former listing.
  await searchCafeWithQueryAction('Pelham');
  expect(search()).toMatchObject({ status: 'loaded', data: { ids: [] } });
});

test('a search around a place ends with the last page', async () => {
  const place = { latitude: 40.8, longitude: -73.9 };
  await fetchCafeSearchVenueResultsAction(place);
  const { length } = await requestsTo('/venues');
  // Returns without a request because the first page left `canLoadMore` false, hence the same
  // number of requests before and after.
  await fetchCafeSearchVenueMoreResultsAction(place);
  expect(found()[0]).toBe("Randall's Island");
  expect(await requestsTo('/venues')).toHaveLength(length);
});

test('a further page begins where the last one ended', async () => {
  // The page follows from `skip` alone, not from the ids: 60 / 20 - 1 = 2.
  useCafe.setState({ venueSearch: { data: { ids: [], skip: 60, canLoadMore: true }, status: 'loaded' } });
  await fetchCafeSearchVenueMoreResultsAction({ query: 'New York' });
  expect((await requestsTo('/venues')).at(-1)).toMatchObject({ query: { page: '2', per_page: '20' } });
});

test('a further page adds what is new, and counts everything', () => {
  const venues = (first: number) => Array.from({ length: 20 }, (_, index) => ({ id: first + index }) as CafeVenue);
  const firstPage = withVenues(venues(0));
  expect(firstPage).toMatchObject({ skip: 20, canLoadMore: true });
  // Ids 15 to 19 are in both pages, so 20 + 15 = 35 ids remain, while `skip` counts all 40
  // received. Were it to count ids, the next page would come out as 35 / 20 - 1 = 0.75.
  const listing = withVenues(venues(15), firstPage);
  expect([listing.ids.length, listing.skip]).toEqual([35, 40]);
});

test('the café in the customer’s own store joins those that they know', async () => {
  const profile = useCustomer.getState().atgProfile;
  useCustomer.setState({ atgProfile: profile && { ...profile, favoriteStoreId: '2676' } });
  await fetchFavoriteCafeStoreAction();
  expect(favoriteCafeVenueSelector(useCafe.getState())?.name).toBe('Port Morris');
});

test('a café of which next to nothing is known is a café all the same', () => {
  expect(venueNormalizer({ id: 7, latitude: '40.5', distance: 0, external_venue_id: '2676' })).toMatchObject({
    ...{ id: 7, name: '(no name)', latitude: 40.5, menuId: '', coverPhoto: '', storeId: '2676' },
    distance: undefined,
  });
});
