/*
 * Follows a tester through debug mode: a word typed in place of an e-mail address turns it on, a
 * Debug tab then shows the network log, and leaving leads back to the welcome page. The steps
 * build on each other and share one page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, outbox } from './app';

const app = appInBrowser();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function tapThreeTimes(page: Page) {
  for (let tap = 0; tap < 3; tap++) await page.mouse.click(195, 640);
}

test('a tester enters debug mode, sees no secrets, mails the log and leaves again', async () => {
  const page = await app.open();
  await page.getByTestId('welcome_Signin').last().click();
  await page.getByRole('textbox', { name: 'Email' }).fill('opensesame42');
  await press(page, 'Continue');
  await press(page, 'OK');

  // The mode has to outlast a restart of the app.
  await page.reload();
  await page.getByTestId('welcome_EnterAsGuest').last().click();
  await page.getByRole('tab', { name: 'Debug' }).click();
  await tapThreeTimes(page);
  await press(page, 'Network');
  await page.getByText('POST /atg/ecom/generateToken').first().click();
  // The log names the header but shows stars for its value.
  await page.getByText('Ocp-Apim-Subscription-Key: ***').waitFor();

  await press(page, 'Back');
  await press(page, 'Exit Debug Mode');
  await press(page, 'Yes');
  await press(page, 'OK');
  await page.getByTestId('welcome_Signin').last().waitFor();
  assert.equal((await outbox('mail')).length, 1);
});
