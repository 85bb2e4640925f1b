/*
 * Reads members, their follow lists and the state of the related requests from the store. Members
 * lie under users, the lists under listings, and the request states under yarnix.api, each looked
 * up by member id where there is one. Unknown ids yield shared empty values instead of undefined.
 */
import { emptyList, emptyRecord } from '#/core/fallbacks';
import type { RootState } from '#/core/store/rootState';

type Member = RootState['users'][string];

/** @public */ export const membersSelector = ({ users }: RootState) => users;
/**
 * The fallback is one shared object: a fresh {} would differ on each call and make useSelector
 * render again without need.
 */
export const memberSelector = ({ users }: RootState, { id }: { id: string }): Member => users[id] ?? emptyRecord;
/**
 * Gives an empty string both for a stranger and for a member whose profile hasn't come.
 */
export const memberNameSelector = ({ users }: RootState, { uid }: { uid: string }) => users[uid]?.profile?.name ?? '';
/** @public */ export const filterMembersByIdsSelector = ({ users }: RootState, { ids = [] }: { ids?: string[] }) =>
  ids.flatMap((id) => users[id] ?? []);

/**
 * A member may be known without a profile, so both steps are optional.
 */
export const yarnixProfileSelector = ({ users }: RootState, { yarnixId }: { yarnixId: string }) =>
  users[yarnixId]?.profile ?? emptyRecord;
/** @public */ export const yarnixNodeProfileSelector = ({ users }: RootState, yarnixId: string) =>
  users[yarnixId]?.nodeProfile ?? emptyRecord;
/** @public */ export const favoriteCategoriesForYarnixUserId = (
  { users }: RootState,
  { yarnixId }: { yarnixId: string },
) => users[yarnixId]?.community?.favoriteCategories ?? emptyList;

/**
 * Gives ids, not members; an empty list can mean nobody followed or a list not loaded yet.
 */
export const getUserFollowingListSelector = ({ listings }: RootState, { uid }: { uid: string }) =>
  listings.users.following[uid]?.ids ?? emptyList;
export const getUserFollowersListSelector = ({ listings }: RootState, { uid }: { uid: string }) =>
  listings.users.followers[uid]?.ids ?? emptyList;

/**
 * Null means that no request is recorded for this member.
 */
export const userFollowingApiRequestStatusSelector = ({ yarnix }: RootState, { uid }: { uid: string }) =>
  yarnix.api.userFollowing[uid]?.requestStatus ?? null;
export const userFollowersApiRequestStatusSelector = ({ yarnix }: RootState, { uid }: { uid: string }) =>
  yarnix.api.userFollowers[uid]?.requestStatus ?? null;
/** @public */ export const fetchMemberApiRequestSelector = ({ yarnix }: RootState) =>
  yarnix.api.fetchMembers.requestStatus;
