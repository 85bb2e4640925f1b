/*
 * Holds categories, questions, comments and answers as maps by id, so that screens share one
 * record whichever list brought it. Records come from this file's own actions and from the pages
 * of search, feed and notifications, which carry them under a name in their payload. Both are
 * merged into what is known and drop nothing. A question can also be changed in part, and
 * deletions take out a single id. Comments have a reducer of their own.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { SET_HOME_FEED_ACTION, SET_MORE_HOME_FEED_ACTION } from '../lists/communityListings';
import { SET_NOTIFICATIONS_DATA, SET_NOTIFICATIONS_FALLBACK_ACTION } from '../members/notifications';
import type { Answer } from '../records/answer';
import type { Community } from '../records/category';
import type { Id } from '../records/ids';
import type { Question } from '../records/question';
import { SET_SEARCH_MORE_RESULTS, SET_SEARCH_RESULTS } from '../search/searchListings';
import { commentsList } from './answers/commentsReducer';

/**
 * Declaration merging adds this branch to the shared RootState. Its type is taken from the
 * reducer, so it follows each change made there.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    communities: ReturnType<typeof communitiesReducer>;
  }
}

type ById<Entry> = Record<Id, Entry>;

export const SET_COMMUNITIES_ACTION = 'SET_COMMUNITIES_ACTION';
export const SET_QUESTIONS_ACTION = 'SET_QUESTIONS_ACTION';
export const SET_QUESTION_ACTION = 'SET_QUESTION_ACTION';
/**
 * Actions are matched by the string, which here differs from the constant's name.
 */
export const SET_BOOK_RELATED_QUESTIONS = 'BOOK__RELATED_QUESTIONS_SET';
export const DELETE_QUESTION_ACTION = 'DELETE_QUESTION_ACTION';
export const SET_ANSWERS_ACTION = 'SET_ANSWERS_ACTION';
export const SET_ANSWERS_AND_BOOKS_ACTOIN = 'SET_ANSWERS_AND_BOOKS_ACTOIN';
export const DELETE_ANSWER_ACTION = 'DELETE_ANSWER_ACTION';

export const setCommunitiesAction = createAction<ById<Community>>(SET_COMMUNITIES_ACTION);
export const setQuestionsAction = createAction<ById<Question>>(SET_QUESTIONS_ACTION);
export const setQuestionAction = createAction<{ questionId: Id; question: Partial<Question> }>(SET_QUESTION_ACTION);
export const setAnswersAction = createAction<ById<Answer>>(SET_ANSWERS_ACTION);
/**
 * The payload also carries books; the reducer below takes just the answers from it.
 */
export const setAnswersAndBooksAction = createAction<{ answers: ById<Answer>; books: Record<string, BookModel> }>(
  SET_ANSWERS_AND_BOOKS_ACTOIN,
);

/**
 * Entries are replaced whole, not field by field: {1: a, 2: b} with {2: c} gives {1: a, 2: c}. A
 * record with some fields missing must go through withFieldsOf, or it would lose the others.
 */
const merged = <Entry>(known: ById<Entry>, news: ById<Entry>) => ({ ...known, ...news });

/** What a page of results or of a feed carries under the given name; it needn't carry any. */
const fromPages = <Entry>(name: 'categories' | 'questions' | 'answers', types: readonly string[]) => {
  // A page without the name gives back the same object, so that part of the state doesn't count as
  // changed.
  const take = (known: ById<Entry>, page: Partial<Record<typeof name, ById<Entry>>>) =>
    page[name] ? merged(known, page[name]) : known;
  // Builds one entry for each action type, all with the same handler, ready to be spread into a
  // reducer's table.
  return Object.fromEntries(types.map((type) => [type, take]));
};

/**
 * Kept apart from PAGES because categories are taken from searches alone, while questions and
 * answers come from all the pages.
 */
const SEARCHES = [SET_SEARCH_RESULTS, SET_SEARCH_MORE_RESULTS];
const PAGES = [
  ...SEARCHES,
  SET_HOME_FEED_ACTION,
  SET_MORE_HOME_FEED_ACTION,
  SET_NOTIFICATIONS_DATA,
  SET_NOTIFICATIONS_FALLBACK_ACTION,
];

function without<Entry>(known: ById<Entry>, id: Id): ById<Entry> {
  // The rest pattern makes a copy without the id, as a reducer mustn't change the old map. An
  // unknown id gives an equal copy.
  const { [id]: _, ...others } = known;
  return others;
}

/** What isn't told of a question stays as it was. */
const withFieldsOf = (known: ById<Question>, id: Id, fields: Partial<Question>): ById<Question> => ({
  ...known,
  [id]: { id, creator: { uid: '' }, title: '', recentAnswerIds: [], ...known[id], ...fields },
});

/** What readers have asked, answered and said, for all screens that show it. */
export const communitiesReducer = combineReducers({
  interests: makeReducer<ById<Community>>(
    {},
    { [SET_COMMUNITIES_ACTION]: merged<Community>, ...fromPages<Community>('categories', SEARCHES) },
  ),
  questions: makeReducer<ById<Question>>(
    {},
    {
      ...fromPages<Question>('questions', PAGES),
      [SET_QUESTIONS_ACTION]: merged<Question>,
      // Defaults come first, then what is known, then the news. A question titled "A" that is told
      // answerCount 3 keeps its title and gets the count; an unknown one gets the defaults for
      // whatever isn't told.
      [SET_QUESTION_ACTION]: (known, { questionId, question }: { questionId: Id; question: Partial<Question> }) =>
        withFieldsOf(known, questionId, question),
      // Each question is laid over the result of the one before, so fields already known survive
      // when a related question comes with just a few.
      [SET_BOOK_RELATED_QUESTIONS]: (known, { questions }: { questions: ById<Partial<Question>> }) =>
        Object.entries(questions).reduce((all, [id, question]) => withFieldsOf(all, id, question), known),
      // Takes the question out of this map; the answers and comments have maps of their own, which
      // this handler doesn't touch.
      [DELETE_QUESTION_ACTION]: (known, { questionId }: { questionId: Id }) => without(known, questionId),
    },
  ),
  comments: commentsList,
  answers: makeReducer<ById<Answer>>(
    {},
    {
      ...fromPages<Answer>('answers', [...PAGES, SET_ANSWERS_AND_BOOKS_ACTOIN]),
      [SET_ANSWERS_ACTION]: merged<Answer>,
      // deleteAnswerAction sends a questionId too, which isn't needed here.
      [DELETE_ANSWER_ACTION]: (known, { answerId }: { answerId: Id }) => without(known, answerId),
    },
  ),
});
