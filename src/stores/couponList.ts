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
  /** Adds pages to what there is, at least one and as many as it takes to hold so many coupons. */
  async function load(former?: Pages<Coupon>, wanted = 0) {
    const customer = useCustomer.getState().atgProfile;
    if (!customer || get().memberCoupons?.status === 'loading') return;
    const ask = async () => {
      let pages = former;
      do {
        const page = await storeGetCoupons(customer.customerKey, pages?.skip);
        if (!page) return null;
        pages = withPage(page, COUPONS_PER_PAGE, pages);
      } while (pages.canLoadMore && pages.skip < wanted);
      return pages;
    };
    await loadInto(fieldOf(get, set, 'memberCoupons'), ask, 'coupons');
  }

  return {
    // Whoever has come further down the list keeps their place.
    fetchCouponsAction: () => load(undefined, get().memberCoupons?.data?.skip),
    async fetchMoreCouponsAction() {
      const former = get().memberCoupons?.data;
      if (former?.canLoadMore) await load(former);
    },
  };
};
