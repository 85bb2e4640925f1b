/*
 * Walks a signed-in customer through the app's pages while the services answer incompletely, and
 * gathers texts that match `SLIP` as well as key stops marked as mere presentation. Sign-in and
 * the filling of the cart come before the fault is switched on. One test runs for each seed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, signIn } from './app';
import { visitEveryPage } from './everyPage';
import { SLIP } from './pages';
import { watchRequests } from './quiet';

const app = appInBrowser();

for (const seed of [1, 2, 4]) {
  test(`whatever careless services leave out, every page stands and says nothing odd (${seed})`, async () => {
    const page = await app.open();
    await signIn(page);
    await followLink(page, '/w/t/1?ean=9780000110107');
    await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await page.getByText('Added to cart').waitFor();
    await control('faults', { path: '/', careless: seed });
    const answered = watchRequests(page);
    const slips: string[] = [];
    const look = async (place: string) => {
      // A page is searched once its requests are answered. Slips are gathered over the whole walk
      // and compared at its end, so one run names all the places.
      await answered();
      for (const slip of await slipsOn(page)) slips.push(`${place}: ${slip}`);
    };

    await visitEveryPage(page, look);
    assert.deepEqual(slips, []);
  });
}

/** What a customer would take for a fault, read or heard. */
const slipsOn = (page: Page) =>
  page.evaluate((slip) => {
    const nameless = document.querySelectorAll('[role=presentation][tabindex="0"]');
    // Takes the text nodes directly inside each element, so a text is not reported again for its
    // ancestors. The pattern comes in as an argument because this function runs in the browser.
    const texts = [...document.querySelectorAll('body :not(script, style)')]
      .flatMap(({ ariaLabel, childNodes }) => [
        ariaLabel ?? '',
        ...[...childNodes].map((node) => (node instanceof Text ? node.data : '')),
      ])
      .filter((text) => slip.test(text));
    return [...texts, ...Array.from(nameless, (stop) => `a key leads to "${stop.textContent}", and nobody says why`)];
  }, SLIP);
