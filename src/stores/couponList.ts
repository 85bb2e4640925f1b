import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { useCustomer } from '#/customer/customer';
import { COUPONS_PER_PAGE, type Coupon, storeGetCoupons } from './memberCoupons';
import { type Pages, type Part, recordsById, withFailure, withPage } from './pages';
import { couponsApiRequestStatusSelector } from './selectors';

/** What the signed-in member may have cheaper. Guests have none. */
export type CouponList = {
  coupons: Record<string, Coupon>;
  /** Absent until something has come. */
  couponIds?: Pages;
  fetchCouponsAction(): Promise<void>;
  fetchMoreCouponsAction(): Promise<void>;
};

const profile = () => useCustomer.getState().atgProfile;

export const couponList: Part<CouponList> = (set, get) => {
  async function load(former?: Pages) {
    const customer = profile();
    const { fetching, success } = useApi.getState();
    if (!customer || couponsApiRequestStatusSelector(useApi.getState()) === RequestStatus.FETCHING) return;
    fetching('coupons');
    const found = await storeGetCoupons(customer.customerKey, former?.skip).catch(() => null);
    // What was asked for a customer who has left goes to nobody.
    if (profile()?.atgUserId !== customer.atgUserId) return;
    set(({ coupons, couponIds }) =>
      found
        ? {
            coupons: { ...(former && coupons), ...recordsById(found) },
            couponIds: withPage(found, COUPONS_PER_PAGE, former),
          }
        : { couponIds: withFailure(couponIds) },
    );
    success('coupons');
  }

  return {
    coupons: {},
    fetchCouponsAction: () => load(),
    async fetchMoreCouponsAction() {
      const { couponIds } = get();
      if (couponIds?.canLoadMore) await load(couponIds);
    },
  };
};
