/*
 * Keeps how far each kind of request has got, under the names that selectors read, such as
 * `yarnix.api.search`. The strings tie a reducer to its actions: `SEARCH__RESULTS` has to be the
 * same here and where `communitySearch` makes its status actions. That search status is kept by
 * search type, so one type doesn't overwrite another.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { apiStatusesById, apiStatusOf } from '#/core/store/requestStatus';
import { SessionModelDefaults } from '#/customer/session/sessionRecord';

declare module '#/core/store/rootState' {
  interface RootState {
    yarnix: ReturnType<typeof yarnixReducer>;
  }
}

/** The requests to the reading community and the session there, which nothing opens. */
export const yarnixReducer = combineReducers({
  api: combineReducers({
    preferences: apiStatusOf('USER__PREFERENCES_API'),
    myFavoriteCommunities: apiStatusOf('USER__FAVORITES_COMMUNITIES'),
    fetchMembersForAnswer: apiStatusOf('COMMUNITY_ANSWER_FOR_MEMBER'),
    fetchUserPostApiStatus: apiStatusesById('COMMUNITY_FETCH_MY_POST'),
    search: apiStatusesById('SEARCH__RESULTS'),
    communityHomeFeed: apiStatusOf('COMMUNITY__HOME_FEED'),
    communityCategoryFeed: apiStatusesById('COMMUNITY__CATEGORY_FEED'),
    questionAnswersFeed: apiStatusesById('FETCH_ANSWERS_FOR_QUESTION_API_ACTION'),
    recommendBookComments: apiStatusesById('QUESTION__COMMENTS'),
    followCommunity: apiStatusOf('FOLLOW_COMMUNITY'),
    userFollowing: apiStatusesById('USER__FOLLOWING'),
    userFollowers: apiStatusesById('USER__FOLLOWERS'),
    myNotifications: apiStatusOf('HOME__SOCIAL_NOTIFICATIONS'),
    fetchMembers: apiStatusOf('PROFILE_MEMBERS'),
  }),
  // Ignores state and action alike, so no action changes the session.
  session: () => SessionModelDefaults,
});
