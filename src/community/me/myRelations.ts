/*
 * Keeps lists of ids for what the customer follows, likes and agrees with, and fills them from the
 * community. idList builds a reducer together with its add and remove actions, and the reducers
 * are combined into one part of the user's state. The two fetch actions replace whole lists, while
 * the add and remove actions change one id at a time. Agreements come by a call of their own; the
 * other relations arrive together and are shared out among four lists.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import type { RootState } from '#/core/store/rootState';
import type { Id } from '../records/ids';
import { type Relations, yarnixGetAgreedAnswers, yarnixGetRelations } from './relationCalls';
import { myCommunityIdSelector } from './selectors';

declare module '#/core/store/rootState' {
  interface UserState {
    /**
     * Derived from the reducer, so a list added to combineReducers shows up in the state's type by
     * itself.
     */
    community: ReturnType<typeof myRelationsReducer>;
  }
}

export const SET_MY_FAVORITE_CATEGORIES = 'MY_USER__FAVORITE_CATEGORIES_SET';
const SET_AGREE_ANSWERS = 'ANSWER__AGREE_ANSWERS_SET';
const SET_MY_RELATIONS = 'USER__MY_RELATIONS_SET';

export const setMyFavoriteCommunitiesAction = createAction<Id[]>(SET_MY_FAVORITE_CATEGORIES);
export const setAgreeAnswers = createAction<{ answerIds: Id[] }>(SET_AGREE_ANSWERS);
const setMyRelations = createAction<Relations>(SET_MY_RELATIONS);

/** Ids that come and go one by one, with the two actions that see to it. Both name the id in the same field. */
function idList<Field extends string>(
  field: Field,
  types: [added: string, removed: string],
  replacement: Record<string, (ids: Id[], payload: never) => Id[]>,
) {
  // The order matters: the adding type comes first, the removing one second.
  const [added, removed] = types;
  const reducer = makeReducer<Id[]>([], {
    // Doesn't look whether the id is there already, so adding it twice holds it twice.
    [added]: (ids, payload: Record<Field, Id>) => [...ids, payload[field]],
    // Takes out every copy of the id, and changes nothing in content if there is none.
    [removed]: (ids, payload: Record<Field, Id>) => ids.filter((id) => id !== payload[field]),
    ...replacement,
  });
  return { add: createAction<Record<Field, Id>>(added), remove: createAction<Record<Field, Id>>(removed), reducer };
}

/**
 * Several reducers answer to this one action, and each takes its own field from the same payload.
 * One dispatch thus renews all of them together.
 */
const from = (relation: keyof Relations) => ({
  [SET_MY_RELATIONS]: (_: Id[], relations: Relations) => relations[relation],
});

/**
 * Agreements aren't part of Relations, so this list has a replacing action of its own instead of
 * `from`.
 */
const agreedAnswers = idList('answerId', ['ANSWER__AGREE_ANSWER_SET', 'ANSWER__AGREE_ANSWER_UNSET'], {
  [SET_AGREE_ANSWERS]: (_, { answerIds }: { answerIds: Id[] }) => answerIds,
});
const questionNotifications = idList(
  'questionId',
  ['USER__QUESTION_NOTIFICATION_SET', 'USER__QUESTION_NOTIFICATION_UNSET'],
  from('followedQuestions'),
);
const answerNotifications = idList(
  'answerId',
  ['USER__ANSWER_NOTIFICATION_SET', 'USER__ANSWER_NOTIFICATION_UNSET'],
  from('followedAnswers'),
);
const followedUsers = idList('uid', ['USER__USER_FOLLOW', 'USER__USER_UNFOLLOW'], from('followedMembers'));
const likedComments = idList(
  'commentId',
  ['COMMENT__LIKED_COMMENT_SET', 'COMMENT__LIKED_COMMENT_UNSET'],
  from('likedComments'),
);

export const { add: setAgreeAnswer, remove: unsetAgreeAnswer } = agreedAnswers;
export const { add: setFollowQuestion, remove: unsetFollowQuestion } = questionNotifications;
export const { add: setFollowAnswer, remove: unsetFollowAnswer } = answerNotifications;
/**
 * The actions named after comments carry the uid of a member and change followedUsers.
 */
export const { add: followUserComment, remove: unfollowUserComment } = followedUsers;
export const { add: setLikeComment, remove: unsetLikeComment } = likedComments;

/** What and whom the customer follows and likes in the reading community. */
export const myRelationsReducer = combineReducers({
  agreedAnswers: agreedAnswers.reducer,
  favoriteCategories: makeReducer<Id[]>([], { [SET_MY_FAVORITE_CATEGORIES]: (_, categoryIds: Id[]) => categoryIds }),
  questionNotifications: questionNotifications.reducer,
  followedUsers: followedUsers.reducer,
  likedComments: likedComments.reducer,
  answerNotifications: answerNotifications.reducer,
});

export const fetchAgreedAnswersAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const uid = myIdInSession(getState());
  // Without a session or an id, `uid` is falsy and no request is made.
  const answerIds = uid && (await yarnixGetAgreedAnswers(uid));
  // Null leaves the held list as it is. An empty array is truthy, so it does go through and clears
  // the list.
  if (answerIds) dispatch(setAgreeAnswers({ answerIds }));
};

export const fetchMyRelationsAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const uid = myIdInSession(getState());
  const relations = uid && (await yarnixGetRelations(uid));
  // A reply without any relations is still an object of empty lists, and empties what the app
  // held.
  if (relations) dispatch(setMyRelations(relations));
};

/** Only who has a session in the community is asked about. */
const myIdInSession = ({ yarnix }: RootState) => yarnix.session.active && myCommunityIdSelector();
