/*
 * Defines the action types and creators through which the library's changes reach the store: book
 * lists, uninteresting books, the profile record and the e-reader library. Thunks such as those
 * for the profile dispatch them once a reply is in, and reducers match on the type constants.
 * Several payloads carry books by EAN beside the main data, so that one action delivers both.
 */
import type { BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import type { NodeJsProfile } from '#/customer/session/sessionPayloads';
import type { Collection } from './collections/collection';
import type { PagelynLockerEntry } from './profileCalls';

// What happens in the customer's library. Slices of several features follow it.

type BooksByEan = Record<string, BookModel>;

export const COLLECTIONS_SET_FOR_YARNIX_USER = 'COLLECTIONS_SET_FOR_YARNIX_USER';
export const COLLECTIONS_SET_FOR_LOCAL_USER = 'COLLECTIONS_SET_FOR_LOCAL_USER';
/**
 * The value has a double underscore that the constant's name lacks, as has the one for removal, so
 * match on the constants and not on typed-out strings.
 */
export const COLLECTIONS_SET_ONE_FOR_LOCAL_USER = 'COLLECTIONS__SET_ONE_FOR_LOCAL_USER';
export const COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER = 'COLLECTIONS__REMOVE_ONE_FOR_LOCAL_USER';

export type MyCollections = { collections?: Collection[]; books: BooksByEan };
/**
 * `Required` makes `collections` mandatory here, while the customer's own payload may bring books
 * alone.
 */
export type MembersCollections = Required<MyCollections> & { yarnixUserId: string };

export const collectionsSetForYarnixUserAction = createAction<MembersCollections>(COLLECTIONS_SET_FOR_YARNIX_USER);
export const collectionsSetForLocalUserAction = createAction<MyCollections>(COLLECTIONS_SET_FOR_LOCAL_USER);
export const collectionsSetOneForLocalUserAction = createAction<Collection>(COLLECTIONS_SET_ONE_FOR_LOCAL_USER);
/** By the list's id. */
export const collectionsRemoveOneForLocalUserAction = createAction<string>(COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER);

/** The EANs of all books that don't interest the customer. */
export const SET_NOT_INTERESTED = 'SET_NOT_INTERESTED';
export const CLEAR_NOT_INTERESTED = 'CLEAR_NOT_INTERESTED';
export const setNotInterestedAction = createAction<string[]>(SET_NOT_INTERESTED);
/**
 * Needs no payload, since it concerns the whole list.
 */
export const clearNotInterestedActions = createAction(CLEAR_NOT_INTERESTED);

// The customer's record at the profile backend, and what they own on the e-reader

export const SET_MY_NODE_PROFILE = 'MY_USER__NODE_PROFILE_SET';
export const SET_USER_PAGELYN_LIBRARY = 'SET_USER_PAGELYN_LIBRARY';

/**
 * `uid` tells whose library it is, and the reducer files the list under it.
 */
export type PagelynLibrary = { uid: string; pagelynList: PagelynLockerEntry[]; books: BooksByEan };

export const nodeProfileForLocalUserSetAction = createAction<{ nodeProfile: NodeJsProfile; books: BooksByEan }>(
  SET_MY_NODE_PROFILE,
);
export const setUserPagelynLibraryAction = createAction<PagelynLibrary>(SET_USER_PAGELYN_LIBRARY);
