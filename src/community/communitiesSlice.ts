/*
 * Keeps the community's categories, questions, answers and comments by id. Each handler spreads
 * what arrives over what is known, so entries that aren't mentioned stay, and no handler removes
 * any. Categories and answers are replaced whole, while questions are merged field by field.
 * `comments` starts empty and is given no handler here.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import type { CommunityBook } from './communityBook';

/**
 * Adds this slice's type to the shared interface. That registers no reducer: the store has to be
 * given it under the same name.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    communities: ReturnType<typeof communitiesReducer>;
  }
}

/** A question or an answer of the reading community. */
export type Post = { creator: { uid: string }; title?: string; answerCount?: number; product?: { ean: string } };
/** An answer recommends one book for one question. */
export type Answer = Omit<Post, 'product'> & {
  id: string | number;
  communityId: string | number;
  questionId: string | number;
  /** What was asked. */
  question?: string;
  creationDate?: string;
  product?: CommunityBook;
  /** The customer agrees. */
  isAgreed: boolean;
};
export type Community = { id: string; name: string; customAttributes: { themeColor: string } };

type PostsById = Record<string, Post>;
type AnswersById = Record<string, Answer>;

export const SET_COMMUNITIES_ACTION = 'SET_COMMUNITIES_ACTION';
export const SET_ANSWERS_AND_BOOKS_ACTOIN = 'SET_ANSWERS_AND_BOOKS_ACTOIN';
export const SET_BOOK_RELATED_QUESTIONS = 'BOOK__RELATED_QUESTIONS_SET';

export const setCommunitiesAction = createAction<Record<string, Community>>(SET_COMMUNITIES_ACTION);

export const communitiesReducer = combineReducers({
  interests: makeReducer<Record<string, Community>>(
    {},
    { [SET_COMMUNITIES_ACTION]: (known, communities: Record<string, Community>) => ({ ...known, ...communities }) },
  ),
  questions: makeReducer<PostsById>(
    {},
    {
      // Each question is laid over its former self, so fields that don't come along this time are
      // kept. If question 7 is known with a title and arrives with just a creator and an
      // `answerCount` of 2, the title stays.
      [SET_BOOK_RELATED_QUESTIONS]: (known, { questions }: { questions: PostsById }) => ({
        ...known,
        ...Object.fromEntries(Object.entries(questions).map(([id, question]) => [id, { ...known[id], ...question }])),
      }),
    },
  ),
  comments: makeReducer<Record<string, Record<string, object>>>({}),
  answers: makeReducer<AnswersById>(
    {},
    { [SET_ANSWERS_AND_BOOKS_ACTOIN]: (known, { answers }: { answers: AnswersById }) => ({ ...known, ...answers }) },
  ),
});
