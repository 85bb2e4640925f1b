/*
 * Keeps lists of books in three slices: ids by member, the customer's own ids, and the lists
 * themselves by id. One action can reach two of them: setting a member's lists records the ids
 * under that member and merges the lists into the shared record. Selectors join the two again, so
 * a list is stored once however many ids lead to it.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import {
  COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER,
  COLLECTIONS_SET_FOR_LOCAL_USER,
  COLLECTIONS_SET_FOR_YARNIX_USER,
  COLLECTIONS_SET_ONE_FOR_LOCAL_USER,
  type MembersCollections,
  type MyCollections,
} from '../libraryActions';
import type { Collection } from './collection';

type Ids = string[];
type CollectionsById = Record<string, Collection>;

const idsOf = (collections: Collection[]) => collections.map(({ id }) => id);

/**
 * A list that comes in replaces the one with the same id as a whole, and the others stay. Without
 * collections nothing but the copy is new.
 */
const withCollections = (known: CollectionsById, { collections = [] }: MyCollections) => ({
  ...known,
  ...Object.fromEntries(collections.map((collection) => [collection.id, collection])),
});

export const collectionsReducer = combineReducers({
  /** Other members' lists. */
  byYarnixUserId: makeReducer<Record<string, Ids>>(
    {},
    {
      [COLLECTIONS_SET_FOR_YARNIX_USER]: (ids, { yarnixUserId, collections }: MembersCollections) => ({
        ...ids,
        [yarnixUserId]: idsOf(collections),
      }),
    },
  ),
  /** The customer's own. */
  localUser: makeReducer<Ids>([], {
    // Missing collections leave the ids as they are, whereas an empty array clears them.
    [COLLECTIONS_SET_FOR_LOCAL_USER]: (ids, { collections }: MyCollections) => (collections ? idsOf(collections) : ids),
    // Also handles a change to a known list: with ['a'], setting 'a' gives back the same array and
    // setting 'b' gives ['a', 'b'].
    [COLLECTIONS_SET_ONE_FOR_LOCAL_USER]: (ids, { id }: Collection) => (ids.includes(id) ? ids : [...ids, id]),
    [COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER]: (ids, removed: string) => ids.filter((id) => id !== removed),
  }),
  list: makeReducer<CollectionsById>(
    {},
    {
      [COLLECTIONS_SET_FOR_YARNIX_USER]: withCollections,
      [COLLECTIONS_SET_FOR_LOCAL_USER]: withCollections,
      [COLLECTIONS_SET_ONE_FOR_LOCAL_USER]: (known, collection: Collection) => ({
        ...known,
        [collection.id]: collection,
      }),
      // The parameter is spread into a copy, so the delete doesn't reach the earlier state.
      [COLLECTIONS_REMOVE_ONE_FOR_LOCAL_USER]: ({ ...known }, removed: string) => {
        delete known[removed];
        return known;
      },
    },
  ),
});
