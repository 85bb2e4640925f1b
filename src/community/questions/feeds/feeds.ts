/*
 * Loads the questions of one category, or of all, page by page into the store. Both makers take
 * 'first' or 'next' and return an action that asks startOfPage where to begin, fetches from there,
 * and stores the records and their ids. The actions resolve to a result that the list can act on,
 * or to undefined when no request was made. The status in the store matters for the next call too,
 * as it tells startOfPage whether a page is under way.
 */
import { startOfPage } from '#/core/pagedList';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActions, makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import { askCommunity } from '../../client/askCommunity';
import { type PageResult, resultOf } from '../../client/pageResult';
import {
  setCategoryQuestionIdsAction,
  setHomeFeedAction,
  setMoreCategoryQuestionsIdsAction,
  setMoreHomeFeedAction,
} from '../../lists/communityListings';
import { pagings } from '../../lists/paging';
import { type FeedBody, normalizeFeedData } from '../../records/feedPage';
import type { Id } from '../../records/ids';
import { normalizeQuestionsReponseData, type RawQuestion } from '../../records/question';
import { setAnswersAction, setQuestionsAction } from '../communitiesSlice';
import {
  categoryListKey,
  communityCategoryFeedApiStatusSelector,
  communityHomeFeedApiStatusSelector,
} from '../selectors';
import { type FilterName, RecommendationFilterNames, RecommendationSortNames, type SortName } from './sorting';

/**
 * Besides the start of the page this decides how the ids are stored: 'first' sets the list, 'next'
 * adds to it.
 */
type Which = 'first' | 'next';
/** Undefined when the page wasn't asked for. */
type LoadPage = ActionFunction<Promise<PageResult | undefined>>;

/**
 * Sent as the limit of each request: the first page starts at 0 and, if it was full, the next at
 * 10.
 */
const QUESTION_PER_PAGE = 10;

export const communityCategoryFeedApiActions = makeApiActionsWithIdPayloadMaker(
  'communityCategoryFeed',
  'COMMUNITY__CATEGORY_FEED',
);
export const communityHomeFeedApiActions = makeApiActions('communityHomeFeed', 'COMMUNITY__HOME_FEED');

type FeedQuery = { from: number; limit: number; sort: SortName };

/**
 * A uid narrows the questions to those of one member; null asks for everybody's.
 */
export const fetchQafeed = (params: FeedQuery & { community: Id; uid?: string | null }) =>
  askCommunity<RawQuestion[]>('api/v0/questions/qf-question-feed', params);
const fetchHomeFeed = (params: FeedQuery) => askCommunity<FeedBody>('api/v0/entities/qf-app-social-feed', params);

/** Makes the operation that loads a page of a category's questions. */
const categoryPage =
  (which: Which) =>
  (categoryId: Id, sort: SortName, filter: FilterName): LoadPage =>
  async (dispatch, getState) => {
    const state = getState();
    // Category, sort and filter together name a list, so that each combination keeps its own ids
    // and its own place.
    const key = categoryListKey({ categoryId, sort, filter });
    const list = state.listings.communityLists.categoryQuestionsList[key];
    // The status is kept by category alone, whatever the sort or filter.
    const isLoading = communityCategoryFeedApiStatusSelector(state, { id: categoryId }) === RequestStatus.FETCHING;
    const from = startOfPage(which, list, isLoading, pagings.questionFeed);
    // No page is due, for instance when 'next' comes before a first page or after the last. It
    // returns before the status is touched.
    if (from === null) return;

    const { inProgress, success, failed } = communityCategoryFeedApiActions(categoryId).actions;
    // Must come before the request, so that a call made meanwhile sees that one is under way.
    dispatch(inProgress);
    const uid = filter === RecommendationFilterNames.MY_POST ? state.user.profile?.uid : null;
    const reply = await fetchQafeed({ from, limit: QUESTION_PER_PAGE, sort, uid, community: categoryId });
    const result = resultOf(reply);
    // Only a failure is written to the status. Any other result than 'loaded' goes back to the
    // caller as it is, and the list keeps what it had.
    if (result === 'failed') dispatch(failed);
    if (result !== 'loaded') return result;

    const { questions, questionIds: ids, answers } = normalizeQuestionsReponseData(reply.data);
    // Answers and questions go in before the ids, so that the list doesn't name questions whose
    // records are still to come.
    dispatch(setAnswersAction(answers));
    dispatch(setQuestionsAction(questions));
    dispatch(
      (which === 'first' ? setCategoryQuestionIdsAction : setMoreCategoryQuestionsIdsAction)({
        filter: key,
        ids,
        from,
      }),
    );
    dispatch(success);
    return result;
  };

export const fetchCategoryQaFeedAction = categoryPage('first');
export const fetchMoreCateogryQuestionsActions = categoryPage('next');

/** Makes the operation that loads a page of the questions of all categories. */
const homePage =
  (which: Which) =>
  (sort: SortName = RecommendationSortNames.RECENT): LoadPage =>
  async (dispatch, getState) => {
    const state = getState();
    const isLoading = communityHomeFeedApiStatusSelector(state) === RequestStatus.FETCHING;
    const from = startOfPage(which, state.listings.communityLists.homeQuestionsList, isLoading, pagings.questionFeed);
    if (from === null) return;

    // Here dispatchApiCall takes the status actions and the request together, where the category's
    // loader dispatches each status itself.
    const reply = await dispatchApiCall(dispatch, communityHomeFeedApiActions, () =>
      fetchHomeFeed({ from, limit: QUESTION_PER_PAGE, sort }),
    );
    // Without a dictionary there is nothing to make records from, so the store stays as it is.
    if (reply.ok && reply.data?.dictionary) {
      const { questionIds: ids, ...records } = normalizeFeedData(reply.data);
      // Ids and records travel in one action, so the list and what it names change together.
      dispatch((which === 'first' ? setHomeFeedAction : setMoreHomeFeedAction)({ ids, from, ...records }));
    }
    return resultOf(reply);
  };

export const fetchFeedQuestionsAction = homePage('first');
export const fetchFeedQuestionMore = homePage('next');
