import { type SearchType, SearchTypesKeys } from './searchTypes';

/** The id in the key of a result, such as "member:42"; null for a key of another kind. */
export const matchSearchKey = (key: string, kind: SearchType) => key.match(new RegExp(`${kind}:(.+)`))?.[1] ?? null;

/** @public */ export const checkForBooksIdFromKey = (key: string) => matchSearchKey(key, SearchTypesKeys.BOOKS);
export const checkForMemberIdFromKey = (key: string) => matchSearchKey(key, SearchTypesKeys.READERS);
export const checkForQuestionIdFromKey = (key: string) => matchSearchKey(key, SearchTypesKeys.QUESTIONS);
export const checkForAnswerIdFromKey = (key: string) => matchSearchKey(key, SearchTypesKeys.ANSWERS);
export const checkForCategoryIdFromKey = (key: string) => matchSearchKey(key, SearchTypesKeys.CATEGORIES);
