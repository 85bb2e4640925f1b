import { filterTermOf } from '#/search/replies/searchResults';
import type { ChosenSearch } from './searchVisit';

/** What a search link of the site asks for: "jane eyre/_/N-8q8?ref=x" looks for the words under one filter. */
export function linkedSearch(query: string): ChosenSearch {
  const [words = ''] = query.split(/\/_\/N-|\?/);
  return { searchTerm: unescaped(words), filterTerm: filterTermOf(query) };
}

/** A link escapes what has a meaning in addresses, such as "&". */
function unescaped(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
