/*
 * Gives the state a `books` branch whose `model` starts empty and which no action changes.
 */
import { combineReducers } from '@reduxjs/toolkit';

type BooksState = { model: Record<string, never> };

declare module './rootState' {
  interface RootState {
    books: BooksState;
  }
}

const noBooks = {};
const BooksModel = (model: Record<string, never> = noBooks) => model;

export const booksReducer = combineReducers({ model: BooksModel });
