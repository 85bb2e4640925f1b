/**
 * Maps each tab to the screens that can be opened in it, as pairs of a route and its parameters,
 * and gives a pattern for text that betrays a broken page, such as 'NaN' or '[object Object]'. A
 * route that needs no parameters stands alone in its pair. The helper builds the pair for a
 * product from its EAN, so that several products can share one route. Ids such as order 2800000103
 * have to exist in the data that the app is run against, or their pages have nothing to show.
 */
const product = (ean: string): [string, object] => ['Pdp_Main', { ean }];

/** The pages behind each tab: their routes, and what they are opened with. */
export const pages: Record<string, [string, object?][]> = {
  Home: [
    ['Home_Main'],
    ['Home_Categories'],
    ['Home_Browse', { browseUrl: '/b/books/_/N-29Z8q8' }],
    ['Search_Search', { searchQuery: 'holmes', hide_search_field: true }],
    product('9780000120403'),
    product('2100000210206'),
    product('2100000610105'),
    product('9780000150400'),
    ['Profile_Main'],
    ['  ACCOUNT__ORDER_HISTORY'],
    ['Account_OrderDetails', { orderId: '2800000103' }],
    ['Account_Payment_Methods'],
    ['Account_GiftCards'],
    ['Account_Membership'],
    ['Account_DigitalContent'],
    ['WishLists_MyLists'],
    ['WishLists_Details', { wishlistId: '31' }],
    ['Profile_MyProfile'],
    ['Account_Settings'],
    ['Account_Name'],
    ['Account_PhoneNumber'],
    ['Password_AssistantForm'],
    ['Account_SecurityQuestionId'],
    ['Account_ExplicitContentSetting'],
    ['Profile_AddressBook'],
    ['Account_Notifications'],
    ['Profile_Legal'],
    ['Account_GiftCardsBalance'],
    ['Profile_Settings'],
  ],
  Stores: [
    ['MyQuillfield_SearchStore'],
    ['MyQuillfield_StoreDetails', { store_id: '2676' }],
    ['MyQuillfield_Events', { store_id: '2676' }],
    ['MyQuillfieldTab', { screen: 'MyQuillfield_Coupons' }],
    ['MyQuillfieldTab', { screen: 'MyQuillfield_Membership' }],
  ],
  Cart: [['Cart_Main'], ['Cart_Gift_Options'], ['Cart_Checkout']],
};

/** What a customer would take for a fault. */
export const SLIP = /\b(null|undefined|NaN)\b|Invalid Date|\[object Object\]|This (page )?can't be shown/;
