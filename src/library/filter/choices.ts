/** By what a list of books can be sorted, in the order of the choices, which read like this. */
export const BookListSortNames = {
  RECENT: 'Recent',
  DATE_ADDED: 'Date Added',
  DATE_FINISHED: 'Date Finished',
  DATE_PUBLISHED: 'Date Published',
  TITLE: 'Title',
  AUTHOR: 'Author',
} as const;
export type BookListSort = (typeof BookListSortNames)[keyof typeof BookListSortNames];

export const BookListFormatNames = { ALL: 'All', EBOOKS: 'ebook', AUDIOBOOKS: 'audiobook' } as const;
export type BookListFormat = (typeof BookListFormatNames)[keyof typeof BookListFormatNames];
