import { useEffect, useRef, useState } from 'react';
import { getReviewsByOffset, REVIEW_LIMIT_PER_API_CALL, type ReviewRecord } from '#/catalog/reviews/client';
import { noSelection } from '#/catalog/reviews/filters/filterGroups';
import { filterReviews, sortReviews } from './reviewOrder';

/** The reviews of a product, page by page, as the customer wants to see them. */
export function useReviews(ean: string) {
  const [reviews, setReviews] = useState<ReviewRecord[]>([]);
  const [total, setTotal] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const [selection, setSelection] = useState(noSelection);
  /** Until the customer chooses one, reviews stand as they came. */
  const [order, setOrder] = useState<string | null>(null);
  const paging = useRef({ isLoading: false, hasMore: true, pages: 0 });

  async function loadMore() {
    const page = paging.current;
    if (page.isLoading || !page.hasMore) return;
    page.isLoading = true;
    setIsLoading(true);

    const { ok, data } = await getReviewsByOffset(ean, page.pages * REVIEW_LIMIT_PER_API_CALL);
    const products = data?.Includes;
    // Only a page without reviews, or none at all, is the last one.
    page.hasMore = ok && Boolean(data) && (!products || Object.keys(products).length > 0);
    if (page.hasMore) {
      page.pages++;
      const arrived = products?.Products?.[ean] ? (data?.Results ?? []) : [];
      // When a new review has come in since, the last one of the page before comes again.
      setReviews((known) => [...known, ...arrived.filter(({ Id }) => !known.some((review) => review.Id === Id))]);
      setTotal((known) => known || (data?.TotalResults ?? 0));
    }
    page.isLoading = false;
    setIsLoading(false);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page loads once
  useEffect(() => {
    loadMore();
  }, []);

  const filtered = filterReviews(reviews, selection);
  return {
    reviews: order === null ? filtered : sortReviews(filtered, order),
    total,
    isLoading,
    loadMore,
    sort: setOrder,
    filter: setSelection,
  };
}
