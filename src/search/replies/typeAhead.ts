import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { htmlToText } from '#/core/validation/htmlToText';

export const SEARCH_LOOK_AHEAD = '/type-ahead/typeahead';

/** What a suggestion searches for, and the refinement that it brings along. */
type Suggestion = { searchTerm: string; searchUrl: string; filterTerm: string };

/** What a customer may mean who has typed the beginning of something. */
export type SearchLookAheadResult = {
  pageLinkSuggestion: (Suggestion & { name: string })[];
  categorySuggestions: (Suggestion & { category: string })[];
  productSuggestions: Suggestion[];
};

type RawSuggestions = {
  pageLinkSuggestion: { pageLink: string; searchTerm?: string; url: string }[];
  categorySuggestions: { term?: string; suggestion: string; url: string }[];
  productSuggestions: { term?: string; url: string }[];
};
type TypeAheadReply = { mainContent?: RawSuggestions[] };

export const fetchSearchLookAhead = (Ntt: string, signal?: AbortSignal) =>
  atgApiRequest<TypeAheadReply>({ method: 'GET', endpoint: SEARCH_LOOK_AHEAD, params: { Ntt }, signal });

/** Raises when the reply lacks one of its lists. */
export function normalizeSearchLookAheadResponseData(reply: TypeAheadReply | null): SearchLookAheadResult {
  const [lists] = reply?.mainContent ?? [];
  if (!lists) throw new Error('A reply without suggestions');
  return {
    pageLinkSuggestion: lists.pageLinkSuggestion.map(({ pageLink, searchTerm, url }) => ({
      name: pageLink,
      ...suggestion(searchTerm, url),
    })),
    categorySuggestions: lists.categorySuggestions.map(({ term, suggestion: markup, url }) => ({
      category: markedWordsIn(markup),
      ...suggestion(term, url),
    })),
    productSuggestions: lists.productSuggestions.map(({ term, url }) => suggestion(term, url)),
  };
}

const suggestion = (searchTerm = '', searchUrl: string): Suggestion => ({
  searchTerm,
  searchUrl,
  filterTerm: searchUrl.split('/_/N-').slice(1).join('/_/N-'),
});

/** The words that stand out: "Books" of "harry in <b>Books</b>". */
const markedWordsIn = (markup: string) => htmlToText(/<([a-z][a-z\d]*)\b[^>]*>(.*?)<\/\1>/i.exec(markup)?.[2] ?? '');
