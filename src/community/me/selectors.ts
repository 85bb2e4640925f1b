/*
 * Answers questions about the customer as a community member: who they are, which ids they hold,
 * whether a post is theirs and which requests are running. The id comes from the customer store,
 * while the lists and request states come from the Redux state passed in. The yes-or-no selectors
 * build on the list selectors, so where a list is kept is known in one place. The privacy
 * selectors give fixed values.
 */
import { emptyList, emptyRecord } from '#/core/fallbacks';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { type CustomerState, useCustomer } from '#/customer/customer';
import type { Id } from '../records/ids';

// The customer in the reading community

/** Guests have none. */
export const communityIdOf = ({ atgProfile, user }: CustomerState) => atgProfile && user.pId;
/**
 * Ignores the state it is given and reads the customer at the moment of the call. A change of
 * customer therefore doesn't pass through Redux; components that must follow it subscribe with
 * useCustomer(communityIdOf).
 */
export const myCommunityIdSelector = (_state?: RootState) => communityIdOf(useCustomer.getState());
export const myYarnixProfileSelector = ({ user }: RootState) => user.profile;
/**
 * The fallback is one shared list. A new [] on each call would look like a change to useSelector
 * and render again for nothing.
 */
export const myInterestCommunityIds = ({ user }: RootState) => user.community.favoriteCategories ?? emptyList;
export const myInterestCommunities = myInterestCommunityIds;
export const myAgreedAnswerIdsSelector = ({ user }: RootState) => user.community.agreedAnswers;
export const myLikedCommentsIdsSelector = ({ user }: RootState) => user.community.likedComments;
export const myFollowedUserIdsSelector = ({ user }: RootState) => user.community.followedUsers;
/**
 * Following a question means hearing of its new answers, hence the field's name.
 */
export const myFollowedQuestionsIdsSelector = ({ user }: RootState) => user.community.questionNotifications;
export const myFollowedAnswersIdSelector = ({ user }: RootState) => user.community.answerNotifications;

/**
 * Gives a plain boolean, so a component using it through useSelector renders again only when its
 * own answer flips, not whenever another id joins the list. `includes` compares strictly: the
 * number 7 doesn't match '7'.
 */
export const isMyAgreedAnswerSelector = (state: RootState, { answerId }: { answerId: Id }) =>
  myAgreedAnswerIdsSelector(state).includes(answerId);
/** @public */ export const isMyLikedCommentSelector = (state: RootState, { commentId }: { commentId: string }) =>
  myLikedCommentsIdsSelector(state).includes(commentId);
/** Whether the customer follows that member. */
export const isMyFollowerUserSelector = (state: RootState, { uid }: { uid: string }) =>
  myFollowedUserIdsSelector(state).includes(uid);
/** @public */ export const isFollowingQuestionSelector = (state: RootState, { questionId }: { questionId: Id }) =>
  myFollowedQuestionsIdsSelector(state).includes(questionId);
/** @public */ export const isFollowingAnswerSelector = (state: RootState, { answerId }: { answerId: Id }) =>
  myFollowedAnswersIdSelector(state).includes(answerId);

/**
 * The creator is all that ownership needs, so questions and answers can share one check. An answer
 * can also be handed in directly, which spares the lookup in the store.
 */
type Post = { creator: { uid: string } };

/** @public */ export const isMyQuestionSelector = ({ communities }: RootState, { questionId }: { questionId: Id }) =>
  isMine(communities.questions[questionId]);
/** @public */ export const isMyAnswerSelector = (
  { communities }: RootState,
  { answerId, answer = communities.answers[answerId] }: { answerId: string; answer?: Post },
) => isMine(answer);

/**
 * The check for undefined comes first, since a post that hasn't been loaded has no creator to
 * read.
 */
const isMine = (post?: Post) => post !== undefined && post.creator.uid === myCommunityIdSelector();

/**
 * Also part of the wider busy selectors below, which are true as soon as one of their requests is
 * running.
 */
export const isBusyMyInterestCommunities = ({ yarnix }: RootState) => isFetching(yarnix.api.myFavoriteCommunities);
/** @public */ export const updateFavoriteCommunitiesInProgressSelector = isBusyMyInterestCommunities;
/** @public */ export const isFollowCategoryBusy = (state: RootState) =>
  isBusyMyInterestCommunities(state) || isFetching(state.yarnix.api.followCommunity);
/** @public */ export const isBusyUserProfileOrPreferences = (state: RootState) =>
  isFetching(state.yarnix.api.preferences) || isFetching(state.atg.api.account) || isBusyMyInterestCommunities(state);
/** @public */ export const userProfilePreferenceAPIStatusSelector = ({ yarnix }: RootState) =>
  yarnix.api.preferences.requestStatus;
/** @public */ export const yarnixPreferencesErrorSelector = ({ yarnix }: RootState) => yarnix.api.preferences.error;

/**
 * Any other status is not busy, and neither is null.
 */
const isFetching = ({ requestStatus }: { requestStatus: RequestStatus | null }) =>
  requestStatus === RequestStatus.FETCHING;

// Nobody can set who sees what they read

export const myNodePrivacySelector = (_state?: RootState): { profile?: { public: boolean } } => emptyRecord;
/** @public */ export const getLocalUserReadingStatusPrivacySelector = (_state?: RootState) => emptyRecord;
/** @public */ export const getUsrReadingStatusPrivacySelector = (_state?: RootState, _member?: unknown) => emptyRecord;
/**
 * Takes the arguments of a selector but gives false whatever they are.
 */
export const getReadingStatusPrivacy = (_state?: RootState, _status?: unknown) => false;
