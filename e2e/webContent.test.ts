import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control } from './app';

const app = appInBrowser();

const frameWith = (page: Page, text: string | RegExp) => page.frameLocator('iframe').last().getByText(text);

test('nothing that the editors publish reaches what the app has stored, or takes its place', async () => {
  await control('faults', {
    path: '/moor-weekend.use.html',
    status: 200,
    headers: { 'Content-Type': 'text/html' },
    body: `<p id="loot">Nothing</p><script>
      const steal = (read) => { try { loot.textContent = 'Stolen: ' + read(); } catch {} };
      steal(() => localStorage.length);
      steal(() => parent.localStorage.length);
      steal(() => parent.document.title);
      try { top.location.href = 'https://elsewhere.example/'; } catch {}
    </script>`,
  });
  const page = await app.openAsGuest({ path: '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403' });
  await page.getByRole('button', { name: 'See how to enter' }).click();

  await frameWith(page, /Nothing|Stolen/).waitFor();
  assert.equal(await frameWith(page, /Nothing|Stolen/).textContent(), 'Nothing');
  assert.equal(new URL(page.url()).pathname, '/w/the-hound-of-the-baskervilles/1204');
});

test('a link in a sheet to the page beneath it leads back there', async () => {
  const book = '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403';
  const body = `<a href="${book}">Have a look at the book</a>`;
  await control('faults', {
    path: '/moor-weekend.use.html',
    status: 200,
    headers: { 'Content-Type': 'text/html' },
    body,
  });
  const page = await app.openAsGuest({ path: book });
  await page.getByRole('button', { name: 'See how to enter' }).click();
  await frameWith(page, 'Have a look at the book').waitFor();
  // The browser doesn't notice that the sheet is still sliding in with its frame.
  await page.waitForTimeout(500);
  await frameWith(page, 'Have a look at the book').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a customer reads the terms before signing in, and comes back', async () => {
  const page = await app.open();
  await page.getByTestId('welcome_Signin').last().click();
  await page.getByTestId('loginForm_legalLink_terms_button').click();
  await frameWith(page, 'Keep your password to yourself').waitFor();
  await page
    .getByLabel(/^back to .* button$/)
    .last()
    .click();
  await page.getByLabel('Your email address, edit box').waitFor();
});
