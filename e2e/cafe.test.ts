/*
 * Opens PDF documents in the app's web view, as an Android phone and as an iPhone. Android has to
 * get a readable page inside an iframe, while on iOS the browser's own PDF reader has to load.
 * Both tests start from the guest's home screen through `openHome`.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser } from './app';
import { openScreen } from './openScreen';

const app = appInBrowser();

async function openHome(os: 'ios' | 'android') {
  const page = await app.openAsGuest({ os });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  return page;
}

/** What a customer sees in the web view. */
const documentIn = (page: Page) => page.frameLocator('iframe[title="Web page"]');

test('the café’s documents can be read on an Android phone, and closed', async () => {
  const page = await openHome('android');
  await openScreen(page, 'Webview_Pdf', { pdf_file: 'cafe_nutrition' });
  await documentIn(page).getByRole('row', { name: 'Latte 190 cal' }).waitFor();
  await page.getByTestId('header_backTo_Back_button').click();

  await openScreen(page, 'Webview_Pdf', { pdf_file: 'cafe_terms_sale', cafe: true });
  await documentIn(page).getByRole('heading', { name: 'Café: Terms of Sale' }).waitFor();
  await page.getByRole('button', { name: 'close' }).click();
  // `owner()` is the iframe element rather than its content, so this waits until the web view
  // itself has left the page.
  await documentIn(page).owner().waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('an iPhone shows the file itself', async () => {
  const page = await openHome('ios');
  // The browser's own reader comes only where the file may be shown.
  const reader = page.waitForEvent('framenavigated', (frame) => frame.url().startsWith('chrome-extension://'));
  // The wait for the frame was set up before this call; begun afterwards, it could miss a reader
  // that loads quickly.
  await openScreen(page, 'Webview_Pdf', { pdf_file: 'cafe_nutrition' });
  await reader;
});
