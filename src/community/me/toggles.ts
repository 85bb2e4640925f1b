/*
 * Builds the operations that switch a relation between the customer and an id on or off. Each is
 * described by where the app holds its ids, how to ask the community for them, and a step for
 * either direction. The shared toggle picks the direction from the store, sends the request, and
 * records the change only when the outcome is 'done'. Otherwise the store stays as it was, and the
 * caller gets the problem to show.
 */
import { problemOf } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import type { Action, ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { changeInCommunity } from '../client/changeInCommunity';
import type { Id } from '../records/ids';
import {
  followUserComment,
  setAgreeAnswer,
  setFollowAnswer,
  setFollowQuestion,
  setLikeComment,
  unfollowUserComment,
  unsetAgreeAnswer,
  unsetFollowAnswer,
  unsetFollowQuestion,
  unsetLikeComment,
} from './myRelations';
import {
  getAnswerNotifications,
  getQuestionNotifications,
  type Relations,
  stopAnswerNotifications,
  stopQuestionNotifications,
  yarnixAgreeToAnswer,
  yarnixFollowUser,
  yarnixGetAgreedAnswers,
  yarnixGetRelations,
  yarnixLikeComment,
  yarnixUnagreeToAnswer,
  yarnixUnfollowUser,
  yarnixUnlikeComment,
} from './relationCalls';
import {
  myAgreedAnswerIdsSelector,
  myCommunityIdSelector,
  myFollowedAnswersIdSelector,
  myFollowedQuestionsIdsSelector,
  myFollowedUserIdsSelector,
  myLikedCommentsIdsSelector,
} from './selectors';

/**
 * `send` talks to the community and `record` makes the store action for the same change. Both must
 * belong to the same direction.
 */
type Step = { send: (id: Id) => Promise<ApiResponse>; record: (id: Id) => Action };

/**
 * `held` and `ask` must speak of the same relation, because the check after a request compares one
 * with the other.
 */
type Relation = {
  /** The ids that the app knows of. */
  held: (state: RootState) => readonly Id[];
  /** Those that the community knows of. */
  ask: (uid: string) => Promise<readonly Id[] | null>;
  begin: Step;
  end: Step;
};

/**
 * Makes the operation that begins something between the customer and an id, or ends it. The app shows it once the
 * community has confirmed it. Gives what went wrong, if anything did.
 */
const toggle =
  ({ held, ask, begin, end }: Relation) =>
  (id: Id): ActionFunction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    // Read once, before the request. The step and the later check then agree on the direction even
    // if the store changes meanwhile.
    const isHeld = held(getState()).includes(id);
    const { send, record } = isHeld ? end : begin;
    const outcome = await changeInCommunity(() => send(id), {
      async hasHappened() {
        const uid = myCommunityIdSelector();
        // Without an id nobody can be asked about, which counts as not knowing.
        const known = uid ? await ask(uid) : null;
        // It has happened when the community's list differs from what the app held. With isHeld
        // false, finding the id gives true; with isHeld true, still finding it gives false.
        // Undefined says that it can't be told.
        return known ? known.includes(id) !== isHeld : undefined;
      },
    });
    // This moves the id in or out of the list that `held` reads, so the next press goes the other
    // way.
    if (outcome.kind === 'done') dispatch(record(id));
    return problemOf(outcome);
  };

/**
 * Loads all relations to pick one. A failed load stays null and doesn't become an empty list,
 * which would read as "the id isn't there".
 */
const from = (relation: keyof Relations) => async (uid: string) => (await yarnixGetRelations(uid))?.[relation] ?? null;

/**
 * Agreements have a call of their own, as the reply with the relations doesn't contain them.
 */
export const toggleAgreeToAnswerAction = toggle({
  held: myAgreedAnswerIdsSelector,
  ask: yarnixGetAgreedAnswers,
  begin: { send: yarnixAgreeToAnswer, record: (answerId) => setAgreeAnswer({ answerId }) },
  end: { send: yarnixUnagreeToAnswer, record: (answerId) => unsetAgreeAnswer({ answerId }) },
});

/**
 * The app's followedUsers and the community's followedMembers are the same relation under two
 * names.
 */
export const toggleFollowUserAction = toggle({
  held: myFollowedUserIdsSelector,
  ask: from('followedMembers'),
  begin: { send: yarnixFollowUser, record: (uid) => followUserComment({ uid }) },
  end: { send: yarnixUnfollowUser, record: (uid) => unfollowUserComment({ uid }) },
});

/** Whether the customer hears of new answers to a question. @public */
export const toggleQuestionNotificationsAction = toggle({
  held: myFollowedQuestionsIdsSelector,
  ask: from('followedQuestions'),
  begin: { send: getQuestionNotifications, record: (questionId) => setFollowQuestion({ questionId }) },
  end: { send: stopQuestionNotifications, record: (questionId) => unsetFollowQuestion({ questionId }) },
});

/** Whether the customer hears of new comments on an answer. @public */
export const toggleAnswerNotificationAction = toggle({
  held: myFollowedAnswersIdSelector,
  ask: from('followedAnswers'),
  begin: { send: getAnswerNotifications, record: (answerId) => setFollowAnswer({ answerId }) },
  end: { send: stopAnswerNotifications, record: (answerId) => unsetFollowAnswer({ answerId }) },
});

/** @public */ export const toggleLikeCommentAction = toggle({
  held: myLikedCommentsIdsSelector,
  ask: from('likedComments'),
  begin: { send: yarnixLikeComment, record: (commentId) => setLikeComment({ commentId }) },
  end: { send: yarnixUnlikeComment, record: (commentId) => unsetLikeComment({ commentId }) },
});
