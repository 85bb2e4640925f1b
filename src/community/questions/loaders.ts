/*
 * Fetches answers, questions and comments and puts them into the store as records. Some loaders
 * take ids and stay silent on failure; the books of a question come in pages and have a status by
 * question. The two actions for those books share fetchBookPage and differ in where they start and
 * in whether they set the list or add to it. None of the loaders returns a result, so callers read
 * the outcome from the store.
 */
import { BookEANListName } from '#/catalog/bookModel';
import { startOfPage } from '#/core/pagedList';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import { setBooksAction, setBooksToAnswerAction } from '../books/legacyBooksSlice';
import { askCommunity } from '../client/askCommunity';
import { resetBooksEANListAction, setBooksEANListAction, setMoreBooksEANListAction } from '../lists/communityListings';
import { pagings } from '../lists/paging';
import { booksOf, normalizeAnswersData, normalizeBookAnswerResult, type RawAnswer } from '../records/answer';
import { normalizeCommentsResult, type RawComment } from '../records/comment';
import type { Id } from '../records/ids';
import { normalizeQuestionsReponseData, type RawQuestion } from '../records/question';
import { setCommentsAction } from './answers/commentsReducer';
import { setAnswersAction, setAnswersAndBooksAction, setQuestionsAction } from './communitiesSlice';
import { parseSort, RecommendationSortNames } from './feeds/sorting';
import { questionAnswersFeedApiStatusSelector } from './selectors';

type Load = ActionFunction<Promise<void>>;

/**
 * The limit sent with each page of a question's answers.
 */
export const BOOKS_PER_PAGE = 10;

export const questionAnswersFeedApiActions = makeApiActionsWithIdPayloadMaker(
  'fetchAnswersForQuestionApiActions',
  'FETCH_ANSWERS_FOR_QUESTION_API_ACTION',
);
export const recommendBookCommentsApiActions = makeApiActionsWithIdPayloadMaker(
  'fetchCommentApiActions',
  'QUESTION__COMMENTS',
);

/**
 * The same endpoint is asked in two ways: for certain answers by their ids, or for one page of the
 * answers to a question.
 */
type AnswersQuery = { ids: string } | { question: Id; from: number; limit: number; sort: string };

export const fetchAnswers = (params: AnswersQuery) => askCommunity<RawAnswer[]>('api/v1/answers', params);
export const fetchQuestions = (params: { ids: string }) => askCommunity<RawQuestion[]>('api/v0/questions', params);
export const fetchComment = (params: { answer: Id }) => askCommunity<RawComment[]>('api/v0/notes', params);

/** Loads answers, and the books that they recommend. What can't be had stays away. */
export const fetchAnswersByIdsAction =
  (ids: readonly Id[]): Load =>
  async (dispatch) => {
    // Without ids there is nothing to ask for, and no request is made.
    if (ids.length === 0) return;
    // The ids become one text: 41 and 38 are sent as '41,38'.
    const { ok, data } = await fetchAnswers({ ids: ids.join() });
    if (!ok) return;
    const { answers } = normalizeAnswersData(data);
    // Answers and books are stored in one action, so an answer from this load doesn't appear
    // before its book.
    dispatch(setAnswersAndBooksAction({ answers, books: booksOf(Object.values(answers)) }));
  };

export const fetchQuestionsByIdsAction =
  (ids: readonly Id[]): Load =>
  async (dispatch) => {
    if (ids.length === 0) return;
    const { ok, data } = await fetchQuestions({ ids: ids.join() });
    // A refused request changes nothing, so records loaded earlier stay.
    if (ok) dispatch(setQuestionsAction(normalizeQuestionsReponseData(data).questions));
  };

/** Loads the books with which a question was answered, from the first page on. @public */
export const fetchAnswersForQuestionAction =
  (questionId: Id, sort: string = RecommendationSortNames.RECENT): Load =>
  async (dispatch) => {
    // Empties the list before the request, so that books in the old order aren't shown while the
    // new ones load. If the load fails, the list therefore stays empty.
    dispatch(resetBooksEANListAction({ name: BookEANListName.QUESTION_ANSWERS + questionId }));
    await dispatch(fetchBookPage(questionId, sort, 0, setBooksEANListAction));
  };

/** @public */ export const fetchMoreAnswersForQuestionAction =
  (questionId: Id, sort: string = RecommendationSortNames.RECENT): Load =>
  async (dispatch, getState) => {
    const state = getState();
    // The name carries the question's id, as in 'question-41', and each question has its own list.
    // It has to match the name used for storing below.
    const list = state.listings.bookLists.bookEANList[BookEANListName.QUESTION_ANSWERS + questionId];
    const isLoading = questionAnswersFeedApiStatusSelector(state, { id: questionId }) === RequestStatus.FETCHING;
    const from = startOfPage('next', list, isLoading, pagings.questionBooks);
    // Null means that no page is due, and then neither status nor list is touched.
    if (from !== null) await dispatch(fetchBookPage(questionId, sort, from, setMoreBooksEANListAction));
  };

/**
 * Loads one page from a given start. The caller passes the action that stores the EANs: one sets
 * the list for a first page, the other adds to it.
 */
const fetchBookPage =
  (questionId: Id, sort: string, from: number, setList: typeof setBooksEANListAction): Load =>
  async (dispatch) => {
    const { inProgress, success, failed } = questionAnswersFeedApiActions(questionId).actions;
    dispatch(inProgress);
    // The screens' 'mostanswered' goes out as 'popular'; every other sort is sent unchanged.
    const query = { question: questionId, from, limit: BOOKS_PER_PAGE, sort: parseSort(sort) };
    const { ok, data } = await fetchAnswers(query);
    // Every reply that isn't ok counts as failed here, also one from a closed community, which the
    // category feed tells apart.
    if (!ok) {
      dispatch(failed);
      return;
    }
    const { eans, booksList, bookToAnswer, answers } = normalizeBookAnswerResult(data);
    // Books and answers are stored before the list of EANs, so that the list finds them when it
    // changes.
    dispatch(setBooksAction(booksList));
    dispatch(setAnswersAction(answers));
    dispatch(setList({ name: BookEANListName.QUESTION_ANSWERS + questionId, eans, from }));
    // Remembers for each EAN the answer that recommends it, so that one can get from a book in the
    // list to its answer.
    dispatch(setBooksToAnswerAction({ questionId, bookToAnswerList: bookToAnswer }));
    dispatch(success);
  };

/** Loads what was said of an answer. A reply without the comment that it belongs to is left out. */
export const fetchCommentAction =
  (answerId: Id): Load =>
  async (dispatch) => {
    // The status is kept by answer, with the id as text.
    const { ok, data } = await dispatchApiCall(dispatch, recommendBookCommentsApiActions(String(answerId)), () =>
      fetchComment({ answer: answerId }),
    );
    if (!ok) return;
    const { comments, childrenNotes } = normalizeCommentsResult(data);
    for (const comment of Object.values(comments)) {
      // Replies arrive grouped by the id of their comment. A comment without such a group keeps
      // the childNotes it has. This writes into the fresh records and must happen before the
      // dispatch below, after which they belong to the store.
      comment.childNotes = childrenNotes[comment.id] ?? comment.childNotes;
    }
    dispatch(setCommentsAction({ answerId, comments }));
  };
