/*
 * Combines three tables of string lists by key and one plain string list into a reducer, and adds
 * its state to Listings.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface Listings {
    cafe: ReturnType<typeof cafeListingsReducer>;
  }
}

const idLists = makeReducer<Record<string, string[]>>({});

export const cafeListingsReducer = combineReducers({
  categories: idLists,
  items: idLists,
  itemOptions: idLists,
  venues: makeReducer<string[]>([]),
});
