/** Whose questions are shown. */
export const RecommendationFilterNames = {
  MY_POST: 'my_post',
  MY_COMMUNITIES: 'my_communities',
  CATEGORY: 'category',
  ALL: 'all',
} as const;
export type FilterName = (typeof RecommendationFilterNames)[keyof typeof RecommendationFilterNames];

export const RecommendationSortNames = { RECENT: 'recent', POPULAR: 'popular' } as const;
export type SortName = (typeof RecommendationSortNames)[keyof typeof RecommendationSortNames];

/** As the community calls it. */
export const parseSort = (sort: string) => (sort === 'mostanswered' ? RecommendationSortNames.POPULAR : sort);

/** The filters from which the customer chooses, by the text that they read. */
export const offeredFilters = {
  'My Community': RecommendationFilterNames.MY_COMMUNITIES,
  'My Posts': RecommendationFilterNames.MY_POST,
} as const satisfies Record<string, FilterName>;
