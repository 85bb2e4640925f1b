import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { needed, readList } from '#/core/http/records';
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
  pageLinkSuggestion?: { pageLink?: string; searchTerm?: string; url?: string }[];
  categorySuggestions?: { term?: string; suggestion?: string; url?: string }[];
  productSuggestions?: { term?: string; url?: string }[];
};
type TypeAheadReply = { mainContent?: RawSuggestions[] };

export const fetchSearchLookAhead = (Ntt: string, signal?: AbortSignal) =>
  atgApiRequest<TypeAheadReply>({ method: 'GET', endpoint: SEARCH_LOOK_AHEAD, params: { Ntt }, signal });

/** Raises when the reply has no lists at all. */
export function normalizeSearchLookAheadResponseData(reply: TypeAheadReply | null): SearchLookAheadResult {
  const [lists] = reply?.mainContent ?? [];
  if (!lists) throw new Error('A reply without suggestions');
  return {
    pageLinkSuggestion: readList(lists.pageLinkSuggestion, ({ pageLink, searchTerm, url }) => ({
      name: needed(pageLink),
      ...suggestion(searchTerm, url),
    })),
    categorySuggestions: readList(lists.categorySuggestions, ({ term, suggestion: markup, url }) => ({
      category: markedWordsIn(needed(markup)),
      ...suggestion(term, url),
    })),
    productSuggestions: readList(lists.productSuggestions, ({ term, url }) => suggestion(needed(term), url)),
  };
}

const suggestion = (searchTerm: unknown = '', searchUrl = ''): Suggestion => ({
  searchTerm: String(searchTerm),
  searchUrl,
  filterTerm: searchUrl.split('/_/N-').slice(1).join('/_/N-'),
});

/** The words that stand out: "Books" of "harry in <b>Books</b>". */
const markedWordsIn = (markup: string) => htmlToText(/<([a-z][a-z\d]*)\b[^>]*>(.*?)<\/\1>/i.exec(markup)?.[2] ?? '');
