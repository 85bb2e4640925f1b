/*
 * Checks the calls that fetch stores, nearby places, coupons and events by running the real
 * functions against faked HTTP clients. A test first sets the reply with `answerRequests` or
 * `answerStores`, then calls the function and looks at its result, the recorded requests, or both.
 * The last test goes through the shared `useStoresContext` holder instead, so its steps build on
 * one another and their order matters.
 */
import { axiosBopis, axiosEvent, axiosStore } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { storeGetCoupons } from './memberCoupons';
import { findStoresNear } from './pickupService';
import { useStoresContext } from './StoresContext';
import { storeGetStoreEvents } from './storeEvents';
import { fetchStores } from './storeGateway';
import { answerStores } from './testing/storeServices';

beforeEach(() => void plugInPhone());

// The reply is keyed by query alias (`store7`), the result by the record's own id turned into
// text. The null record drops out instead of failing the whole reply.
test('a store of which the gateway knows next to nothing is a store all the same', async () => {
  answerRequests(axiosStore, () => ({
    data: {
      data: { store7: { id: 7, name: 'Bare', phone: null, hours: null, location: null, events: null }, store9: null },
    },
  }));
  expect(await fetchStores(['7', '9'])).toEqual({
    7: expect.objectContaining({ id: '7', name: 'Bare', phone: '', hours: '', hasCafe: false }),
  });
});

// The first two latitudes differ by 0.00003 degrees and share one answer. Two distinct places with
// two requests each, one for the `geo_key` and one for the stores, make 4.
test('the stores around a customer who has hardly moved are located once', async () => {
  const requests = answerRequests(axiosBopis, ({ url }) => ({
    data: url?.includes('user') ? { geo_key: 'k' } : { locations: [{ location: { store_num: 7 } }] },
  }));
  for (const latitude of [40.73591, 40.73594, 40.8]) {
    expect(await findStoresNear({ latitude, longitude: -73.99 })).toMatchObject([{ id: '7' }]);
  }
  expect(requests).toHaveLength(4);
});

// Neither id consists of digits alone, so the list is empty and `fetchStores` returns before it
// sends anything.
test('what is no number never becomes part of a query', async () => {
  const requests = answerStores();
  expect(await fetchStores(['7) { id } evil: store(id: 8', ''])).toEqual({});
  expect(requests).toHaveLength(0);
});

test('a coupon query holds the key as text, whatever is in it, and counts pages', async () => {
  const requests = answerRequests(axiosStore, () => ({ data: { data: {} } }));
  expect(await storeGetCoupons('k"1', 15)).toEqual([]);
  // The body is JSON, which escapes the query's quotes once more; the expected pieces are
  // stringified likewise, and `slice` strips their outer quotes.
  const text = JSON.stringify(requests[0]?.body);
  expect(text).toContain(JSON.stringify('customerKey: "k\\"1"').slice(1, -1));
  expect(text).toContain(JSON.stringify('after: "2"').slice(1, -1));
});

test('a coupon that lacks all but its code can be used, and one without a code can’t', async () => {
  const edges = [{ node: { promoHeader: { couponCode: 'TEA' } } }, { node: { promoHeader: { promoId: 7 } } }, null];
  answerRequests(axiosStore, () => ({ data: { data: { customer: { couponAllocation: { edges } } } } }));
  expect((await storeGetCoupons('k'))?.map(({ id, code }) => [id, code])).toEqual([['TEA', 'TEA']]);
  answerRequests(axiosStore, () => ({ data: { errors: [{ message: 'Timeout' }], data: null } }));
  expect(await storeGetCoupons('k')).toBeNull();
});

// A null `time24` stays null, since the default only replaces undefined. The last two have no
// usable day and drop out.
test('events come with the time as read at the store, or the day alone, and without those that have none', async () => {
  const at = (date: string | null, time24: string | null = '19:30') => ({ eventId: 1, date, time24, eans: null });
  const events = [at('2024-05-01'), at('2024-05-02', null), at('2024-05-03', ''), at(null), at('soon')];
  answerRequests(axiosEvent, () => ({ data: { content: events } }));
  const found = await storeGetStoreEvents('7');
  expect(found?.map(({ date, hasTime }) => [date, hasTime])).toEqual([
    [new Date(2024, 4, 1, 19, 30), true],
    [new Date(2024, 4, 2), false],
    [new Date(2024, 4, 3), false],
  ]);
});

test('what is escaped twice reads like any other text', async () => {
  answerRequests(axiosEvent, () => ({
    data: { content: [{ eventId: 1, name: 'Tea &amp;amp; Austen', date: '2024-05-01' }] },
  }));
  expect((await storeGetStoreEvents('7'))?.[0]?.name).toBe('Tea & Austen');
});

test('the events of a store fill page by page, and a failure keeps them', async () => {
  const { fetchStoreEventsAction, fetchMoreStoreEventsAction } = useStoresContext.getState();
  const events = () => useStoresContext.getState().storeEvents['7'];
  let isAway = false;
  let first = 0;
  const requests = answerRequests(axiosEvent, () => {
    // Both variables are read when a request is answered, so changing them between calls steers
    // the next reply.
    const content = Array.from({ length: 20 }, (_, index) => ({ eventId: first + index, date: '2024-05-01' }));
    return isAway ? { status: 500 } : { data: { content } };
  });
  // Without a first page there is nothing to continue, so no request goes out.
  await fetchMoreStoreEventsAction('7');
  expect(requests).toHaveLength(0);

  await fetchStoreEventsAction('7');
  // What comes next overlaps what is there.
  first = 15;
  await fetchMoreStoreEventsAction('7');
  // Ids 0–19 and 15–34 share five, leaving 35 entries, while `skip` counts all 40 received.
  expect(events()?.data).toMatchObject({ skip: 40, canLoadMore: true });
  expect(events()?.data?.entries).toHaveLength(35);

  isAway = true;
  await fetchStoreEventsAction('7');
  expect(events()).toMatchObject({ data: { skip: 40 }, status: 'failed' });
});
