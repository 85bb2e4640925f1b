/*
 * Runs the real store and the collection actions against a faked nodeJsApiRequest, and checks
 * which lists the customer then has and how the request's status ends. Before each test the
 * customer is forgotten and one list, Beach with book 1, is loaded. The cases cover lost and
 * refused replies, early display, the order of calls and a customer who leaves midway.
 */
import type { BookModel } from '#/catalog/bookModel';
import { setBooksAction } from '#/community/books/legacyBooksSlice';
import { forgetCustomer } from '#/core/customer';
import type { ApiRequestOptions, ApiResponse } from '#/core/http/apiResponse';
import { ownCall } from '#/core/http/ownCall';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { store } from '#/shell/start/store';
import {
  createCollectionAction,
  deleteCollectionAction,
  fetchCollectionsAction,
  updateCollectionAction,
  updateCollectionsAction,
} from './collectionActions';
import {
  collectionsForYarnixUserIdSelector,
  isMyCollectionSelector,
  myCollectionsSelector,
} from './collectionSelectors';

// Jest hoists this above the imports, so the actions get the fake when they load.
jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));

const request = jest.mocked(nodeJsApiRequest);
/**
 * Any status but 200 counts as not ok. The cast is there because the fake has just a few fields.
 */
const reply = (data: unknown, status = 200) =>
  ({ ok: status === 200, status, data, headers: {} }) as unknown as ApiResponse<never>;
const lost = reply(null, 0);

const beach = { _id: 'b', name: 'Beach', books: { 1: { added: '2026-01-02T00:00:00Z' } }, public: true };
/**
 * Gives each list as its name followed by its EANs, such as ['Beach', '1']. Keys that look like
 * integers come in ascending order, so the result is stable.
 */
const mine = () => myCollectionsSelector(store.getState()).map(({ name, books }) => [name, ...Object.keys(books)]);
const status = () => store.getState().nodeJs.api.myCollections;

/** Answers changes with the first, and with the second who looks at all lists. */
const answer = (change: ApiResponse<never>, lists: ApiResponse<never>) =>
  request.mockImplementation(async ({ method }: ApiRequestOptions) => (method === 'GET' ? lists : change));

// The reply must be in place before load(), or Beach wouldn't reach the store.
beforeEach(async () => {
  forgetCustomer();
  request.mockReset();
  request.mockResolvedValue(reply([beach]));
  await load();
});

const load = () => store.dispatch(fetchCollectionsAction());
const withTwo = { ...beach, books: { 1: {}, 2: {} } };
const create = () => store.dispatch(createCollectionAction('New'));
const addTwo = () => store.dispatch(updateCollectionAction('b', { books: { 2: {} } }));
const remove = () => store.dispatch(deleteCollectionAction('b'));

// The columns are the case, the action, the reply to the change, the reply to a look at all lists,
// the lists expected and the error. Where the change is answered, the look is lost, so it can't
// supply the result. With both lost nobody knows what happened, hence "got no answer", while a
// look that doesn't find the change gives "nothing has changed". In the lost deletion, an empty
// reply proves that the list is gone.
test.each<[string, () => Promise<unknown>, ApiResponse<never>, ApiResponse<never>, string[][], RegExp | null]>([
  ['a new list', create, reply({ _id: 'n', name: 'New' }), lost, [['Beach', '1'], ['New']], null],
  [
    'a new list, its reply lost',
    create,
    lost,
    reply([beach, { _id: 'n', name: 'New' }]),
    [['Beach', '1'], ['New']],
    null,
  ],
  ['a list that never arrived', create, lost, reply([beach]), [['Beach', '1']], /nothing has changed/],
  ['a list that may be there', create, lost, lost, [['Beach', '1']], /got no answer/],
  ['a refused list', create, reply({ response: { message: 'No.' } }, 409), lost, [['Beach', '1']], /^No\.$/],
  ['another book', addTwo, reply(withTwo), lost, [['Beach', '1', '2']], null],
  ['another book, its reply lost', addTwo, lost, reply([withTwo]), [['Beach', '1', '2']], null],
  ['a book that never arrived', addTwo, lost, reply([beach]), [['Beach', '1']], /nothing has changed/],
  ['a deleted list', remove, reply({}), lost, [], null],
  ['a deleted list, its reply lost', remove, lost, reply([]), [], null],
  ['a list that stays', remove, reply({}, 404), lost, [['Beach', '1']], /./],
])('the customer’s lists tell the truth about %s', async (_, act, change, lists, expected, error) => {
  answer(change, lists);
  await act();
  expect(mine()).toEqual(expected);
  expect(status().requestStatus).toBe(error ? 'failed' : 'success');
  if (error) expect(status().error).toMatch(error);
});

// List "a" is stored for ann and must not count as the customer's: the selector gives undefined
// for it, and true for "b".
test('another reader’s lists never become the customer’s', async () => {
  request.mockResolvedValue(reply([{ _id: 'a', name: 'Attic' }]));
  expect(await store.dispatch(fetchCollectionsAction('ann'))).toBe(true);
  const state = store.getState();
  expect(collectionsForYarnixUserIdSelector(state, { yarnixUserId: 'ann' })).toMatchObject([{ name: 'Attic' }]);
  expect(mine()).toEqual([['Beach', '1']]);
  expect(['a', 'b'].map((collectionId) => isMyCollectionSelector(state, { collectionId }))).toEqual([undefined, true]);
});

test('lists change one at a time', async () => {
  answer(reply({ _id: 'n', name: 'New' }), lost);
  // Drops the call made by beforeEach but keeps the answers just set, so the count below covers
  // the two creations alone.
  request.mockClear();
  // The first call marks the request as in progress before it first waits. The second therefore
  // finds it busy and gives null without sending anything.
  const [created, refused] = await Promise.all([create(), create()]);
  expect([created, refused]).toEqual(['n', null]);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a change shows before the service has answered', async () => {
  answer(reply({}, 409), lost);
  const refused = store.dispatch(updateCollectionAction('b', { name: 'Sea', books: { 1: null, 2: {} } }));
  // Checked before the wait, so this is the expected list and not a reply: book 1 is gone, 2 is
  // added and the name is new. The refusal then brings Beach back.
  expect(mine()).toEqual([['Sea', '2']]);
  await refused;
  expect(mine()).toEqual([['Beach', '1']]);
});

test('lists load after what is under way already', async () => {
  answer(reply(withTwo), reply([withTwo]));
  // Loads queue behind the change instead of being refused, so both give true. The update has no
  // result of its own.
  expect(await Promise.all([addTwo(), load(), load()])).toEqual([undefined, true, true]);
});

test('a book goes to the service with what is known of it', async () => {
  store.dispatch(setBooksAction({ 2: { ean: '2', name: 'Two' } as BookModel }));
  request.mockResolvedValue(reply(beach));
  await store.dispatch(updateCollectionAction('b', { books: { 1: null, 2: {}, 3: {} } }));
  // The removal stays null, book 2 carries what the store knows, and the unknown book 3 goes out
  // as an empty object.
  expect(request.mock.lastCall?.[0].data).toEqual({ books: { 1: null, 2: { ean: '2', name: 'Two' }, 3: {} } });
});

// The status is still that of the load in beforeEach, because an empty change returns before it
// touches the status.
test('a change of no list keeps nobody waiting', async () => {
  await store.dispatch(updateCollectionsAction({}));
  expect(status().requestStatus).toBe('success');
});

test('of several lists, those keep their change that the service has taken', async () => {
  // The replies are used up in the order of the calls: b gets the 200, c the 500. Sea is kept
  // although the status as a whole is failed.
  request.mockResolvedValueOnce(reply({ ...beach, name: 'Sea' })).mockResolvedValueOnce(reply({ response: {} }, 500));
  await store.dispatch(updateCollectionsAction({ b: { name: 'Sea' }, c: { name: 'Lake' } }));
  expect(mine()).toEqual([['Sea', '1']]);
  expect(status().requestStatus).toBe('failed');
});

test.each([
  ['the lists that were loading', load],
  ['the lists that were looked at after a lost reply', addTwo],
])('once the customer has left, nobody gets %s', async (_, act) => {
  request.mockImplementation((options) =>
    ownCall(options, async () => {
      if (options.method !== 'GET') return lost;
      // Lets the request get under way before the customer leaves. The reply still brings Beach,
      // which must not land in the store.
      await null;
      forgetCustomer();
      return reply([beach]);
    }),
  );
  await act();
  expect(mine()).toEqual([]);
});
