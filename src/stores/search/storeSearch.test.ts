/*
 * Runs the search's store without any screen, against faked services, and reads its state after
 * each call. The tests cover the order of stores, failure and repetition, and answers that arrive
 * too late.
 */
import { createStore } from 'zustand';
import { axiosBopis, axiosStore } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { answerStores, locateStores } from '#/stores/testing/storeServices';
import { storeSearch } from './storeSearch';

beforeEach(() => void plugInPhone());

describe('a search', () => {
  // All tests share this one search, so each starts with what the last one left.
  const search = createStore(storeSearch);
  const { searchStoreWithQuery, searchStoreWithQueryBOPIS, searchStoreWithLocation, searchAgain } = search.getState();
  // Reads the state anew on each call, since a kept copy would miss later changes.
  const found = () => ({ ...search.getState().found?.data, status: search.getState().found?.status });

  test('shows the stores in their order, and for pickup also those that only the pickup service knows', async () => {
    locateStores([9, 7, 8]);
    answerStores(['7']);
    await searchStoreWithQuery('Boston');
    expect(found().stores?.map(({ name }) => name)).toEqual(['Store 9', 'Store 8']);
    await searchStoreWithQueryBOPIS('Boston');
    // Store 7 now appears, in its place between the others, under the name that the pickup service
    // gives it.
    expect(found().stores?.map(({ name }) => name)).toEqual(['Store 9', 'Row 7', 'Store 8']);
  });

  test('that finds nothing has not failed, and one that failed can be repeated', async () => {
    locateStores([]);
    await searchStoreWithLocation({ latitude: 1, longitude: 2 });
    expect(found()).toMatchObject({ stores: [], status: 'loaded' });

    locateStores([7]);
    answerRequests(axiosStore, () => ({ status: 503 }));
    await searchStoreWithQuery('Boston');
    expect(found()).toMatchObject({ stores: [], status: 'failed' });
    answerStores();
    // Takes no query: it repeats the search for Boston that has just failed.
    await searchAgain();
    expect(found()).toMatchObject({ stores: [{ id: '7' }], status: 'loaded' });
  });

  test('is forgotten once a newer one has begun', async () => {
    let answerFirst = () => {};
    const first = new Promise<void>((resolve) => {
      answerFirst = resolve;
    });
    answerStores();
    // Answers with the search term as the store number, so the result tells which search it came
    // from; the answer for 7 waits.
    answerRequests(axiosBopis, async ({ body }) => {
      const { params } = body as { params: { search_term: string } };
      if (params.search_term === '7') await first;
      return { data: { locations: [{ location: { store_num: params.search_term } }] } };
    });
    const late = searchStoreWithQuery('7');
    await searchStoreWithQuery('8');
    answerFirst();
    // Without this wait the check could run before the late answer had its chance to replace store
    // 8.
    await late;
    expect(found().stores?.map(({ id }) => id)).toEqual(['8']);
  });
});
