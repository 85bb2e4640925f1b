/*
 * Describes each kind of post list as one object: how to select it, how to load its first and next
 * page, and what to say when it is empty. A list component can thus show any of them without
 * knowing which it has. Loads go through the store's back door, as these are plain functions and
 * not hooks. The keys keep lists apart: the customer's own posts in category 3 are 'mine recent
 * 3', and those from everywhere 'mine recent undefined'.
 */
import { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import type { PageResult } from '../../client/pageResult';
import { introduceMyselfAction } from '../../members/members';
import { fetchMoreUserPostAction, fetchUserPostsAction } from '../../members/posts/posts';
import type { Id } from '../../records/ids';
import type { MemberPost } from '../../records/memberPost';
import type { Question } from '../../records/question';
import {
  type CategoryFeed,
  categoryListKey,
  questionsListCategorySelector,
  questionsListFilterSelector,
  userPostSelector,
} from '../selectors';
import {
  fetchCategoryQaFeedAction,
  fetchFeedQuestionMore,
  fetchFeedQuestionsAction,
  fetchMoreCateogryQuestionsActions,
} from './feeds';
import type { SortName } from './sorting';

/** What a list of posts shows, and where it comes from. */
export type PostSource = {
  /** Names the list. */
  key: string;
  /**
   * May contain gaps, so whoever draws the list has to pass over undefined entries.
   */
  select: (state: RootState) => readonly (Question | MemberPost | undefined)[];
  /**
   * Like next, resolves to undefined when no page was asked for.
   */
  first: () => Promise<PageResult | undefined>;
  next: () => Promise<PageResult | undefined>;
  what: string;
  /** What to say when there is nothing. */
  nothing: { title: string; description: string };
};

const questionTexts = {
  what: 'questions',
  nothing: { title: 'No questions yet', description: 'Be the first to ask what to read next.' },
};

/** The questions of all categories. */
export const feedQuestionList = (sort: SortName): PostSource => ({
  key: sort,
  select: questionsListFilterSelector,
  // The sort goes only into the request: the selector above takes none, since the store holds a
  // single list for the feed of all.
  first: () => storeBackDoor.dispatch(fetchFeedQuestionsAction(sort)),
  next: () => storeBackDoor.dispatch(fetchFeedQuestionMore(sort)),
  ...questionTexts,
});

export const categoryQuestionList = (feed: CategoryFeed): PostSource => {
  const { categoryId, sort, filter } = feed;
  return {
    key: categoryListKey(feed),
    // Selector and loaders close over the same feed, so what is loaded is also what is shown.
    select: (state) => questionsListCategorySelector(state, feed),
    first: () => storeBackDoor.dispatch(fetchCategoryQaFeedAction(categoryId, sort, filter)),
    next: () => storeBackDoor.dispatch(fetchMoreCateogryQuestionsActions(categoryId, sort, filter)),
    ...questionTexts,
  };
};

type Posts = { uid?: string; sort: SortName; categoryId?: Id };

/** Without a member, the customer's own. */
const postList = (posts: Posts) => ({
  select: (state: RootState) => userPostSelector(state, posts),
  async first() {
    const { dispatch } = storeBackDoor;
    // Posts are fetched for a known member. With a uid there is nothing to find out; without one
    // the customer is introduced first, and if that gives anything but 'loaded', its result is
    // returned and no posts are requested.
    const whose = posts.uid ? 'loaded' : await dispatch(introduceMyselfAction());
    return whose === 'loaded' ? dispatch(fetchUserPostsAction(posts)) : whose;
  },
  // Makes no introduction of its own and counts on first having run.
  next: () => storeBackDoor.dispatch(fetchMoreUserPostAction(posts)),
  what: 'posts',
});

/** What the customer has asked, answered and agreed with, in one category or anywhere. */
export const myPostList = (feed: { sort: SortName; categoryId?: Id }): PostSource => ({
  ...postList(feed),
  key: `mine ${feed.sort} ${feed.categoryId}`,
  nothing: {
    title: "You've been a little quiet lately.",
    description: feed.categoryId
      ? 'Start the conversation with your community.'
      : 'Ask for suggestions from your community & find your next favorite from fellow readers.',
  },
});

/** What a member has asked, answered and agreed with; without one, the customer. */
export const memberPostList = (posts: { uid?: string; sort: SortName }): PostSource => ({
  ...postList(posts),
  key: `${posts.uid} ${posts.sort}`,
  nothing: { title: 'No posts yet', description: 'Questions and answers will show up here.' },
});
