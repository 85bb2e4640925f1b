import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface Listings {
    communityLists: ReturnType<typeof communityListsReducer>;
    bookLists: ReturnType<typeof bookListsReducer>;
    users: ReturnType<typeof userListsReducer>;
  }
}

type IdList = { ids: string[] };

const idLists = makeReducer<Record<string, IdList>>({});

export const communityListsReducer = combineReducers({
  categoryQuestionsList: idLists,
  homeQuestionsList: makeReducer<IdList>({ ids: [] }),
  userPostsList: idLists,
});

export const bookListsReducer = combineReducers({ bookEANList: idLists });

export const userListsReducer = combineReducers({
  followers: idLists,
  following: idLists,
  /** Each member's library on the e-reader. */
  pagelynLocker: makeReducer<Record<string, { workId: string }[]>>({}),
});
