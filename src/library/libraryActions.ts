import type { BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import type { Collection } from './collections/collection';

// What happens in the customer's library. Slices of several features follow it.

type BooksByEan = Record<string, BookModel>;

export const COLLECTIONS_SET_FOR_YARNIX_USER = 'COLLECTIONS_SET_FOR_YARNIX_USER';
export const COLLECTIONS_SET_FOR_LOCAL_USER = 'COLLECTIONS_SET_FOR_LOCAL_USER';
export const COLLECTIONS_SET_ONE_FOR_LOCAL_USER = 'COLLECTIONS__SET_ONE_FOR_LOCAL_USER';
export const COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER = 'COLLECTIONS__REMOVE_ONE_FOR_LOCAL_USER';

export type MyCollections = { collections?: Collection[]; books: BooksByEan };
export type MembersCollections = Required<MyCollections> & { yarnixUserId: string };

export const collectionsSetForYarnixUserAction = createAction<MembersCollections>(COLLECTIONS_SET_FOR_YARNIX_USER);
export const collectionsSetForLocalUserAction = createAction<MyCollections>(COLLECTIONS_SET_FOR_LOCAL_USER);
export const collectionsSetOneForLocalUserAction = createAction<Collection>(COLLECTIONS_SET_ONE_FOR_LOCAL_USER);
/** By the list's id. */
export const collectionsRemoveOneForLocalUserAction = createAction<string>(COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER);

// Books that don't interest the customer, by their EANs

export const SET_NOT_INTERESTED = 'SET_NOT_INTERESTED';
export const CLEAR_NOT_INTERESTED = 'CLEAR_NOT_INTERESTED';
export const FILTER_FEATURE_RECOMMENDATIONS = 'FILTER_FEATURE_RECOMMENDATIONS';
export const RESTORE_FEATURE_RECOMMENDATIONS = 'RESTORE_FEATURE_RECOMMENDATIONS';

/** All of them. */
export const setNotInterestedAction = createAction<string[]>(SET_NOT_INTERESTED);
export const clearNotInterestedActions = createAction(CLEAR_NOT_INTERESTED);
export const filterFeatureRecommendationsAction = createAction<string>(FILTER_FEATURE_RECOMMENDATIONS);
export const restoreFeatureRecommendationsActions = createAction<readonly string[]>(RESTORE_FEATURE_RECOMMENDATIONS);
