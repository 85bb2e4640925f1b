import { useEffect, useRef, useState } from 'react';
import { getReviewsByOffset, REVIEW_LIMIT_PER_API_CALL, type ReviewRecord, reviewsIn } from '#/catalog/reviews/client';
import { noSelection } from '#/catalog/reviews/filters/filterGroups';
import { asNumber } from '#/core/http/records';
import { useBusy } from '#/ui/buttons/useBusy';
import { filterReviews, sortReviews } from './reviewOrder';

/** The reviews of a product, page by page, as the customer wants to see them. */
export function useReviews(ean: string) {
  const [reviews, setReviews] = useState<ReviewRecord[]>([]);
  const [total, setTotal] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [selection, setSelection] = useState(noSelection);
  /** Until the customer chooses one, reviews stand as they came. */
  const [order, setOrder] = useState<string | null>(null);
  const paging = useRef({ hasMore: true, pages: 0 });
  const { isBusy, run } = useBusy();

  async function loadPage() {
    const page = paging.current;
    const { ok, data } = await getReviewsByOffset(ean, page.pages * REVIEW_LIMIT_PER_API_CALL);
    setHasFailed(!ok || !data);
    if (!ok || !data) return;

    const products = data.Includes;
    // Only a page without reviews is the last one.
    page.hasMore = !products || Object.keys(products).length > 0;
    if (!page.hasMore) return;
    page.pages++;
    const arrived = products?.Products?.[ean] ? reviewsIn(data) : [];
    // When a new review has come in since, the last one of the page before comes again.
    setReviews((known) => [...known, ...arrived.filter(({ Id }) => !known.some((review) => review.Id === Id))]);
    setTotal((known) => known || (asNumber(data.TotalResults) ?? 0));
  }

  const tryAgain = () => run(loadPage);
  /** For the end of the list. After a failure it waits until the customer wants to try again. */
  const loadMore = async () => {
    if (paging.current.hasMore && !hasFailed) await run(loadPage);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page loads once
  useEffect(() => {
    loadMore();
  }, []);

  const filtered = filterReviews(reviews, selection);
  return {
    reviews: order === null ? filtered : sortReviews(filtered, order),
    total,
    isLoading: isBusy,
    hasFailed,
    loadMore,
    tryAgain,
    isFiltered: Object.values(selection).some((chosen) => chosen.length > 0),
    sort: setOrder,
    filter: setSelection,
  };
}
