import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control } from './app';

const app = appInBrowser();

const enterAsGuest = (page: Page) => page.getByTestId('welcome_EnterAsGuest').last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

for (const os of ['ios', 'android'] as const) {
  test(`a new customer is welcomed and goes on as a guest (${os})`, async () => {
    const page = await app.open({ os });
    await enterAsGuest(page);
    for (const name of ['Stores', 'Cart', 'Search', 'Home']) {
      await tab(page, name).click();
      assert.equal(await tab(page, name).getAttribute('aria-selected'), 'true');
    }
  });
}

for (const [trouble, fault] of [
  ['is slow', { delayMs: 1500 }],
  ['answers errors', { status: 500 }],
  ['is away', { status: 0 }],
] as const) {
  test(`a returning guest stays one while every service ${trouble}`, async () => {
    const page = await app.open();
    await enterAsGuest(page);
    await tab(page, 'Home').waitFor();
    await control('faults', { path: '/', ...fault });
    await page.reload();
    await tab(page, 'Home').waitFor();
  });
}
