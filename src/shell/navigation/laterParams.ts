import type { Routes } from '#/navigation/routes';

// What the screens that aren't built yet are opened with. Each feature takes its own from here when its screen comes.
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.CART__GIFT_OPTIONS]: { orderId?: string; shouldGotoThirdStep?: boolean };
    [Routes.COMMUNITY__QUESTION]: { questionId: string };
    [Routes.HOME__BROWSE]: { browseUrl: string; title?: string };
    [Routes.PDP__AUTHOR_SEARCH_RESULTS]: {
      author_name: string;
      author_key_search?: string;
      source_screen?: string;
      /** A product's number, to search for when the name finds nothing. */
      current_result?: string;
    };
    /** Another member's number; without it the customer sees their own account. */
    [Routes.PROFILE__MAIN]: { yarnix_member_uid?: string };
    [Routes.SEARCH__BARCODE_SCAN]: { _onScanSuccessCallback?: (ean: string) => void };
    [Routes.SEARCH__SEARCH]: { searchQuery: string; hide_search_field?: boolean };
    [Routes.WISHLIST__MY_LISTS]: { fromHomeScreen?: boolean };
  }
}
