import type { Page } from 'playwright-core';
import { pressBack } from './app';
import { openScreen } from './openScreen';
import { pages } from './pages';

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

/** Opens every page of the app that a customer can see, those of a product from its own. `look` is told where they are. */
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
