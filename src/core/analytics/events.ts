/** The kind of call that reports an event. */
export enum LLEventType {
  /**
   * The number 0, which is falsy, so compare kinds with ===, as addEvent does, and don't test them
   * for truth. Only this kind sends the event's name and all its attributes.
   */
  TagEvent,
  /**
   * For this kind addEvent passes on itemName, itemId, itemType and itemPrice, and nothing else.
   */
  TagPurchased,
  /**
   * For this kind only itemCount and totalPrice are passed on. A member put in before it would
   * shift its number, and one put after it would take 3, which the tests use as an unknown kind.
   */
  TagCompletedCheckout,
}

// Sign-in
export const LL_CUSTOMER_REGISTERED = 'Customer Registered';
/**
 * Values are the text that addEvent sends as the name, so changing one starts a new event as far
 * as the receiving service can tell.
 */
export const LL_CUSTOMER_LOGGED_IN = 'Customer Logged In';

// Search and browse
export const LL_SEARCHED = 'Searched';
export const LL_FILTERED_APPLIED = 'Filter Applied';
/** @public */ export const LL_SEARCH_VIEWED = 'Search Viewed';
/** @public */ export const LL_BROWSE_MENU_VIEWED = 'Browse Menu Viewed';
export const LL_BROWSE_PAGE_VIEWED = 'Browse Page Viewed';
/**
 * This and the three names below start with BROWSER, but the text that is reported starts with
 * "Browse".
 */
export const LL_BROWSER_PERFECT_BOOK = 'Browse Perfect Book';
export const LL_BROWSER_PRODUCT_EDITORIAL = 'Browse Product Editorial';
export const LL_BROWSER_FEATURE_CATEGORIES = 'Browse Featured Categories';
export const LL_BROWSER_FEATURE_EDITORIAL = 'Browse Featured Editorial';
/** @public */ export const LL_BROWSE_QF_READ = 'Browse QF Reads';
export const LL_BROWSE_TWO_ROW_CAROUSEL = 'Browse Two Row Carousel';

// Product
export const LL_PRODUCT_VIEWED = 'Product Viewed';
/**
 * An event apart from 'Product Viewed', so a count of one doesn't include the other.
 */
export const LL_PRODUCT_DETAILS_VIEWED = 'Product Details Viewed';
export const LL_READ_SAMPLE_VIEWED = 'Read Sample Viewed';
export const LL_PRODUCT_SHARED = 'Product Shared';
export const LL_REVIEW_SUBMITTED = 'Review Submitted';
/** @public */ export const LL_REVIEW_PAGE_VIEWED = 'Review Page Viewed';
export const LL_ADD_TO_LIST = 'Add To List';
export const LL_RECENTLY_VIEWD = 'Recently Viewed';

// Stores
/** @public */ export const LL_STORES_VIEWED = 'Stores Viewed';
export const LL_STORE_CHANGED = 'Store Changed';
export const LL_STORE_DETAILS_VIEWED = 'Store Details Viewed';
export const LL_STORE_EVENT_VIEWED = 'Store Event Viewed';

// Cart and checkout
/** @public */ export const LL_CART_VIEWED = 'Cart Viewed';
export const LL_ADD_TO_CART = 'Add To Cart';
export const LL_REMOVE_FROM_CART = 'Remove From Cart';
export const LL_SAVE_FOR_LATER = 'Save For Later';
export const LL_GIFT_OPTIONS_SAVED = 'Gift Options Saved';
export const LL_CHECKOUT_STARTED = 'Checkout Started';
/**
 * The name goes out only with the kind TagEvent. With TagCompletedCheckout, addEvent leaves it
 * off.
 */
export const LL_CHECKOUT_COMPLETED = 'Checkout Completed';
/**
 * Likewise, a call of the kind TagPurchased doesn't carry this name.
 */
export const LL_ITEM_PURCHASED = 'Item Purchased';

// Payment and gift cards
export const LL_PAYMENT_ADDED = 'Payment Added';
/** @public */ export const LL_PAYMENT_METHODS_VIEWED = 'Payment Methods Viewed';
export const LL_GIFT_REDEEMED = 'Gift Card Redeemed';
/**
 * The last word has a small letter in the reported text, so anything that compares names exactly
 * must use this constant.
 */
export const LL_GIFT_CARD_BALANCE_CHECKED = 'Gift Card Balance checked';
/** @public */ export const LL_GIFT_CARDS_VIEWED = 'Gift Cards Viewed';

// Café
/** @public */ export const LL_CAFE_VIEWED = 'Cafe Viewed';
/** @public */ export const LL_CHOOSE_CAFE_STORE = 'Choose Cafe Store';
/** @public */ export const LL_CAFE_ORDER_STARTED = 'Cafe Order Started';
/** @public */ export const LL_CHOOSE_CAFE_PRODUCT_TYPE = 'Choose Cafe Product Type';
/** @public */ export const LL_CHOOSE_CAFE_PRODUCT_SIZE = 'Choose Cafe Product Size';
/** @public */ export const LL_ADD_TO_CAFE_CART = 'Add to Cafe Cart';
/** @public */ export const LL_REMOVE_FROM_CAFE_CART = 'Remove from Cafe Cart';
/** @public */ export const LL_NUTRITIONAL_INFO_DOWNLOADED = 'Nutritional Info Downloaded';
/** @public */ export const LL_CAFE_PAYMENT_ADDED = 'Cafe Payment Added';
/** @public */ export const LL_CAFE_ITEMS_PURCHASED = 'Cafe Items Purchased';
/** @public */ export const LL_CAFE_CHECKOUT_COMPLETE = 'Cafe Checkout Complete';

// Home
/** @public */ export const LL_HOME_VIEWED = 'Home Viewed';
export const LL_HOME_PROMO_CAROUSEL = 'Home Promo Carousel';
export const LL_HOME_FEATURE_OVERVIEW = 'Home Featured Overview';
/**
 * The Browse group has a perfect book event of its own. The first word of the text is what tells
 * them apart.
 */
export const LL_HOME_PERFECT_BOOK = 'Home Perfect Book';
export const LL_HOME_COLLECTIONS = 'Home Collections';
export const LL_HOME_ONE_ROW_CAROUSEL = 'Home One Row Carousel';
export const LL_HOME_TWO_ROW_CAROUSEL = 'Home Two Row Carousel';
export const LL_HOME_BOOK_WE_LOVE = 'Home Books We Love';
export const LL_HOME_RANKED_LIST = 'Home Ranked Lists';
export const LL_HOME_CUSTOMER_FAVORITES = 'Home Customer Favorites';

// Account
/** @public */ export const LL_PROFILE_VIEWED = 'Profile Viewed';
/** @public */ export const LL_MY_ACCOUNT_VIEWED = 'My Account Viewed';
/** @public */ export const LL_ACCOUNT_SETTINGS_VIEWED = 'Account Setting Viewed';
/** @public */ export const LL_ADDRESS_BOOK_VIEWED = 'Address Book Viewed';
/** @public */ export const LL_WISHLIST_VIEWED = 'WishList Viewed';

// Membership
export const LL_MEMBERSHIP_DETAILS = 'Membership Details';
/** @public */ export const LL_MEMBERSHIP_AND_REWARDS_VIEWED = 'Membership & Rewards Viewed';
export const LL_MEMBERSHIP_DRAWER_VIEWED = 'Membership Drawer Viewed';
export const LL_MEMBERSHIP_BARCODE_VIEWED = 'Membership Barcode Viewed';
export const LL_MEMBERSHIP_ADDED_TO_WALLET = 'Membership Added To Wallet';
export const LL_MEMBERSHIP_PREMIUM_CTA_TAPPED = 'Membership Premium CTA Tapped';
export const LL_MEMBERSHIP_REWARDS_ENROLLMENT_VIEWED = 'Membership Rewards Enrollment Viewed';
export const LL_MEMBERSHIP_REWARDS_ENROLLMENT_CONFIRMATION = 'Membership Rewards Enrollment Confirmation';
export const LL_MEMBERSHIP_REWARDS_REMOVED = 'Membership Rewards Removed';
export const LL_MEMBERSHIP_REWARDS_APPLIED = 'Membership Rewards Applied';
/**
 * The reported text starts with "Manage", so picking out events by the prefix "Membership" would
 * pass this one by.
 */
export const LL_MEMBERSHIP_MANAGE_MEMBERSHIP_VIEWED = 'Manage Membership Viewed';

// Where an event came from
export const LL_HOME_SOURCE = 'Home';
export const LL_BROWSER_SOURCE = 'Browse';
/** @public */ export const LL_ACCOUNT_SOURCE = 'Account';
export const LL_CART_SOURCE = 'Cart';
export const LL_PDP_SOURCE = 'PDP';
export const LL_SEARCH_SOURCE = 'Search';

// Keys of attributes
export const LL_ATT_CATEGORY = 'Category';
export const LL_ATT_SOURCE = 'Source';
export const LL_ATT_PRODUCT_ID = 'Product ID';
export const LL_ATT_PRODUCT_RANK = 'Product Rank';
/**
 * Not a source for purchases: addEvent reads the title of a purchased item from itemName, not from
 * 'Product Title'.
 */
export const LL_ATT_PRODUCT_TITLE = 'Product Title';
export const LL_ATT_MODULE_TITLE = 'Module Title';
export const LL_ATT_COLLECTION_TITLE = 'Collection Title';
export const LL_ATT_PROMO_TITLE = 'Promo Title';
export const LL_ATT_LIST_TITLE = 'List Title';
export const LL_ATT_PAGE_TITLE = 'Page Title';
export const LL_ATT_POSITION = 'Position';
/**
 * A key apart from 'Position', so one event can carry both without either overwriting the other.
 */
export const LL_ATT_LIST_POSITION = 'List Position';
export const LL_ATT_URL = 'URL';
