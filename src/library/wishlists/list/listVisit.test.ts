/*
 * Drives a list visit through its methods against a mocked product loader whose replies are held
 * back until a test releases them. `begin` puts fake list calls into the shared wish list store
 * and creates the visit; `follow` then hands it a list, which sends the first page request.
 * `answer` settles a request by its number, counted from zero, so that replies can come late, out
 * of order or as a loss. The tests then look at the rows, the flags, the removals and what `tell`
 * was given.
 */
import { getPdpDetailsData } from '#/search/loaders';
import type { PdpListEntry } from '#/search/productRow';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';
import { createListVisit } from './listVisit';

jest.mock('#/search/loaders', () => ({ getPdpDetailsData: jest.fn() }));
jest.mock('#/catalog/reviews/ratings', () => ({ fetchRatings: async () => new Map() }));

const asked = jest.mocked(getPdpDetailsData);
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => String(from + index));
/**
 * `numOfItems` matches the entries, so the visit takes such a list as whole and `follow` doesn't
 * need `wishListSelector`.
 */
const listOf = (eans: string[]): WishList => ({
  id: 'a',
  name: 'Winter',
  default: false,
  isPublic: false,
  numOfItems: eans.length,
  items: eans.map((ean) => ({ id: `entry ${ean}`, ean, name: ean })),
});

/** Lets the pages come when the test says so; null loses one. */
let answers: ((products: PdpListEntry[] | null) => void)[];
/**
 * The reply is built from the EANs of that very request. The first `settle` lets the visit get as
 * far as sending it; the second lets it work the reply in before the test looks.
 */
async function answer(index: number, isLost = false) {
  await settle();
  const eans = asked.mock.calls[index]?.[0] ?? [];
  answers[index]?.(isLost ? null : eans.map((ean) => ({ ean, name: ean })));
  await settle();
}
/**
 * `setImmediate` fires once the queued promise callbacks have run, so a chain of awaits on settled
 * promises is through by then.
 */
const settle = () => new Promise(setImmediate);

function begin(lists: Partial<ReturnType<typeof useWishListContext.getState>> = {}) {
  // `setState` merges into a store that outlives the test: a call that isn't passed here keeps
  // what an earlier test put there.
  useWishListContext.setState({ getWishLists: async () => {}, ...lists });
  const tell = jest.fn();
  const { getState } = createListVisit('a', tell);
  return { state: getState, tell, eans: () => getState().rows.map(({ ean }) => ean) };
}

beforeEach(() => {
  answers = [];
  asked.mockReset().mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
});

test('a lost page is asked for once more after the last, and then when the customer says so', async () => {
  const { state, eans } = begin();
  state().follow(listOf(numbers(1, 45)));
  await answer(0);
  state().loadMore();
  // Sends nothing, because the page is still on its way. Request 2 is therefore the one for 41 to
  // 45, which follows the loss.
  state().loadMore();
  await answer(1, true);
  expect(state()).toMatchObject({ hasFailed: false, isLoadingMore: true });
  await answer(2);
  expect(eans()).toEqual([...numbers(1, 20), ...numbers(41, 45)]);

  // Just the lost 21 to 40 are left, so they are asked for again. With `missed` filled, another
  // loss sets `hasFailed`.
  state().loadMore();
  await answer(3, true);
  expect(state()).toMatchObject({ hasFailed: true, isLoadingMore: false });
  state().loadMore();
  await answer(4);
  expect(eans()).toEqual([...numbers(1, 20), ...numbers(41, 45), ...numbers(21, 40)]);
  expect(state().isComplete).toBe(true);
});

test('a list whose first page got lost says so', async () => {
  const { state } = begin();
  state().follow(listOf(numbers(1, 45)));
  await answer(0, true);
  expect(state()).toMatchObject({ hasFailed: true, isLoadingMore: false });
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a page that comes after the list was sorted changes nothing in the new order', async () => {
  const sorted = numbers(1, 45).reverse();
  const { state, eans } = begin({ wishListSelector: async () => listOf(sorted) });
  state().follow(listOf(numbers(1, 45)));
  await answer(0);
  state().loadMore();
  state().sortBy('High-Low');
  await settle();
  // Request 1 is 21 to 40 of the old order, request 2 the new first page, 45 to 26. Once the new
  // order shows, the reply to request 1 is dropped.
  await answer(2);
  await answer(1);
  expect(eans()).toEqual(sorted.slice(0, 20));
  expect(state()).toMatchObject({ sort: 'High-Low', isSorting: false, isLoadingMore: false });
});

test('a list that can’t be sorted stays as it is, and says so', async () => {
  const { state, eans, tell } = begin({ wishListSelector: async () => null });
  state().follow(listOf(['1', '2']));
  await answer(0);
  await state().sortBy('High-Low');
  expect(eans()).toEqual(['1', '2']);
  expect(state().sort).toBeUndefined();
  expect(tell).toHaveBeenCalledTimes(1);
});

test('another order ends the time to put a product back, and the lists are counted anew', async () => {
  const getWishLists = jest.fn(async () => {});
  const { state, eans } = begin({
    getWishLists,
    removeFromWishList: async () => ({ kind: 'done', data: null }),
    wishListSelector: async () => listOf(['3', '1']),
  });
  state().follow(listOf(['1', '2', '3']));
  await answer(0);
  await state().remove('2');
  // The list read here lacks 2, so `show` ends its removal, and that calls `getWishLists`.
  await state().resetSort();
  expect(eans()).toEqual(['3', '1']);
  expect(state().removals.size).toBe(0);
  expect(getWishLists).toHaveBeenCalled();
});

test('a removed product keeps its place while it can be put back, whatever the list says meanwhile', async () => {
  const done = async () => ({ kind: 'done', data: null }) as const;
  const { state, eans } = begin({ removeFromWishList: done, addToWishList: done });
  state().follow(listOf(['1', '2', '3']));
  await answer(0);
  await state().remove('2');
  // The reread step gets 1, 3 and the pending 2. Known products keep their former order, so 2
  // stays in the middle.
  await state().follow(listOf(['1', '3']));
  expect(eans()).toEqual(['1', '2', '3']);
  expect(state().removals.get('2')).toBe('gone');

  await state().undo('2');
  expect(state().removals.size).toBe(0);
  await state().follow(listOf(['2', '1', '3']));
  expect(eans()).toEqual(['1', '2', '3']);

  await state().remove('1');
  state().forget('1');
  expect(eans()).toEqual(['2', '3']);
});

test('whoever leaves while a product is being removed finds their lists without it', async () => {
  let answerRemoval = () => {};
  const getWishLists = jest.fn(async () => {});
  const { state } = begin({
    getWishLists,
    removeFromWishList: () =>
      new Promise((resolve) => {
        answerRemoval = () => resolve({ kind: 'done', data: null });
      }),
  });
  state().follow(listOf(['1', '2']));
  await answer(0);
  // Not awaited, as it can't end before `answerRemoval`. `drop` itself calls `getWishLists`, so
  // the mock is cleared to catch the call that comes after the removal is answered.
  state().remove('2');
  state().drop();
  getWishLists.mockClear();
  answerRemoval();
  await settle();
  expect(getWishLists).toHaveBeenCalled();
});

test('a product that can’t be removed stays, and the customer learns why', async () => {
  const { state, eans, tell } = begin({
    removeFromWishList: async () => ({ kind: 'refused', reason: 'Not today.', data: null }),
  });
  state().follow(listOf(['1', '2']));
  await answer(0);
  await state().remove('2');
  expect(eans()).toEqual(['1', '2']);
  expect(state().removals.size).toBe(0);
  expect(tell).toHaveBeenCalledWith('Not today.');
});

test('a product that can’t be put back can be tried again, and the customer learns why', async () => {
  const { state, tell } = begin({
    removeFromWishList: async () => ({ kind: 'done', data: null }),
    addToWishList: async () => ({ kind: 'refused', reason: 'Not today.', data: null }),
  });
  state().follow(listOf(['1', '2']));
  await answer(0);
  await state().remove('2');
  await state().undo('2');
  expect(state().removals.get('2')).toBe('gone');
  expect(tell).toHaveBeenCalledWith('Not today.');
});

test('a list of which the overview holds only the first products is read as a whole', async () => {
  const { state, eans } = begin({ wishListSelector: async () => listOf(['1', '2', '3']) });
  // Two entries against a count of 3 make `isWhole` false, so the EANs come from
  // `wishListSelector`.
  state().follow({ ...listOf(['1', '2']), numOfItems: 3 });
  await answer(0);
  expect(eans()).toEqual(['1', '2', '3']);
});
