import { bookSelector } from '#/catalog/selectors';
import { change, type Outcome, problemOf } from '#/core/change';
import { whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import {
  collectionsRemoveOneForLocalUserAction,
  collectionsSetForLocalUserAction,
  collectionsSetForYarnixUserAction,
  collectionsSetOneForLocalUserAction,
} from '../libraryActions';
import { collectionsByYarnixUserIdApiAction, collectionsForLocalUserApiActions } from '../requests';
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
import {
  ensureNoOtherCallForMyCollectionList,
  ensureNoOtherCallForYarnixUserId,
  myCollectionsSelector,
} from './collectionSelectors';

/** Loads the lists of a member, or the customer's own. Gives whether they are there. */
export const fetchCollectionsAction =
  (yarnixUserId?: string): ActionFunction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const mayStart = yarnixUserId
      ? ensureNoOtherCallForYarnixUserId(getState(), yarnixUserId)
      : ensureNoOtherCallForMyCollectionList(getState());
    if (!mayStart) return false;
    const status = yarnixUserId ? collectionsByYarnixUserIdApiAction(yarnixUserId) : collectionsForLocalUserApiActions;
    const { ok } = await dispatchApiCall(dispatch, status, async () => {
      const reply = await whileCustomerStays(getCollections(yarnixUserId), getCancelledAPIResponse);
      if (!reply.ok) return reply;
      const loaded = normalizeCollectionListReponse(reply.data);
      dispatch(
        yarnixUserId
          ? collectionsSetForYarnixUserAction({ ...loaded, yarnixUserId })
          : collectionsSetForLocalUserAction(loaded),
      );
      return reply;
    });
    return ok;
  };

type Change<Reply> = {
  send: () => Promise<ApiResponse<Reply>>;
  /** Keeps what has changed. */
  onDone: (reply: Reply | null) => void;
  /** Finds the change in the customer's lists when the reply got lost. */
  isIn: (mine: Collection[]) => boolean;
  once?: string;
};

/** Leads the request's status, which also keeps why it went wrong. Null when another change is still under way. */
const changeMyCollections =
  <Reply>({ send, onDone, isIn, once }: Change<Reply>): ActionFunction<Promise<Outcome<Reply> | null>> =>
  async (dispatch, getState) => {
    if (!ensureNoOtherCallForMyCollectionList(getState())) return null;
    const { actions, types } = collectionsForLocalUserApiActions;
    dispatch(actions.inProgress);

    const outcome = await change(send, {
      once,
      judge: (reply) => ({ success: reply.ok, errorMessage: bodyOf(reply).response?.message }),
      async hasHappened() {
        const { ok, data } = await getCollections();
        if (!ok) return undefined;
        const mine = normalizeCollectionListReponse(data);
        dispatch(collectionsSetForLocalUserAction(mine));
        return isIn(mine.collections);
      },
    });
    if (outcome.kind === 'dropped') return outcome;
    if (outcome.kind === 'done') onDone(outcome.data);
    dispatch(
      outcome.kind === 'done' ? actions.success : { type: types.failed, payload: { error: problemOf(outcome) } },
    );
    return outcome;
  };

/** Keeps a list as the service has it now. */
const storeAction =
  (raw: RawCollection | null): ActionFunction =>
  (dispatch) => {
    for (const collection of readList(raw && [raw], normalizeSingleCollectionResponse))
      dispatch(collectionsSetOneForLocalUserAction(collection));
  };

/** Gives the new list's id, or null when there is none. */
export const createCollectionAction =
  (name: string): ActionFunction<Promise<string | null>> =>
  async (dispatch, getState) => {
    const former = getState().nodeJs.collections.localUser;
    const findNew = (mine: Collection[]) => mine.find((each) => each.name === name && !former.includes(each.id));
    const outcome = await dispatch(
      changeMyCollections({
        send: () => createCollection(name),
        onDone: (created) => dispatch(storeAction(created)),
        isIn: (mine) => findNew(mine) !== undefined,
        once: `collection ${name}`,
      }),
    );
    if (outcome?.kind !== 'done') return null;
    return outcome.data?._id ?? findNew(myCollectionsSelector(getState()))?.id ?? null;
  };

export const updateCollectionAction =
  (id: string, { books, ...others }: CollectionChanges): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const changedBooks = Object.entries(books ?? {}).map(([ean, book]) => [ean, book && bookSelector(state, { ean })]);
    const changes = { ...others, ...(books && { books: Object.fromEntries(changedBooks) }) };
    await dispatch(
      changeMyCollections({
        send: () => updateCollection(id, changes),
        onDone: (changed) => dispatch(storeAction(changed)),
        isIn: (mine) => mine.some((collection) => collection.id === id && hasAll(collection, changes)),
      }),
    );
  };

const hasAll = (collection: Collection, { books = {}, ...others }: CollectionChanges) =>
  Object.entries(books).every(([ean, book]) => Boolean(book) === ean in collection.books) &&
  Object.entries(others).every(([field, value]) => collection[field as keyof typeof others] === value);

/** Changes several lists together, by their ids. */
export const updateCollectionsAction =
  (changesById: Record<string, CollectionChanges>): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!ensureNoOtherCallForMyCollectionList(getState())) return;
    await dispatchApiCall(dispatch, collectionsForLocalUserApiActions, async () => {
      const calls = Object.entries(changesById).map(([id, changes]) => updateCollection(id, changes));
      const replies = await whileCustomerStays(Promise.all(calls), () => []);
      for (const { ok, data } of replies) if (ok) dispatch(storeAction(data));
      return replies.find(({ ok }) => !ok) ?? replies[0] ?? getCancelledAPIResponse();
    });
  };

export const deleteCollectionAction =
  (id: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      changeMyCollections({
        send: () => deleteCollection(id),
        onDone: () => dispatch(collectionsRemoveOneForLocalUserAction(id)),
        isIn: (mine) => mine.every((collection) => collection.id !== id),
      }),
    );
  };
