import { DIGITAL_TYPES, type SkuType } from './formats';
import { marketplace } from './offers';
import type { Product } from './product';

const WITHOUT_REWARDS: SkuType[] = [...DIGITAL_TYPES, 'giftCard', 'Warranty'];

/** Members have no advantage with what others sell. */
export const hasRewards = ({ ean, skuType }: Product) => !marketplace[ean] && !WITHOUT_REWARDS.includes(skuType);

/** What premium members pay for what has rewards. */
export const memberPriceOf = ({ salePrice }: Product) => Math.round(salePrice * 90) / 100;
