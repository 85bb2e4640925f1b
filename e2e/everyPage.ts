import type { Page } from 'playwright-core';
import { pressBack } from './app';
import { openScreen } from './openScreen';

const product = (ean: string): [string, object] => ['Pdp_Main', { ean }];

/** The pages behind each tab. Those of a product are opened from its own. */
const pages: Record<string, [string, object?][]> = {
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

/** What leads on from a product's page. Each is missing where the service has forgotten its content. */
const waysOn = [
  'viewAllFormatsButton',
  'overviewSection_seeMoreButton',
  'customerReviewsSection_seeAllButton',
  'customerReviewsSection_writeReviewButton',
  'additionalInfoSection_Product_Details',
  'additionalInfoSection_Table_of_Contents',
  'additionalInfoSection_Tracks',
  'additionalInfoSection_Album_Credits',
  'additionalInfoSection_Features_&_Specs',
];

/** Opens every page of the app that a customer can see. `look` is told where they are. */
export async function visitEveryPage(page: Page, look: (place: string) => Promise<void>) {
  for (const [tab, screens] of Object.entries(pages)) {
    await page.getByRole('tab', { name: tab }).click();
    for (const [route, params] of screens) {
      const place = `${route} ${JSON.stringify(params ?? {})}`;
      await openScreen(page, route, params);
      await look(place);
      if (route !== 'Pdp_Main') continue;
      // The lower half loads when it comes into sight.
      await page.mouse.move(195, 400);
      await page.mouse.wheel(0, 5000);
      await look(place);
      for (const way of waysOn) {
        const button = page.getByTestId(`pdpScreen_${way}`).last();
        if (!(await button.isVisible())) continue;
        await button.click();
        await look(`${place}, ${way}`);
        await pressBack(page);
      }
    }
  }
}
