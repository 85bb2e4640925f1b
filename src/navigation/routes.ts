/**
 * The names of all screens and navigators. A key is built as AREA__SCREEN; code compares and navigates by the value.
 * Some names belong to screens that no navigator offers (any more): back titles and the steps after a sign-in still
 * compare with them.
 */
export const Routes = {
  // Navigators and stacks
  COMMUNITY_TAB: 'CommunityTab',
  HOME_TAB: 'HomeTab',
  MY_QF_TAB: 'MyQuillfieldTab',
  MY_BOOKS_TAB: 'MyBooksTab',
  CAFE_TAB: 'CafeTab',
  MY_PROFILE_TAB: 'MyProfileTab',
  SEARCH_TAB: 'SearchTab',
  ROOT: 'Root',
  APP: 'App',
  ONBOARDING: 'OnboardingStack',
  CART_TAB: 'CartTab',
  DEBUG_TAB: 'DebugTab',

  // Onboarding and start
  ONBOARDING__CHOOSE_CATEGORY: 'Onboarding_ChooseCategory',
  ONBOARDING__APP_TRACKING_TRANSPARENCY: 'Onboarding_AppTrackingTransparency',
  ONBOARDING__WELCOME: 'Onboarding_Welcome',
  ONBOARDING__LOGIN_SIGNUP: 'Onboarding_Login_Signup',
  ONBOARDING__READ_BOOKS: 'Onboarding_Read_Books',
  ROOT__LOADING: 'Root_Loading',
  WELCOME__LOGIN: 'Welcome_Login',
  MAINTENANCE: 'Maintenance',
  VERSION_CHECK: 'Version_Check',

  // Reading community
  COMMUNITY__MAIN: 'Community_Main',
  COMMUNITY__ASK: 'Community_Ask',
  COMMUNITY__QUESTIONS: 'Community_Questions',
  COMMUNITY__QUESTION: 'Community_Question',
  COMMUNITY__CHOOSE_CATEGORIES: 'Community_Choose_Categories',
  COMMUNITY__QUESTIONS_CATEGORIES: 'Community_Questions_Categories',
  COMMUNITY__ANSWER: 'Community_Answer',
  COMMUNITY__COMMENT: 'Community_Comment',
  COMMUNITY__RECOMMENDED_USER: 'Community_Recommended_User',

  // Home and browse
  HOME__MAIN: 'Home_Main',
  HOME__DISCOVERY: 'Home_Discovery',
  HOME__CATEGORIES: 'Home_Categories',
  HOME__BROWSE: 'Home_Browse',
  HOME__WHATS_NEW: 'Home_Whats_New',
  HOME__STORE_DETAILS: 'Home_StoreDetails',
  JOIN_QF_REWARDS: 'Join_QF_Rewards',

  // Stores
  STORE_DETAILS: 'StoreDetails',
  MY_QF__STORE_DETAILS: 'MyQuillfield_StoreDetails',
  MY_QF__SEARCH_STORE: 'MyQuillfield_SearchStore',
  MY_QF__COUPONS: 'MyQuillfield_Coupons',
  MY_QF__MEMBERSHIP: 'MyQuillfield_Membership',
  MY_QF__EVENTS: 'MyQuillfield_Events',
  MY_QF__EVENT_DETAILS: 'MyQuillfield_EventDetails',
  MY_QF__ADD_MEMBERSHIP: 'MyQuillfield_Add_Membership',

  // Café
  CAFE__MAIN: 'Cafe_Main',
  CAFE__MAINTAB: 'Cafe_Main_tab',
  CAFE__CATEGORIES: 'Cafe_Categories',
  CAFE__ITEMS: 'Cafe_Items',
  CAFE__ITEM_OPTIONS: 'Cafe_ItemOptions',
  CAFE__CHECKOUT: 'Cafe_Checkout',
  CAFE__CHECKOUT__MAINTAB: 'Cafe_CheckoutTab',
  CAFE__CHOOSE_PAYMENT_CARD: 'Cafe_ChoosePaymentCard',
  CAFE__ADD_PAYMENT_CARD: 'Cafe_AddPaymentCard',
  CAFE__ORDERS: 'Cafe_Orders',
  CAFE__SEARCH_VENUES: 'Cafe_SearchVenues',
  CAFE__STORE_DETAILS: 'Cafe_Store_Details',
  CAFE__EVENT_DETAILS: 'Cafe_Event_Details',

  // Cart
  CART__MAIN: 'Cart_Main',
  CART__GIFT_OPTIONS: 'Cart_Gift_Options',
  CART__CHECKOUT: 'Cart_Checkout',
  CART__WEBVIEW: 'Cart_Webview',
  CART__ORDERS: 'Cart_Orders',
  CART__SELECT_STORE: 'Cart_Select_Store',
  CART__STORE_DETAILS: 'Cart_Store_Details',
  CART__EVENT_DETAILS: 'Cart_Event_Details',
  CART__VERIFY_ADDRESS: 'Cart_Verify_Address',
  CART__PDP_MAIN: 'Cart_Pdp_Main',
  CART__MEMBERSHIP: 'Modal_Membership',
  CART_JOIN_QF_REWARDS: 'Cart_Join_QF_Rewards',

  // Library and wishlists
  MY_BOOKS__LISTS_AND_COLLECTIONS: 'MyBooks_ListsAndCollections',
  MY_BOOKS__PAGELYN_LIBRARY: 'MyBooks_PagelynLibrary',
  MY_BOOKS__COLLECTIONS_LIST: 'MyBooks_CollectionsList',
  MY_BOOKS__ADD_TO_LIST: 'MyBooks_AddToList',
  MY_BOOKS__LIST: 'MyBooks_List',
  MY_BOOKS__READING_STATUS_LIST: 'MyBooks_ReadingStatusList',
  MY_BOOK__ADD_TO_READING_STATUS: 'MyBooks_AddToReadingStatus',
  WISHLIST__MY_LISTS: 'WishLists_MyLists',
  WISHLIST__EDIT_MY_LISTS: 'WishLists_Edit_MyLists',
  WISHLIST__DETAILS: 'WishLists_Details',

  // Sign-in modals
  MODAL__LOGIN: 'Modal_Login',
  MODAL__SIGNUP: 'Modal_Signup',
  MODAL__RESET_PASSWORD: 'Modal_ResetPassword',
  MODAL__COUPON: 'Modal_Coupon',

  // Search
  SEARCH__BARCODE_SCAN: 'Search_BarcodeScan',
  SEARCH__MAIN: 'Search_Main',
  SEARCH__SEARCH: 'Search_Search',
  SEARCH__MAIN_LEGACY: 'Search_Main_LEGACY',

  // Profile and account
  PROFILE__MAIN: 'Profile_Main',
  PROFILE__MY_PROFILE: 'Profile_MyProfile',
  PROFILE__SETTINGS: 'Profile_Settings',
  PROFILE__EDIT_ABOUT: 'Profile_EditAbout',
  PROFILE__EDIT_GENRE_INTERESTS: 'Profile_EditGenreInterests',
  PROFILE__QA_POSTS: 'Profile_QaPosts',
  PROFILE__FOLLOWING: 'Profile_Following',
  PROFILE__FOLLOWERS: 'Profile_Followers',
  PROFILE__LEGAL: 'Profile_Legal',
  PROFILE__EDIT_PASSWORD: 'Profile_EditPassword',
  PROFILE__ADDRESS_BOOK: 'Profile_AddressBook',
  PROFILE__MEMBERSHIP: 'Profile_Membership',
  PROFILE__VERSION_INFORMATION: 'Profile_VersionInformation',
  PROFILE__EDIT_NAME: 'Profile_EditName',
  PROFILE__EDIT_PEN_NAME: 'Profile_EditPenName',
  ACCOUNT_ORDER_DETAILS: 'Account_OrderDetails',
  ACCOUNT_SETTINGS: 'Account_Settings',
  ACCOUNT_PAYMENT_METHODS: 'Account_Payment_Methods',
  ACCOUNT__GIFT_CARDS: 'Account_GiftCards',
  ACCOUNT__MEMBERSHIP: 'Account_Membership',
  ACCOUNT__NAME: 'Account_Name',
  ACCOUNT__GIFT_CARDS_BALANCE: 'Account_GiftCardsBalance',
  ACCOUNT__EMAIL__ADDRESS: 'Account_EmailAddress',
  ACCOUNT__PHONE__NUMBER: 'Account_PhoneNumber',
  ACCOUNT__NOTIFICATIONS: 'Account_Notifications',
  ACCOUNT__DIGITAL__CONTENT: 'Account_DigitalContent',
  ACCOUNT__SECURITY__QUESTION: 'Account_SecurityQuestionId',
  ACCOUNT__EXPLICIT__CONTENT__SETTING: 'Account_ExplicitContentSetting',
  ACCOUNT__ORDER_HISTORY: '  ACCOUNT__ORDER_HISTORY',

  // Password
  PASSWORD__RESET__MESSAGE: 'Password_ResetMessage',
  PASSWORD__PASSWORD__CHANGE: 'Password_ChangeForm',
  PASSWORD__PASSWORD__ASSISTANT__FORM: 'Password_AssistantForm',
  PASSWORD__ASSISTANT: 'Password_Assistant',

  // Product page
  PDP__MAIN: 'Pdp_Main',
  PDP__READERS_LIST: 'Pdp_ReadersList',
  PDP__RELATED_QUESTIONS_LIST: 'Pdp_RelatedQuestionsList',
  PDP__OVERVIEW: 'Pdp_Overview',
  PDP__GIFTCONTENT: 'Pdp_GiftContent',
  PDP__PRODUCT_DETAILS: 'Pdp_ProductDetails',
  PDP__ALL_FORMATS: 'Pdp_AllFormats',
  PDP__ALL_FORMATS_INDIVIDUAL: 'Pdp_AllFormats_Individual',
  PDP__PROTECTION_PLAN_DETAILS: 'Pdp_ProtectionPlanDetails',
  PDP__PAGELYN_DEVICE: 'PDP_PagelynDeviceSpec',
  PDP__WRITE_REVIEW: 'Pdp_WriteReview',
  PDP__READ_LIST_REVIEWS: 'Pdp_ReadListReviews',
  PDP__READ_ITEM_REVIEW: 'Pdp_ReadItemReview',
  PDP__PRODUCT_IMAGES: 'Pdp_ProductImages',
  PDP__TRACKS: 'Pdp_Tracks',
  PDP__CONTRIBUTORS: 'Pdp_Contributors',
  PDP__TOC: 'Pdp_TableOfContents',
  PDP__SELECT_STORE: 'Pdp_SelectStore',
  PDP__AUTHOR_DETAILS: 'Pdp_AuthorDetails',
  PDP__AUTHOR_SEARCH_RESULTS: 'Pdp_AuthorSearchResults',

  // Web views
  WEBVIEW__WITH_SESSION: 'Webview_WithSession',
  WEBVIEW__PDF: 'Webview_Pdf',
} as const;

/** The main area with its tabs. Beside it stands the onboarding; one of the two is open at a time. */
export const HOME_AREA = 'Home';

export type RouteName = (typeof Routes)[keyof typeof Routes] | typeof HOME_AREA;

/**
 * What each screen is opened with, its header's share included. A screen describes that where it stands, and the
 * compiler holds every caller to it:
 * `declare module '#/navigation/routes' { interface RouteParams { [Routes.PDP__TRACKS]: { data: Track[] } } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface RouteParams {}

/** The screens that open without parameters. */
export type PlainRoute =
  | Exclude<RouteName, keyof RouteParams>
  | { [Name in keyof RouteParams]: Record<string, never> extends RouteParams[Name] ? Name : never }[keyof RouteParams];

type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** What stands behind a route's name when it is opened. */
export type ParamsArgument<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: ParamsOf<Name>]
  : [params: ParamsOf<Name>];

/** A screen together with what it is opened with, to be kept until it can open. */
export type Destination =
  | { route: PlainRoute; params?: undefined }
  | { [Name in keyof RouteParams]: { route: Name; params: RouteParams[Name] } }[keyof RouteParams];

/**
 * The places to which customers go back, whatever they have opened since. Every other screen shows one thing among many
 * or is being filled in: it opens on top.
 */
export const PLACES: ReadonlySet<string> = new Set([
  Routes.ONBOARDING__WELCOME,
  Routes.HOME__MAIN,
  Routes.MY_QF__SEARCH_STORE,
  Routes.CART__MAIN,
  Routes.CART__CHECKOUT,
  Routes.SEARCH__MAIN,
]);

/** Routes that a customer must be signed in for. */
export const AUTH_PRORECTED_ROUTES: readonly string[] = [
  Routes.COMMUNITY__ASK,
  Routes.COMMUNITY__ANSWER,
  Routes.PROFILE__SETTINGS,
  Routes.PROFILE__EDIT_ABOUT,
  Routes.PROFILE__EDIT_GENRE_INTERESTS,
  Routes.PROFILE__EDIT_NAME,
  Routes.PROFILE__EDIT_PEN_NAME,
  Routes.CAFE__MAIN,
  Routes.MY_QF__COUPONS,
  Routes.WISHLIST__MY_LISTS,
  Routes.WISHLIST__EDIT_MY_LISTS,
  Routes.ACCOUNT_SETTINGS,
  Routes.ACCOUNT__GIFT_CARDS,
  Routes.ACCOUNT__NAME,
  Routes.ACCOUNT__EMAIL__ADDRESS,
  Routes.ACCOUNT__PHONE__NUMBER,
  Routes.ACCOUNT__SECURITY__QUESTION,
  Routes.ACCOUNT__EXPLICIT__CONTENT__SETTING,
  Routes.ACCOUNT_PAYMENT_METHODS,
];

/** The screens that show what a customer has here, or change it. Guests may open some of them, and see something else. */
export const CUSTOMER_ROUTES: ReadonlySet<string> = new Set([
  ...AUTH_PRORECTED_ROUTES,
  Routes.PROFILE__MAIN,
  Routes.PROFILE__ADDRESS_BOOK,
  Routes.PASSWORD__PASSWORD__ASSISTANT__FORM,
  Routes.ACCOUNT__DIGITAL__CONTENT,
  Routes.ACCOUNT__MEMBERSHIP,
  Routes.ACCOUNT__NOTIFICATIONS,
  Routes.ACCOUNT__ORDER_HISTORY,
  Routes.ACCOUNT_ORDER_DETAILS,
  Routes.MY_QF__MEMBERSHIP,
  Routes.WISHLIST__DETAILS,
]);

/** The screens that only the cart's stack offers. Shared screens that open inside the cart tab aren't among them. */
export const CART_ROUTES: ReadonlySet<string> = new Set([
  Routes.CART__MAIN,
  Routes.CART__GIFT_OPTIONS,
  Routes.CART__CHECKOUT,
  Routes.CART__WEBVIEW,
  Routes.CART__ORDERS,
  Routes.CART_JOIN_QF_REWARDS,
  Routes.CART__SELECT_STORE,
  Routes.CART__STORE_DETAILS,
  Routes.CART__EVENT_DETAILS,
  Routes.CART__VERIFY_ADDRESS,
  Routes.CART__PDP_MAIN,
]);

/** The names under which values travel with a route. */
export const Params = {
  EAN: 'ean',
  AUTHOR_DETAILS: 'author_details',
  AUTHOR_NAME: 'author_name',
  AUTHOR_EXTENT_KEY_SEARCH: 'author_key_search',
  PRODUCT: 'product_details',
  YARNIX_MEMBER_UID: 'yarnix_member_uid',
  STORE_ID: 'store_id',
  STORE_NAME: 'store_name',
  CAFE_VENUE_SHOULD_NOT_UPDATE: 'cafe_venue_should_not_update',
  EVENT_ID: 'event_id',
  COUPON_ID: 'coupon_id',
  CAFE_CATEGORY_ID: 'cafe_category_id',
  CAFE_ITEM_ID: 'cafe_item_id',
  CAFE_VENUE_ID: 'cafe_venue_id',
  CAFE_TYPE: 'cafe_type',
  QUESTION_ID: 'questionId',
  ANSWER_ID: 'answerId',
  COLLECTION_ID: 'collectionId',
  WEB_ROUTE: 'web_route',
  CATEGORY_ID: 'categoryId',
  SEARCH_TYPE: 'search_type',
  READING_STATUS: 'readingStatus',
  TITLE: 'title',
  USER_TIP: 'user_tip',
  RELOAD_SCREEN: 'reload_screen',
  WORK_ID: 'work_id',
  EDIT_MODE: 'edit_mode',
  PDF_FILE: 'pdf_file',
  CAFE_CURRENT_ORDER_ID: 'cafe_current_order_id',
  STACK: 'stack',
  WISHLIST_ID: 'wishlistId',
  SEARCH_QUERY: 'searchQuery',
  ACCOUNT_ORDER: 'accountOrder',
  BROWSE_URL: 'browseUrl',
  ORDER_ID: 'orderId',
  WEBVIEW_TITLE: 'webview_title',
  HIDE_SEARCH_FIELD: 'hide_search_field',
  REF: 'ref',
  SOURCE_SCREEN: 'source_screen',
  MEMBER_SHIP_OPEN: 'member_ship_open',
  SHOULD_GO_TO_CHECKOUT: 'should_go_to_checkout',
  CURRENT_RESULT: 'current_result',
  ONBOARDING_APP_TRACKING: 'onboard_app_tracking',
  SHOULD_CLEAR_SEARCH: 'should_clear_search',
  USERNAME: 'username',
  ACCOUNT_LOCKED_MESSAGE: 'accountLockMessage',
  SOURCE_PAGE: 'source_page',
  SOURCE_BOOK_CAROUSEL: 'source_book_carousel',
  MODULE_TITLE: 'module_title',
  PAGE_TITLE: 'page_title',
  STORE_SELECT_PAGE: 'store_selected_page',
  STORE_STOCK_STATUS: 'store_stock_status',
  FROM_CAFE: 'from_cafe',
  IS_CAFE_AVAILABLE: 'is_cafe_available',
  WISHLIST_DETAILS: 'wishlist_details',
  WISHLIST_BOOKS: 'wishlist_books',
} as const;
