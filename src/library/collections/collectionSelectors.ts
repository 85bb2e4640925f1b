/*
 * Reads lists of books out of the store, where ids are kept by owner and the lists themselves in
 * one record by id. The selectors for an owner look the ids up in that record, and those for a
 * book or for a membership start from the customer's own lists. Selectors made with createSelector
 * give the same result until their inputs change; the plain functions work it out on each call.
 */
import { createSelector } from '@reduxjs/toolkit';
import { emptyList, emptyRecord } from '#/core/fallbacks';
import { ensureNoCallInProgress, RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import type { Collection } from './collection';

type OfCollection = { collectionId: string };
type OfBook = { ean: string };
type OfMember = { yarnixUserId: string };

/**
 * Holds the customer's lists and those of other members alike, so finding a list here doesn't tell
 * whose it is.
 */
export const collectionsById = ({ nodeJs }: RootState) => nodeJs.collections.list;

/**
 * An id without an entry becomes an empty array, which flatMap drops, so the result can be shorter
 * than ids. It is a new array, which lets myCollectionsSelector sort it in place without touching
 * the store.
 */
const existing = (ids: readonly string[], collections: Record<string, Collection>) =>
  ids.flatMap((id) => collections[id] ?? []);

/** The customer's own, by name: capitals come before small letters. */
export const myCollectionsSelector = createSelector(
  [({ nodeJs }: RootState) => nodeJs.collections.localUser, collectionsById],
  (ids, collections) => existing(ids, collections).sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name))),
);

/**
 * The order is that of the stored ids. The fallback is a shared constant because a fresh array on
 * each call would count as a changed input and undo the memoizing.
 */
export const collectionsForYarnixUserIdSelector = createSelector(
  [
    ({ nodeJs }: RootState, { yarnixUserId }: OfMember) => nodeJs.collections.byYarnixUserId[yarnixUserId] ?? emptyList,
    collectionsById,
  ],
  existing,
);

/** Those of a member, or the customer's own. */
export const getAllCollectionsSelector = (
  state: RootState,
  { isLocal, yarnixId = '' }: { isLocal: boolean; yarnixId?: string },
) => (isLocal ? myCollectionsSelector(state) : collectionsForYarnixUserIdSelector(state, { yarnixUserId: yarnixId }));

/**
 * An id that isn't in the store gives an empty record, so a caller can read any field but must
 * expect it to be undefined.
 */
export const collectionSelector = (state: RootState, { collectionId }: OfCollection): Partial<Collection> =>
  collectionsById(state)[collectionId] ?? emptyRecord;

export function bookListOf(books: Collection['books']) {
  return Object.values(books).map(({ ean, added }) => ({ ean, addedDate: added }));
}

/**
 * Falls back to the shared record, so that the two selectors below see the same input for as long
 * as a list is unknown.
 */
const booksOfCollection = (state: RootState, ofCollection: OfCollection): Collection['books'] =>
  collectionSelector(state, ofCollection).books ?? emptyRecord;

/**
 * Object.keys makes a new array each time it runs; memoized on the books record, the same array
 * comes back until that record is replaced.
 */
export const collectionBookEanSelector = createSelector([booksOfCollection], Object.keys);
/** @public */ export const collectionBookListSelector = createSelector([booksOfCollection], bookListOf);

/** Nothing for a list that isn't the customer's. */
export const isMyCollectionSelector = (state: RootState, { collectionId }: OfCollection) =>
  myCollectionsSelector(state).some(({ id }) => id === collectionId) || undefined;

/**
 * A book is on a list when the list's books hold an entry under its EAN. The order by name is that
 * of myCollectionsSelector.
 */
export const myCollectionsForBookSelector = (state: RootState, { ean }: OfBook) =>
  myCollectionsSelector(state).filter(({ books }) => books[ean]);
/** @public */ export const myCollectionIdsForBookSelector = (state: RootState, book: OfBook) =>
  myCollectionsForBookSelector(state, book).map(({ id }) => id);
/** @public */ export const myCollectionsEansSelector = (state: RootState) => [
  ...new Set(myCollectionsSelector(state).flatMap(({ books }) => Object.keys(books))),
];

export const isBusyMyCollectionsSelector = ({ nodeJs }: RootState) =>
  nodeJs.api.myCollections.requestStatus === RequestStatus.FETCHING;
/** @public */ export const isBusySingleBookListMembershipSelector = (state: RootState) =>
  isBusyMyCollectionsSelector(state) || state.nodeJs.api.myProfile.requestStatus === RequestStatus.FETCHING;

/** The customer's lists change one at a time. */
export const ensureNoOtherCallForMyCollectionList = ({ nodeJs }: RootState) =>
  ensureNoCallInProgress('localUserApiActions', nodeJs.api.myCollections);
/** @public */ export const ensureNoOtherCallForYarnixUserId = ({ nodeJs }: RootState, yarnixUserId: string) =>
  ensureNoCallInProgress('collectionsByYarnixUserIdApiAction', nodeJs.api.collectionsByYarnixUser[yarnixUserId]);

// No book tells yet on which lists it is

/** @public */ export const getNumberOfCollectionsBookAddedToSelector = () => 0;
/** @public */ export const isBookAddedToAnyListSelector = () => false;
