import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, openLink, requestsTo, signIn } from './app';

const app = appInBrowser();

const IN_NEW_YORK = { permissions: ['geolocation'], geolocation: { latitude: 40.7359, longitude: -73.9911 } };

async function openStores(options: Parameters<typeof app.open>[0] = {}) {
  const page = await app.openAsGuest(options);
  await page.getByRole('tab', { name: 'Stores' }).click();
  return page;
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const title = (page: Page, name: string) => page.getByRole('heading', { name });

test('a guest finds a store near a town, sees its next event and makes it theirs, and a book tells what lies on its shelf', async () => {
  const page = await openStores();
  await page.getByTestId('searchStores_SearchBar').locator('input').fill('Bost');
  await button(page, 'Boston, MA').click();
  await button(page, 'Store Details Beacon Hill').click();
  await title(page, 'Upcoming Events').waitFor();
  await button(page, /^Tea and Austen/).click();
  await title(page, 'Tea and Austen').waitFor();
  const [download] = await Promise.all([page.waitForEvent('download'), button(page, 'Add to Calendar').click()]);
  assert.match(
    await readFile(await download.path(), 'utf8'),
    /^SUMMARY:Tea and Austen.*\r\n(.*\r\n)*LOCATION:.*Boston\\, MA/m,
  );

  await button(page, /^back to Beacon Hill/).click();
  await button(page, 'Select Store Beacon Hill').click();
  await page.getByText('My Q&F Store').last().waitFor();
  await openLink(page, '/w/pride-and-prejudice/1101?ean=9780000110107');
  await page.getByText('Get it at Beacon Hill').waitFor();
});

test('a store and its events that can’t be loaded come on request', async () => {
  const page = await openStores(IN_NEW_YORK);
  await button(page, 'Store Details Union Square').waitFor();
  await control('faults', { path: '/store-event', status: 500 });
  await control('faults', { path: '/locator-api', status: 500 });
  await button(page, 'Store Details Union Square').click();
  await page.getByText('Store failed to load.').waitFor();
  await page.getByText("The events couldn't be loaded.").waitFor();
  await control('reset');
  await button(page, 'Try again').first().click();
  await page.getByText('33 East 17th Street').last().waitFor();
  await button(page, 'Try again').click();
  await button(page, 'See More Upcoming Events').waitFor();
});

test('a member has coupons for the till and for the cart', async () => {
  const page = await app.open();
  await signIn(page, 'rewards@example.com');
  await page.getByRole('tab', { name: 'Stores' }).click();
  await button(page, 'Coupons').click();
  await button(page, /20% off one item/).click();
  await page.getByText('Valid in store & online.').waitFor();
  await button(page, 'Copy code').waitFor();
});

test('the list of a store’s events asks for more at its end, until all have come', async () => {
  const page = await openStores({ permissions: ['geolocation'], geolocation: { latitude: 40.81, longitude: -73.926 } });
  await button(page, 'Store Details Port Morris').click();
  await button(page, 'See More Upcoming Events').click();
  await page.mouse.move(195, 500);
  while ((await requestsTo('/locator-api')).length < 2) await page.mouse.wheel(0, 1000);
  await page.waitForTimeout(1000);
  assert.equal((await requestsTo('/locator-api')).length, 2);
});
