import { code, plain } from './addresses';
import { departments } from './departments';
import { groupings, search } from './search';

const MOST_SUGGESTIONS = 6;
const MOST_CATEGORIES = 3;

const encoded = (words: string) => encodeURIComponent(words).replaceAll('%20', '+');

/** What somebody may mean who has typed the beginning of something: a department, a kind of product, a title or a name. */
export function suggestionsFor(typed: string) {
  const wanted = plain(typed).trim();
  const found = wanted ? search(typed) : [];
  const startsLikeIt = (name: string) =>
    plain(name)
      .split(/\s+/)
      .some((_, position, words) => words.slice(position).join(' ').startsWith(wanted));
  const names = found.flatMap(({ work }) => [work.title, ...(work.credits.Author ?? [])]).filter(startsLikeIt);
  const kinds = found.flatMap((product) => groupings['Product Type']?.(product) ?? []);

  return {
    pageLinkSuggestion: departments
      .filter(({ title }) => wanted && startsLikeIt(title))
      .map(({ title, path, searchWords }) => {
        const [area = '', key] = path.split('/_/N-');
        // A key is nothing to search for: the words that it stands for follow "s=".
        return searchWords
          ? { pageLink: `Shop ${title}`, searchTerm: key, url: `${area}?s=${searchWords}` }
          : { pageLink: `Shop ${title}`, searchTerm: title, url: `/s/${encoded(title)}` };
      }),
    categorySuggestions: [...new Set(kinds)].slice(0, MOST_CATEGORIES).map((kind) => ({
      term: typed.trim(),
      suggestion: `${typed.trim()} in <b>${kind}</b>`,
      url: `/s/${encoded(typed.trim())}/_/N-${code(kind)}`,
    })),
    productSuggestions: [...new Set(names)]
      .slice(0, MOST_SUGGESTIONS)
      .map((term) => ({ term, url: `/s/${encoded(term)}` })),
  };
}
