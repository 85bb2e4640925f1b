/*
 * Keeps e-reader libraries by member, filled by the customer's own fetch and by members' profiles.
 */
import { SET_YARNIX_USER_NODE_PROFILE } from '#/community/members/usersSlice';
import { makeReducer } from '#/core/store/makeReducer';
import { type PagelynLibrary, SET_USER_PAGELYN_LIBRARY } from './libraryActions';

type LibraryByUser = Record<string, PagelynLibrary['pagelynList']>;

/**
 * A payload without a list returns the same object, so a library stored earlier stays. Otherwise
 * the new list replaces that member's old one.
 */
const withLibrary = (libraries: LibraryByUser, { uid, pagelynList }: Partial<PagelynLibrary> & { uid: string }) =>
  pagelynList ? { ...libraries, [uid]: pagelynList } : libraries;

/** Each member's library on the e-reader. */
export const pagelynLocker = makeReducer<LibraryByUser>(
  {},
  { [SET_USER_PAGELYN_LIBRARY]: withLibrary, [SET_YARNIX_USER_NODE_PROFILE]: withLibrary },
);
