import type { SearchLookAheadResult } from '#/search/replies/typeAhead';
import type { ChosenSearch, SearchVisit } from './searchVisit';

export type SuggestionRow = {
  label: string;
  /** A page of the shop stands out, a department is indented below the words that it narrows down. */
  look: 'page' | 'department' | 'words';
  choice: ChosenSearch;
};

/** What to offer for the text in the field. */
export function suggestionRows({ suggestions, text }: Pick<SearchVisit, 'suggestions' | 'text'>): SuggestionRow[] {
  if (!suggestions) return [];
  const rows = rowsOf(suggestions.found);
  if (suggestions.text === text) return rows;
  // Until the next suggestions come, those stay that fit what has been typed since.
  const typed = text.trim().toLowerCase();
  return rows.filter(({ look, label, choice }) =>
    (look === 'page' ? label : choice.searchTerm).toLowerCase().includes(typed),
  );
}

function rowsOf({ pageLinkSuggestion, categorySuggestions, productSuggestions }: SearchLookAheadResult) {
  const [first] = categorySuggestions;
  return [
    ...pageLinkSuggestion.map(({ name, searchTerm, searchUrl, filterTerm }): SuggestionRow => {
      // A term with digits is a key of the site: the words that it stands for follow "s=".
      const choice = /\d/.test(searchTerm)
        ? { searchTerm: searchUrl.split('s=').slice(1).join('s=') || searchTerm, searchName: name }
        : { searchTerm };
      return { label: name || searchTerm, look: 'page', choice: { ...choice, filterTerm } };
    }),
    ...(first ? [wordsRow(first)] : []),
    ...categorySuggestions.map(
      ({ category, searchTerm, filterTerm }): SuggestionRow => ({
        label: category,
        look: 'department',
        choice: { searchTerm, filterTerm },
      }),
    ),
    ...productSuggestions.map(wordsRow),
  ];
}

const wordsRow = ({ searchTerm, filterTerm }: { searchTerm: string; filterTerm: string }): SuggestionRow => ({
  label: searchTerm,
  look: 'words',
  choice: { searchTerm, filterTerm },
});
