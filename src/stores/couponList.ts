import { fieldOf, type Load, loadInto } from '#/core/load';
import { useCustomer } from '#/customer/customer';
import { COUPONS_PER_PAGE, type Coupon, storeGetCoupons } from './memberCoupons';
import { type Pages, withPage } from './pages';
import type { Part } from './part';

/** What the signed-in member may have cheaper. Guests have none. */
export type CouponList = {
  /** In the service's order; absent until they have been asked for. */
  memberCoupons?: Load<Pages<Coupon>>;
  fetchCouponsAction(): Promise<void>;
  fetchMoreCouponsAction(): Promise<void>;
};

export const couponList: Part<CouponList> = (set, get) => {
  async function load(former?: Pages<Coupon>) {
    const customer = useCustomer.getState().atgProfile;
    if (!customer || get().memberCoupons?.status === 'loading') return;
    const ask = async () => {
      const page = await storeGetCoupons(customer.customerKey, former?.skip);
      return page && withPage(page, COUPONS_PER_PAGE, former);
    };
    await loadInto(fieldOf(get, set, 'memberCoupons'), ask, 'coupons');
  }

  return {
    fetchCouponsAction: () => load(),
    async fetchMoreCouponsAction() {
      const former = get().memberCoupons?.data;
      if (former?.canLoadMore) await load(former);
    },
  };
};
