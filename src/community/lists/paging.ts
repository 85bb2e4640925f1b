/*
 * Describes as plain data how each list is cut into pages, for the page functions that take such a
 * rule as an argument.
 */
import type { Paging } from '#/core/pagedList';

/** The lists of the reading community. */
export const pagings = {
  questionBooks: { fullPage: 1, alwaysHasSecondPage: true },
  // With a limit of 15, a next page of 14 ends the list.
  search: (resultLimit: number) => ({
    fullPage: resultLimit,
    keepsRepeats: true,
    firstPageWaits: true,
    beginsWithNextPage: true,
  }),
  questionFeed: { fullPage: 10 },
  memberPosts: { fullPage: 10, secondPageAt: 10 },
  follows: { fullPage: 1, firstPageWaits: true },
} satisfies Record<string, Paging | ((resultLimit: number) => Paging)>;
