import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, openLink, requestsTo } from './app';

const app = appInBrowser();

const IN_NEW_YORK = { permissions: ['geolocation'], geolocation: { latitude: 40.7359, longitude: -73.9911 } };

async function openStores(options: Parameters<typeof app.open>[0] = {}) {
  const page = await app.open(options);
  await page.getByTestId('welcome_EnterAsGuest').last().click();
  await page.getByRole('tab', { name: 'Stores' }).click();
  return page;
}

const searchField = (page: Page) => page.getByTestId('searchStores_SearchBar').locator('input');
const title = (page: Page, text: string) => page.getByRole('heading', { name: text });
const map = (page: Page) => page.getByRole('region', { name: 'Map of stores' });
const region = async (page: Page) => (await map(page).getAttribute('data-region'))?.split(',').map(Number) ?? [];

/** What the map shows when it has come to rest. */
async function restingRegion(page: Page) {
  while (true) {
    const shown = await region(page);
    await page.waitForTimeout(500);
    if (String(shown) === String(await region(page))) return shown;
  }
}

test('a guest finds a store near a town and makes it theirs, and a book tells what lies on its shelf', async () => {
  const page = await openStores({ os: 'ios' });
  // Nobody knows where the customer is.
  await title(page, 'Q&F Stores').waitFor();

  await searchField(page).fill('Bost');
  await page.getByRole('button', { name: 'Boston, MA' }).click();
  await page.getByRole('button', { name: 'Select Store Beacon Hill' }).click();
  await title(page, 'My Q&F Store').waitFor();
  await page.getByText('Store Hours:').waitFor();
  const [latitude = 0, longitude = 0] = await restingRegion(page);
  assert.ok(Math.abs(latitude - 42.36) < 0.5 && Math.abs(longitude + 71.06) < 0.5, 'the map shows Boston');

  await openLink(page, '/w/pride-and-prejudice/1101?ean=9780000110107');
  await page.getByText('Get it at Beacon Hill').waitFor();
});

test('what is chosen on the map shows in the list, and the other way round', async () => {
  const page = await openStores(IN_NEW_YORK);
  await title(page, 'Nearby Stores').waitFor();
  // For a pin that moves, Playwright scrolls the whole page.
  await restingRegion(page);
  await map(page).getByRole('button', { name: 'Upper West Side', exact: true }).click();
  await page.getByRole('button', { name: 'Show Upper West Side on the map' }).waitFor();
  await map(page).getByRole('button', { name: 'Open Upper West Side' }).waitFor();

  const handle = await page.getByRole('button', { name: 'Show more of the stores' }).boundingBox();
  assert.ok(handle);
  await page.mouse.move(handle.x + 150, handle.y + 20);
  await page.mouse.down();
  await page.mouse.move(handle.x + 150, handle.y - 300, { steps: 5 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'Show less of the stores' }).waitFor();
  await page.getByRole('button', { name: 'Show Port Morris on the map' }).click();
  await map(page).getByRole('button', { name: 'Open Port Morris' }).waitFor();
});

test('who pulls the map to another part of the country can have its stores', async () => {
  const page = await openStores(IN_NEW_YORK);
  await title(page, 'Nearby Stores').waitFor();
  await page.getByRole('button', { name: 'Show Union Square on the map' }).waitFor();
  const zoomOut = page.getByRole('button', { name: 'Zoom out' });
  for (let step = 0; step < 7; step += 1) await zoomOut.click();
  // Who takes hold of the map stops it, and would pull it less far.
  await restingRegion(page);
  // Also from a store's pin.
  const pin = await map(page).getByRole('button', { name: 'Union Square', exact: true }).boundingBox();
  assert.ok(pin);
  await page.mouse.move(pin.x + 10, pin.y + 10);
  await page.mouse.down();
  await page.mouse.move(pin.x + 150, pin.y + 30, { steps: 5 });
  await page.waitForTimeout(200);
  await page.mouse.up();
  await page.getByRole('button', { name: 'Reload Stores in Area' }).click();

  await page.getByRole('button', { name: 'Reload Stores in Area' }).waitFor({ state: 'hidden' });
  const searches = (await requestsTo('/user/locate')) as { body: { coordinates?: [number, number] } }[];
  const [, searched = 0] = searches.at(-1)?.body.coordinates ?? [];
  assert.ok(searched < -78, `the search is around the longitude ${searched}`);
  const [, shown = 0] = await restingRegion(page);
  assert.ok(Math.abs(shown - searched) < 10, 'and the map shows what it found');
});

test('stores that can’t be loaded are not stores that there aren’t, and come on request', async () => {
  await control('faults', { path: '/pickup', status: 0 });
  const page = await openStores(IN_NEW_YORK);
  await page.getByText("The stores couldn't be loaded.").waitFor();
  await control('reset');
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Union Square').waitFor();

  await searchField(page).fill('Atlantis');
  await searchField(page).press('Enter');
  await page.getByText('No Stores Found').waitFor();
});

test('only the last of several hasty texts is looked up, and a text that was deleted stays away', async () => {
  const page = await openStores(IN_NEW_YORK);
  await title(page, 'Nearby Stores').waitFor();
  await searchField(page).pressSequentially('Chic', { delay: 50 });
  await page.getByRole('button', { name: 'Chicago, IL' }).waitFor();
  await searchField(page).pressSequentially('ag');
  await page.getByRole('button', { name: 'Clear text' }).click();
  await page.waitForTimeout(800);
  assert.equal(await searchField(page).inputValue(), '');
  const terms = (await requestsTo('/store/search')).map(({ query }) => query.term);
  assert.deepEqual(terms, ['Chic']);
});

test('the account of a customer keeps their store', async () => {
  const page = await app.open(IN_NEW_YORK);
  await page.getByTestId('welcome_Signin').last().click();
  await page.getByLabel('Your email address, edit box').fill('reader@example.com');
  await page.getByLabel('Password, edix box').fill('Passw0rd1');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', { name: 'Stores' }).click();
  await page.getByRole('button', { name: 'Select Store Union Square' }).click();
  await title(page, 'My Q&F Store').waitFor();
  await page.getByRole('button', { name: 'Select Store Hoboken Terminal' }).click({ trial: true });

  await page.reload();
  await page.getByRole('tab', { name: 'Stores' }).click();
  await title(page, 'My Q&F Store').waitFor();
  await page.getByRole('button', { name: 'Show Union Square on the map' }).waitFor();
});
