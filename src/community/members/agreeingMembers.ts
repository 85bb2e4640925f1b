/*
 * Finds out who agrees with an answer, by loading its comments and then a profile for each
 * distinct creator of an agreeing one. The action does the loading and reports how it went, while
 * the selector reads the finished list from the store. The comments have to come first, since the
 * uids are taken from them.
 */
import { createSelector } from '@reduxjs/toolkit';
import { emptyList } from '#/core/fallbacks';
import type { ActionFunction } from '#/core/store/actions';
import { makeApiActions, RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import type { PageResult } from '../client/pageResult';
import { fetchCommentAction } from '../questions/loaders';
import {
  commentListSelector,
  fetchMembersForAnswerStatusSelector,
  recommendBookCommentsApiStatusSelector,
} from '../questions/selectors';
import type { Id } from '../records/ids';
import { fetchMemberAction } from './members';

const fetchMemberForAnswerActions = makeApiActions('fetchMemberForAnswerAction', 'COMMUNITY_ANSWER_FOR_MEMBER');

/** Who agrees with an answer has left a comment of its own kind. */
const agreeingUidsSelector = createSelector(commentListSelector, (comments) => [
  ...new Set(Object.values(comments).flatMap(({ isAgreedNote, creator }) => (isAgreedNote ? creator.uid : []))),
]);

/** Loads the members who agree with an answer. */
export const fetchMemberForAnswerAction =
  (answerId: Id): ActionFunction<Promise<PageResult>> =>
  async (dispatch, getState) => {
    await dispatch(fetchCommentAction(answerId));
    // Still FETCHING after the wait counts as a closed community further down.
    const comments = recommendBookCommentsApiStatusSelector(getState(), { id: answerId });
    const { inProgress, success } = fetchMemberForAnswerActions.actions;
    dispatch(inProgress);
    // Reads the state anew, as the comments arrived during the wait above.
    const uids = agreeingUidsSelector(getState(), { answerId });
    const areThere = await Promise.all(uids.map((uid) => dispatch(fetchMemberAction(uid))));
    dispatch(success);
    if (comments === RequestStatus.FETCHING) return 'closed';
    // With no uids every() is true, so an answer nobody agrees with is 'loaded', not 'failed'.
    return comments === RequestStatus.SUCCESS && areThere.every(Boolean) ? 'loaded' : 'failed';
  };

/** All of them or, until each is known, none. */
export const membersForAnswerSelector = createSelector(
  [agreeingUidsSelector, ({ users }: RootState) => users, fetchMembersForAnswerStatusSelector],
  (uids, users, status) => {
    // An unknown member drops out here: three uids with two profiles give lengths 3 and 2, and so
    // the empty list.
    const members = uids.flatMap((uid) => users[uid]?.profile ?? []);
    return status === RequestStatus.SUCCESS && members.length === uids.length ? members : emptyList;
  },
);
