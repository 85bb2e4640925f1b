/*
 * Creates, once when the module loads, the action sets by which the store follows requests to the
 * profile backend. Requests made for a given user id use the maker with an id payload, the others
 * the plain one.
 */
import { makeApiActions, makeApiActionsWithIdPayloadMaker } from '#/core/store/requestStatus';

// The requests to the profile backend of which the store knows how they stand.

export const collectionsByYarnixUserIdApiAction = makeApiActionsWithIdPayloadMaker(
  'collectionsByYarnixUserIdApiAction',
  'COLLECTIONS__LIST_FOR_YARNIX_USER_API',
);
/**
 * The first argument may differ from the constant's name, so search for both when tracing an
 * action.
 */
export const collectionsForLocalUserApiActions = makeApiActions(
  'localUserApiActions',
  'COLLECTIONS__LIST_FOR_LOCAL_USER_API',
);
export const nodeProfileByYarnixUserIdApiAction = makeApiActionsWithIdPayloadMaker(
  'nodeProfileByYarnixUserIdApiAction',
  'NODE_PROFILE__FOR_YARNIX_USER_API',
);
export const nodeProfileForLocalUserApiActions = makeApiActions(
  'nodeProfileLocalUserApiAction',
  'NODE_PROFILE__FOR_LOCAL_USER_API',
);
export const setBookAsNotInterestedActions = makeApiActions(
  'setBookAsNotInterested',
  'HOME__SET_BOOK_AS_NOT_INTERESTED',
);
export const clearNotInterestedList = makeApiActions('clearNotInterested', 'CLEAR__NOT_INTERESTED');
export const pagelynLockerApiActions = makeApiActions('pagelynLockerApiActions', 'PAGELYN_LOCKER_API_ACTIONS');
/**
 * Goes by 'privacy' in the store's actions, not by the constant's name.
 */
export const updateProfileApiAction = makeApiActions('privacy', 'UPDATE__PRIVACY');
