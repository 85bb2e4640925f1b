import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser } from './app';

const app = appInBrowser();

test('the app opens', async () => {
  const page = await app.open();
  assert.ok(await page.getByText('Q&F').isVisible());
});
