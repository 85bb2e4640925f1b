import { axiosStore } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { readList } from '#/core/http/records';
import { Logger } from '#/core/log/logger';
import { plainText } from './plainText';

/** What a member may have cheaper. */
export type Coupon = {
  id: string;
  /** Shown, typed and scanned. */
  code: string;
  description: string;
  startDate?: string | null;
  /** Some hold for good. */
  endDate?: string | null;
  inStore: boolean;
  online: boolean;
};

type Promotion = {
  promoId?: string | number | null;
  couponCode?: string | null;
  promoDesc?: string | null;
  couponStartDate?: string | null;
  couponEndDate?: string | null;
  storeAvailableInd?: string | null;
  webEnabledInd?: string | null;
};

type Edge = { node?: { promoHeader?: Promotion | null } | null } | null;
type CouponsReply = {
  data?: { customer?: { couponAllocation?: { edges?: Edge[] | null } | null } | null } | null;
};

export const COUPONS_PER_PAGE = 10;

const LOGGED_LENGTH = 500;

/** The coupons that follow the first `skip` ones; null when they can't be had, or the customer has left meanwhile. */
export async function storeGetCoupons(customerKey = '', skip = 0): Promise<Coupon[] | null> {
  // The key becomes part of the query's text.
  const query = `query { customer(customerKey: ${JSON.stringify(customerKey)}) {
    customerKey
    couponAllocation(first: ${COUPONS_PER_PAGE}, after: "${Math.ceil(skip / COUPONS_PER_PAGE)}") {
      edges { node { promoHeader {
        couponCode couponStartDate couponEndDate promoId promoDesc storeAvailableInd webEnabledInd
      } } }
    }
  } }`;
  const { ok, data } = await makeApiRequest<CouponsReply>(axiosStore, {
    method: 'POST',
    endpoint: '/coupon/graphql',
    data: { query },
  });
  // The gateway tells of its own failures in a reply without data.
  return ok && data?.data ? normalizeCouponsFromResponseData(data) : null;
}

export function normalizeCouponsFromResponseData(reply: CouponsReply | null): Coupon[] {
  const edges = reply?.data?.customer?.couponAllocation?.edges;
  if (!edges) {
    const text = JSON.stringify(reply, (name, value) => (name === 'customerKey' ? undefined : value));
    Logger.getInstance().warn(`There are no coupons in the reply ${text.slice(0, LOGGED_LENGTH)}`);
    return [];
  }
  return readList(edges, (edge) => couponOf(edge?.node?.promoHeader ?? {}));
}

/** Without a code there is nothing to show at the till, or to type. */
function couponOf({ promoId, couponCode: code, promoDesc, ...promotion }: Promotion): Coupon | undefined {
  if (!code) return undefined;
  return {
    id: String(promoId ?? code),
    code: String(code),
    description: plainText(promoDesc) || 'Member Offer',
    startDate: promotion.couponStartDate,
    endDate: promotion.couponEndDate,
    inStore: Boolean(promotion.storeAvailableInd),
    online: promotion.webEnabledInd === 'Y',
  };
}
