import { askCommunity } from '../client/askCommunity';
import { yarnixBookSearchInstance } from '../client/yarnixRequest';
import { type CommunityBook, normalizeBook } from '../records/book';
import type { RawQuestion } from '../records/question';
import { SearchTypesKeys } from '../search/searchTypes';

// What the reading community knows about books. Its backend is closed to this app: every call ends as cancelled.

type BookSearch = { query: string /** How many results are shown already. */; skip?: number };

type BookSearchParams = { q: string; type: 'book'; from?: number; limit?: number };

export const searchBook = (params: BookSearchParams, requestKey?: string) =>
  yarnixBookSearchInstance<CommunityBook[]>({
    method: 'GET',
    endpoint: '/api/v0/external/quillfield',
    params,
    requestKey,
  });

export const getBookModel = ({ query, skip }: BookSearch, requestKey?: string) =>
  searchBook({ q: query, type: 'book', ...(skip !== undefined && { from: skip }) }, requestKey);

export const getBookRelatedQuestions = ({ workId }: { workId: string }) =>
  askCommunity<RawQuestion[]>('/api/v0/questions/products', { workId });

export const normalizeBookModelResponseData = ([first]: CommunityBook[]) => (first ? normalizeBook(first) : null);

/** Books by their numbers, and the numbers in the order of the reply. */
export const normalizeBooksResult = (found: CommunityBook[]) => ({
  eans: found.map(({ ean }) => ean),
  booksList: Object.fromEntries(found.map((book) => [book.ean, normalizeBook(book)])),
});

/** The books of a search, and the search's list of them. */
export const normalizeYarnixBookSearchResultsResponseData = (found: CommunityBook[]) => ({
  listings: found.map(({ ean }) => `${SearchTypesKeys.BOOKS}:${ean}`),
  ...(found.length > 0 && { books: Object.fromEntries(found.map((book) => [book.ean, normalizeBook(book)])) }),
});

/** The community normalises its questions itself: see `normalizeQuestionsReponseData`. @public */
export function normalizeBookRelatedQuestionsResponseData() {}
