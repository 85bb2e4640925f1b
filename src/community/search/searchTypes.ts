/** What the reading community's search looks for. */
export const SearchTypesKeys = {
  BOOKS: 'books',
  READERS: 'member',
  QUESTIONS: 'question',
  ANSWERS: 'answer',
  CATEGORIES: 'community',
} as const;

export type SearchType = (typeof SearchTypesKeys)[keyof typeof SearchTypesKeys];
