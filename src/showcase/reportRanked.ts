import {
  LL_ATT_LIST_POSITION,
  LL_ATT_LIST_TITLE,
  LL_ATT_PRODUCT_ID,
  LL_ATT_PRODUCT_RANK,
  LL_ATT_PRODUCT_TITLE,
  LL_HOME_RANKED_LIST,
} from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import type { RankedProduct } from './records';

/** Tells which product of which list the customer has pressed. The positions count from 0. */
export const reportRanked = (
  list: { name?: string; position: number },
  { title, ean }: RankedProduct,
  position: number,
) =>
  report(LL_HOME_RANKED_LIST, {
    [LL_ATT_LIST_TITLE]: list.name,
    [LL_ATT_LIST_POSITION]: list.position + 1,
    [LL_ATT_PRODUCT_TITLE]: title,
    [LL_ATT_PRODUCT_ID]: ean,
    [LL_ATT_PRODUCT_RANK]: position + 1,
  });
