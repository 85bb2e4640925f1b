/*
 * Sends an entity search and sorts its mixed reply into records by kind and id. The keys in
 * results keep their order and are passed on as listings, while the dictionary is gone through
 * once for each kind, taking the entries whose key gives an id of that kind. Questions are read
 * twice, for themselves and for the answers that came with them.
 */
import { readList } from '#/core/http/records';
import { askCommunity } from '../client/askCommunity';
import { type Answer, normalizeAnswerData } from '../records/answer';
import { normalizeCategoryData } from '../records/category';
import type { Id } from '../records/ids';
import { normalizeMemberData } from '../records/member';
import { extractQuestionRecentAnswers, normalizeQuestionResponseData } from '../records/question';
import {
  checkForAnswerIdFromKey,
  checkForCategoryIdFromKey,
  checkForMemberIdFromKey,
  checkForQuestionIdFromKey,
} from './resultKeys';
import { getResultLimit } from './searchListings';
import type { SearchType } from './searchTypes';

/** The keys of what was found, in their order, and the records by their keys. */
type SearchReply = { results?: string[]; dictionary?: Record<string, unknown> };

/** Searches for anything but books. */
export const getYarnixSearchResults = (query: string, searchType: SearchType, skip = 0) =>
  askCommunity<SearchReply>('/api/v0/entities/search', {
    q: query,
    type: searchType,
    from: skip,
    limit: getResultLimit(searchType),
  });

export function normalizeYarnixSearchResultsResponseData({ results = [], dictionary = {} }: SearchReply) {
  /** The records of one kind by their ids. */
  const read = <Raw, Ours>(idOf: (key: string) => string | null, normalize: (raw: Raw) => Ours): Record<string, Ours> =>
    Object.fromEntries(
      readList(Object.entries(dictionary), ([key, record]) => {
        const id = idOf(key);
        // The key alone decides the kind, so idOf and normalize must be meant for the same one.
        // Entries of other kinds give null and are left out.
        return id ? [id, normalize(record as Raw)] : null;
      }),
    );
  // An answer that came with two questions is kept once, as Object.assign lets a later copy
  // replace an earlier one.
  return {
    listings: results,
    members: read(checkForMemberIdFromKey, normalizeMemberData),
    questions: read(checkForQuestionIdFromKey, normalizeQuestionResponseData),
    answers: read(checkForAnswerIdFromKey, normalizeAnswerData),
    categories: read(checkForCategoryIdFromKey, normalizeCategoryData),
    /** They come along with the questions. */
    recentAnswers: Object.assign(
      {},
      ...Object.values(read(checkForQuestionIdFromKey, extractQuestionRecentAnswers)),
    ) as Record<Id, Answer>,
  };
}
