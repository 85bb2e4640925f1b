/*
 * Loads a member's posts page by page and fills the store with all that their cards need. One
 * function makes both the first-page and the next-page action; they differ in where the page
 * starts and in whether it replaces the list or extends it. The reply is split into a list of
 * short posts, which refer to their records by id, and the questions and answers themselves.
 * Related questions, answers and books are fetched before the list is set.
 */
import { readList } from '#/core/http/records';
import { startOfPage } from '#/core/pagedList';
import type { ActionFunction } from '#/core/store/actions';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import { fetchBooksAction } from '../../books/bookLoaders';
import { setBooksAction } from '../../books/legacyBooksSlice';
import { askCommunity } from '../../client/askCommunity';
import { type PageResult, resultOf } from '../../client/pageResult';
import { pagings } from '../../lists/paging';
import { setAnswersAction, setQuestionsAction } from '../../questions/communitiesSlice';
import { parseSort, RecommendationSortNames } from '../../questions/feeds/sorting';
import { fetchAnswersByIdsAction, fetchQuestionsByIdsAction } from '../../questions/loaders';
import { fetchUserPostApiStatusSelector } from '../../questions/selectors';
import { type Answer, normalizeAnswerData, type RawAnswer } from '../../records/answer';
import { normalizeBook } from '../../records/book';
import type { FeedBody } from '../../records/feedPage';
import type { Id } from '../../records/ids';
import { type MemberPost, myPostType } from '../../records/memberPost';
import { normalizeQuestionResponseData, type Question, type RawQuestion } from '../../records/question';
import { checkForAnswerIdFromKey, checkForQuestionIdFromKey } from '../../search/resultKeys';
import { type PostList, postListKey, setMoreUserPostsAction, setUserPostsAction } from './postLists';

/** What the community calls the things that a member does. */
export const UserPostTypeKeys = {
  QUESTIONS: 'postedquestion',
  ANSWERS: 'postedanswer',
  AGREEDANSWERS: 'agreedanswer',
} as const;

const POST_PER_PAGE = 10;

const fetchMyPostApiActions = makeApiActionsWithIdPayloadMaker('fetchMyPostApiActions', 'COMMUNITY_FETCH_MY_POST');

type PostsQuery = { uid: string; sort: string; from: number; limit: number; communityId?: Id };

const fetchUserPosts = (params: PostsQuery) => askCommunity<FeedBody>('api/v0/members/entities', params);

/** A member's posts in their order, and the questions and answers that they are about. */
export function normalizeUserPostsResponseData({ activities, dictionary = {} }: FeedBody) {
  // Both records are filled as a side effect of the callback below, so they are complete only once
  // `readList` has run.
  const questions: Record<Id, Question> = {};
  const answers: Record<Id, Answer> = {};

  const userPosts = readList(activities, ({ verb, target }): MemberPost | null => {
    // Gives false for any other verb, so an activity gets past here only if it is a posted
    // question and its key also belongs to a question.
    const questionId = verb === UserPostTypeKeys.QUESTIONS && checkForQuestionIdFromKey(target);
    if (questionId) {
      const question = normalizeQuestionResponseData(dictionary[target] as RawQuestion);
      questions[questionId] = question;
      return { type: myPostType.QUESTION, referenceId: questionId, creationDate: question.creationDate };
    }
    const answerId = checkForAnswerIdFromKey(target);
    if (!answerId) return null;
    const answer = normalizeAnswerData(dictionary[target] as RawAnswer);
    answers[answerId] = answer;
    // The answer is already recorded by now, so one with an unknown verb still reaches `answers`
    // although it gives no post.
    const post = { referenceId: answerId, creationDate: answer.creationDate };
    if (verb === UserPostTypeKeys.ANSWERS) return { type: myPostType.ANSWER, ...post };
    return verb === UserPostTypeKeys.AGREEDANSWERS ? { type: myPostType.AGREEDANSWER, ...post } : null;
  });
  return { userPosts, questions, answers };
}

type Posts = Partial<PostList>;

/** Makes the operation that loads a page of a member's posts. The customer has none before the community knows them. */
const postPage =
  (which: 'first' | 'next') =>
  ({
    sort = RecommendationSortNames.RECENT,
    categoryId,
    ...whose
  }: Posts): ActionFunction<Promise<PageResult | undefined>> =>
  async (dispatch, getState) => {
    const state = getState();
    // The default applies when `uid` is left out or undefined, and then the customer's own id is
    // used.
    const { uid = state.user.profile?.uid } = whose;
    if (!uid) return;
    const filter = postListKey({ uid, sort, categoryId });
    // The status is kept by member and not by list, so a load in one order also counts as loading
    // for that member's other orders.
    const isLoading = fetchUserPostApiStatusSelector(state, { uid }) === RequestStatus.FETCHING;
    const list = state.listings.communityLists.userPostsList[filter];
    const from = startOfPage(which, list, isLoading, pagings.memberPosts);
    // Null means that there is no page to ask for now. The check has to be against null, because a
    // first page may well start at 0.
    if (from === null) return;

    const { actions } = fetchMyPostApiActions(uid);
    // Nothing is awaited between reading the state and this dispatch, so a second call can't slip
    // in between the two.
    dispatch(actions.inProgress);
    const query = { uid, sort: parseSort(sort), from, limit: POST_PER_PAGE, communityId: categoryId };
    const reply = await fetchUserPosts(query);
    const result = resultOf(reply);
    if (result === 'failed') dispatch(actions.failed);
    if (result !== 'loaded') return result;

    const { userPosts, questions, answers } = normalizeUserPostsResponseData(reply.data ?? {});
    await dispatch(fetchAndSetQuestionsAndAnswers(Object.values(questions), Object.values(answers)));
    dispatch(setAnswersAction(answers));
    dispatch(setQuestionsAction(questions));
    // The list goes last, since its posts hold only ids: cards drawn from it then find their
    // questions and answers in the store. `from` matters only to the reducer for further pages.
    dispatch((which === 'first' ? setUserPostsAction : setMoreUserPostsAction)({ filter, list: userPosts, from }));
    dispatch(actions.success);
    return result;
  };

export const fetchUserPostsAction = postPage('first');
export const fetchMoreUserPostAction = postPage('next');

/** The questions of the answers, the latest answers to the questions, and the books of the answers. */
const fetchAndSetQuestionsAndAnswers =
  (questions: Question[], answers: Answer[]): ActionFunction<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(fetchQuestionsByIdsAction([...new Set(answers.map(({ questionId }) => questionId))])),
      dispatch(fetchAnswersByIdsAction([...new Set(questions.flatMap(({ recentAnswerIds }) => recentAnswerIds))])),
      dispatch(fetchBooksOf(answers)),
    ]);

/** They show as the community describes them, until the shop tells of them. */
const fetchBooksOf =
  (answers: Answer[]): ActionFunction<Promise<void>> =>
  (dispatch, getState) => {
    const { booksList } = getState()._legacybooks;
    // Answers without a product give an empty array, which `flatMap` drops. Books that the store
    // already has are skipped, so the community's description doesn't replace them.
    const books = answers.flatMap(({ product }) => (product && !booksList[product.ean] ? normalizeBook(product) : []));
    // Keyed by `ean`, so two answers about one new book leave a single entry, the later one.
    dispatch(setBooksAction(Object.fromEntries(books.map((book) => [book.ean, book]))));
    return dispatch(fetchBooksAction(books.map(({ ean }) => ean)));
  };
