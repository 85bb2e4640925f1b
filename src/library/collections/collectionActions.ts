/*
 * Holds the store actions that load, create, change and delete lists of books, and puts what the
 * service replies into the store. Changes to a single list go through changeMyCollections, which
 * shows the expected result early and uses isIn to look for the change when the reply got lost.
 * Loads of the customer's own lists and their changes take turns in one queue, so that an old
 * reply can't overwrite a newer change. updateCollectionsAction goes its own way and shows nothing
 * before the service has answered.
 */
import { bookSelector } from '#/catalog/selectors';
import { whileCustomerStays } from '#/core/customer';
import { getCancelledAPIResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import {
  collectionsSetForLocalUserAction,
  collectionsSetForYarnixUserAction,
  collectionsSetOneForLocalUserAction,
} from '../libraryActions';
import { collectionsByYarnixUserIdApiAction, collectionsForLocalUserApiActions } from '../requests';
import { changeMyCollections, inTurn, type OnProblem } from './changeMyCollections';
import {
  type Collection,
  normalizeCollectionListReponse,
  normalizeSingleCollectionResponse,
  type RawCollection,
} from './collection';
import {
  type CollectionChanges,
  createCollection,
  deleteCollection,
  getCollections,
  updateCollection,
} from './collectionCalls';
import { collectionsById, ensureNoOtherCallForMyCollectionList, myCollectionsSelector } from './collectionSelectors';

/** Loads the lists of a member, or the customer's own. Gives whether they are there. */
export const fetchCollectionsAction =
  (yarnixUserId?: string): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const status = yarnixUserId ? collectionsByYarnixUserIdApiAction(yarnixUserId) : collectionsForLocalUserApiActions;
    const load = () => dispatchApiCall(dispatch, status, () => getCollections(yarnixUserId));
    // Another member's lists aren't touched by the customer's changes, so they needn't wait in the
    // queue. When loading fails, the store keeps what it had.
    const { ok, data } = await (yarnixUserId ? load() : inTurn(load));
    if (!ok) return false;
    const loaded = normalizeCollectionListReponse(data);
    dispatch(
      yarnixUserId
        ? collectionsSetForYarnixUserAction({ ...loaded, yarnixUserId })
        : collectionsSetForLocalUserAction(loaded),
    );
    return true;
  };

/** Keeps a list as the service has it now. */
const storeAction =
  (raw: RawCollection | null): ActionFunction =>
  (dispatch) => {
    // readList takes an array or null, so a single record is wrapped and a null reply is passed on
    // as it is.
    for (const collection of readList(raw && [raw], normalizeSingleCollectionResponse))
      dispatch(collectionsSetOneForLocalUserAction(collection));
  };

/** Gives the new list's id, or null when there is none. */
export const createCollectionAction =
  (name: string, onProblem?: OnProblem): ActionFunction<Promise<string | null>> =>
  async (dispatch, getState) => {
    // Must be read before the change. A look after a lost reply replaces the customer's lists, and
    // the new id would then count as an old one.
    const former = getState().nodeJs.collections.localUser;
    // The name alone isn't enough, since an older list may bear it too. With former ids ['b'], a
    // list "n" of the right name is the new one.
    const findNew = (mine: Collection[]) => mine.find((each) => each.name === name && !former.includes(each.id));
    const outcome = await dispatch(
      changeMyCollections({
        send: () => createCollection(name),
        onDone: (created) => dispatch(storeAction(created)),
        isIn: (mine) => findNew(mine) !== undefined,
        once: `collection ${name}`,
        onProblem,
      }),
    );
    if (outcome?.kind !== 'done') return null;
    // When the reply got lost but the look found the list, there is no record with an id. The look
    // has put the lists into the store, so the id is searched there.
    return outcome.data?._id ?? findNew(myCollectionsSelector(getState()))?.id ?? null;
  };

export const updateCollectionAction =
  (id: string, { books, ...others }: CollectionChanges, onProblem?: OnProblem): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    // Null stays null and means removal. Other books are replaced by what the store knows of them,
    // so the service gets their details.
    const changedBooks = Object.entries(books ?? {}).map(([ean, book]) => [ean, book && bookSelector(state, { ean })]);
    // Without books in the change the key is left out, so a mere renaming sends none.
    const changes = { ...others, ...(books && { books: Object.fromEntries(changedBooks) }) };
    // May be undefined for a list that isn't in the store. Then nothing is shown early, and the
    // service's reply is what brings it in.
    const collection = collectionsById(state)[id];
    await dispatch(
      changeMyCollections({
        send: () => updateCollection(id, changes),
        list: { id, expected: collection && withChanges(collection, changes) },
        onDone: (changed) => dispatch(storeAction(changed)),
        isIn: (mine) => mine.some((collection) => collection.id === id && hasAll(collection, changes)),
        onProblem,
      }),
    );
  };

/**
 * Works out the list as it should look after the change, on a copy, since the store's own object
 * must not be altered. Books {1} with the change {1: null, 2: {…}} become {2}. The time added is
 * the phone's until the service's reply replaces it.
 */
function withChanges(collection: Collection, { books: changed = {}, ...others }: CollectionChanges): Collection {
  const books = { ...collection.books };
  for (const [ean, book] of Object.entries(changed)) {
    if (book) books[ean] = { ean, added: new Date().toISOString() };
    else delete books[ean];
  }
  return { ...collection, ...others, books };
}

/**
 * "in" binds tighter than "===", so this compares whether a book was wanted with whether it is
 * there. For {1: null, 2: {…}}, book 1 must be absent and 2 present. Other fields must be strictly
 * equal.
 */
const hasAll = (collection: Collection, { books = {}, ...others }: CollectionChanges) =>
  Object.entries(books).every(([ean, book]) => Boolean(book) === ean in collection.books) &&
  Object.entries(others).every(([field, value]) => collection[field as keyof typeof others] === value);

/** Changes several lists together, by their ids. @public */
export const updateCollectionsAction =
  (changesById: Record<string, CollectionChanges>): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const changes = Object.entries(changesById);
    // Returns before the status is set to in progress, so an empty change doesn't leave it
    // waiting. A change already under way makes this one end without effect.
    if (changes.length === 0 || !ensureNoOtherCallForMyCollectionList(getState())) return;
    await dispatchApiCall(dispatch, collectionsForLocalUserApiActions, async () => {
      // The requests go out side by side but take a single turn in the queue, so no load of the
      // customer's lists runs between them.
      const send = () => Promise.all(changes.map(([id, change]) => updateCollection(id, change)));
      const replies = await inTurn(() => whileCustomerStays(send(), () => []));
      // Successful changes are kept even if others failed. One reply then has to stand for the
      // whole: the first failure if there is one, else the first reply, or a cancelled response
      // when there are none.
      for (const { ok, data } of replies) if (ok) dispatch(storeAction(data));
      return replies.find(({ ok }) => !ok) ?? replies[0] ?? getCancelledAPIResponse();
    });
  };

export const deleteCollectionAction =
  (id: string, onProblem?: OnProblem): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      changeMyCollections({
        send: () => deleteCollection(id),
        list: { id, expected: undefined },
        // Also true for a customer with no lists left, as when the last one was deleted.
        isIn: (mine) => mine.every((collection) => collection.id !== id),
        onProblem,
      }),
    );
  };
