import { SearchTypesKeys } from '#/community/searchTypes';
import { CONTENT_VERTICAL_PADDING } from '#/ui/theme/metrics';
import { SearchInput, type SearchInputProps } from './SearchInput';

const { BOOKS, READERS, QUESTIONS, ANSWERS, CATEGORIES } = SearchTypesKeys;

const placeholders = {
  [BOOKS]: 'Search by Title, Author or ISBN',
  [READERS]: 'Search by Pen Name',
  [QUESTIONS]: 'Search by Topic, Genre, Title, or Author',
  [ANSWERS]: 'Search by Topic, Genre, Title, or Author',
  [CATEGORIES]: 'Search for Your Favorites',
};

type SearchFieldHeaderProps = Omit<SearchInputProps, 'noScanner' | 'placeholder' | 'autoFocus'> & {
  searchType?: keyof typeof placeholders;
};

/** The search field at the top of a screen, ready to be typed into. Only books have a barcode. */
export const SearchFieldHeader = ({ searchType = BOOKS, style, ...field }: SearchFieldHeaderProps) => (
  <SearchInput
    autoFocus
    noScanner={searchType !== BOOKS}
    placeholder={placeholders[searchType]}
    style={[{ paddingVertical: CONTENT_VERTICAL_PADDING }, style]}
    {...field}
  />
);
