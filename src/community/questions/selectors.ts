/*
 * Reads questions, answers, comments, members' posts and the standing of their requests from the
 * store. Listings hold only ids, while the records lie by id under `communities`, so a list is
 * made by joining the two. What is missing gives undefined, null or a shared empty value instead
 * of an error. The shared empty values matter: a new array or object on each call would look like
 * a change to whatever compares by reference.
 */
import { createSelector } from '@reduxjs/toolkit';
import { emptyList, emptyRecord } from '#/core/fallbacks';
import type { RootState } from '#/core/store/rootState';
import { type PostList, postListKey } from '../members/posts/postLists';
import type { Answer } from '../records/answer';
import type { Comment } from '../records/comment';
import type { Id } from '../records/ids';
import type { MemberPost } from '../records/memberPost';
import type { FilterName, SortName } from './feeds/sorting';

// Questions

type OfQuestion = { questionId: Id };

export const questionsListSelector = ({ communities }: RootState) => communities.questions;
/**
 * Gives undefined for a question that hasn't been stored, so callers have to allow for it.
 */
export const questionSelector = (state: RootState, { questionId }: OfQuestion) =>
  questionsListSelector(state)[questionId];

/** A question that isn't known leaves a gap. */
export const filterQuestionsByIdsSelector = createSelector(
  [questionsListSelector, (_: RootState, { ids }: { ids: readonly Id[] }) => ids],
  (questions, ids) => ids.filter((id) => id !== '').map((id) => questions[id]),
);

/** Those of the feed of all categories. */
export const questionsListFilterSelector = (state: RootState) =>
  filterQuestionsByIdsSelector(state, { ids: state.listings.communityLists.homeQuestionsList.ids });

export type CategoryFeed = { categoryId: Id; sort: SortName; filter: FilterName };

/**
 * All three parts are needed, since each sort and filter of a category has a list of its own.
 * Whatever stores a list must build its key in this same form, or the list is read as empty.
 */
export const categoryListKey = ({ categoryId, sort, filter }: CategoryFeed) => `${filter}-${sort}-${categoryId}`;

/**
 * A feed that was never stored looks the same here as one without questions; only the request's
 * status can tell them apart. The object passed on is new each time, but just its ids enter the
 * join, so it causes no new list by itself.
 */
export const questionsListCategorySelector = (state: RootState, feed: CategoryFeed) =>
  filterQuestionsByIdsSelector(state, {
    ids: state.listings.communityLists.categoryQuestionsList[categoryListKey(feed)]?.ids ?? emptyList,
  });

// Answers

type OfAnswer = { answerId: Id };

export const answersListSelector = ({ communities }: RootState) => communities.answers;
/**
 * An answer that is handed over wins over the stored one, so a card can show an answer that the
 * store doesn't hold.
 */
export const answerSelector = (state: RootState, { answerId, answer }: OfAnswer & { answer?: Answer }) =>
  answer ?? answersListSelector(state)[answerId];

/** Makes a selector for each card: it gives the same list until the question's latest answers change. */
export const recentAnswersSelector = () =>
  createSelector(
    [
      (state: RootState, question: OfQuestion) => questionSelector(state, question)?.recentAnswerIds ?? emptyList,
      answersListSelector,
    ],
    (ids: readonly Id[], answers) => ids.flatMap((id) => answers[id] ?? []),
  );

/**
 * Goes from the answer to its `questionId` and from there to the question. It gives undefined when
 * either isn't stored, which is why the selectors built on it have fallbacks.
 */
export const questionFromAnswerSelector = (state: RootState, { answerId }: OfAnswer) =>
  questionsListSelector(state)[answersListSelector(state)[answerId]?.questionId ?? ''];
/** @public */ export const questionTitleSelector = (state: RootState, answer: OfAnswer) =>
  questionFromAnswerSelector(state, answer)?.title ?? '';
/** @public */ export const communityFromAnswertSelector = (state: RootState, { answerId }: OfAnswer) =>
  state.communities.interests[answersListSelector(state)[answerId]?.communityId ?? ''];
/** @public */ export const communityFromQuestionSelector = (state: RootState, question: OfQuestion) =>
  state.communities.interests[questionSelector(state, question)?.communityId ?? ''];

// What members have asked, answered and agreed with

/** The customer's own posts, unless another member is named. Who isn't known in the community sees none. */
export const userPostSelector = (
  { user, listings }: RootState,
  { uid = user.profile?.uid, ...list }: Partial<PostList> & Pick<PostList, 'sort'>,
): readonly MemberPost[] =>
  (uid && listings.communityLists.userPostsList[postListKey({ uid, ...list })]?.ids) || emptyList;

// Comments

export const commentListSelector = (
  { communities }: RootState,
  { answerId }: OfAnswer,
): Readonly<Record<Id, Comment>> => communities.comments[answerId] ?? emptyRecord;
/** @public */ export const commentSelector = (
  state: RootState,
  { answerId, commentId }: OfAnswer & { commentId: Id },
) => commentListSelector(state, { answerId })[commentId] ?? null;

// How the requests for them stand

type OfId = { id: Id };

/**
 * There is one home feed, so its status has no id and its entry must exist from the start.
 */
export const communityHomeFeedApiStatusSelector = ({ yarnix }: RootState) => yarnix.api.communityHomeFeed.requestStatus;
/**
 * Kept for each id apart, so that one category's loading doesn't show in another. Null means that
 * no request is recorded for this id, as in the selectors for answers and comments below.
 */
export const communityCategoryFeedApiStatusSelector = ({ yarnix }: RootState, { id }: OfId) =>
  yarnix.api.communityCategoryFeed[id]?.requestStatus ?? null;
export const questionAnswersFeedApiStatusSelector = ({ yarnix }: RootState, { id }: OfId) =>
  yarnix.api.questionAnswersFeed[id]?.requestStatus ?? null;
export const recommendBookCommentsApiStatusSelector = ({ yarnix }: RootState, { id }: OfId) =>
  yarnix.api.recommendBookComments[id]?.requestStatus ?? null;
/**
 * A single status shared by all answers; it doesn't tell which answer's members were asked for.
 */
export const fetchMembersForAnswerStatusSelector = ({ yarnix }: RootState) =>
  yarnix.api.fetchMembersForAnswer.requestStatus;
/** Without a member, for the customer's own posts. */
export const fetchUserPostApiStatusSelector = ({ yarnix, user }: RootState, { uid }: { uid?: string } = {}) =>
  yarnix.api.fetchUserPostApiStatus[uid ?? user.profile?.uid ?? '']?.requestStatus ?? null;
