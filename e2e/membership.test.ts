/*
 * Follows guests and customers through joining the rewards, linking an existing card and using the
 * membership drawer on the home page. The closed strip shows the state in short, such as stamps or
 * rewards, and the drawer is recognised by its heading. Tests start signed in through openAs or as
 * a guest who signs in on the way, and then check that the interrupted step goes on. Failing
 * requests show what remains usable when the membership can't be fetched or joining fails.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, enterAsGuest, fillSignInForm, outbox, signIn } from './app';

const app = appInBrowser();

const strip = (page: Page) => page.getByTestId('homepage_membershipDrawerClosed');
/**
 * Exact, so that the page headed 'Membership & Rewards' isn't taken for the drawer.
 */
const drawer = (page: Page) => page.getByRole('heading', { name: 'Membership', exact: true });
/**
 * No first or last match is picked, so a press fails if two visible buttons bear the same name.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

async function openAs(email: string) {
  const page = await app.open();
  await signIn(page, email);
  return page;
}

/**
 * A negative distance pulls upwards. The ten steps give the page movements in between, as a finger
 * would, instead of one jump.
 */
async function drag(page: Page, from: { x: number; y: number }, distance: number) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x, from.y + distance, { steps: 10 });
  await page.mouse.up();
}

async function middleOf(target: ReturnType<typeof strip>) {
  // An element that isn't visible has no box, and the middle then becomes 0, 0. Callers wait for
  // the element first. A box at 0, 700 that is 390 wide and 60 high gives 195, 730.
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
}

test('a guest wants to join the rewards, signs in and becomes a member', async () => {
  const page = await app.open();
  await page.getByTestId('welcome_EnterAsGuest').last().click();
  await strip(page).click();
  await button(page, 'Join Rewards').click();
  await fillSignInForm(page, 'newcomer@example.com');

  // The checkbox is there right after signing in, without 'Join Rewards' being pressed again on
  // the strip's drawer.
  await page.getByRole('checkbox').click();
  await button(page, 'Join Rewards').click();
  await page.getByText('You’re now enrolled in Q&F Rewards!').waitFor();
  await strip(page).getByText('Stamps 0/10').waitFor();
});

test('a member pulls up their card, turns it to its barcode, and pulls it down again', async () => {
  const page = await openAs('member@example.com');
  await strip(page).getByText('Stamps 7/10').waitFor();
  await drag(page, await middleOf(strip(page)), -60);
  await drawer(page).waitFor();
  await page.getByTestId('membershipModal_showHideBarcodeButton').click();
  await page.getByRole('img', { name: 'Barcode 850001234567' }).waitFor();

  await drag(page, await middleOf(drawer(page)), 250);
  await drawer(page).waitFor({ state: 'hidden' });
  // Searches the whole event as text, wherever the name stands in it. Pulling up, turning and
  // closing must together count as one viewing.
  const opened = (await outbox('engagement')).filter((event) => JSON.stringify(event).includes('Drawer Viewed'));
  assert.equal(opened.length, 1);
});

test('who has a card from the store links it, and finds it at the foot of the page', async () => {
  const page = await openAs('newcomer@example.com');
  await strip(page).click();
  await button(page, 'Link Membership').click();
  await drawer(page).waitFor({ state: 'hidden' });
  await page.getByTestId('membershipModal_selectMembershipTypeDropdown').click();
  await page.getByText('Q&F Premium / Q&F Rewards').click();
  await page.getByRole('textbox', { name: 'Membership Number' }).fill('8500-0987-6543');
  await button(page, 'Link Membership').click();
  await strip(page).getByText('Rewards $10').waitFor();
});

test('a guest who wants to link a card signs in, and goes on where they were', async () => {
  const page = await app.open();
  await enterAsGuest(page);
  await page.getByRole('button', { name: 'Profile button' }).click();
  await button(page, 'Membership & Rewards').click();
  await button(page, 'Link Membership').click();
  await fillSignInForm(page, 'newcomer@example.com');

  // Signing in leads back to the page where the guest was, and linking is then started from there
  // again.
  await button(page, 'Link Membership').click();
  await page.getByTestId('membershipModal_selectMembershipTypeDropdown').click();
  await page.getByText('Bookseller', { exact: true }).click();
  await page.getByRole('textbox', { name: 'Membership Number' }).fill('200456');
  await page.getByTestId('membershipModal_linkMembershipModalButton').last().click();
  await page.getByRole('heading', { name: 'Membership & Rewards' }).waitFor();
  await page.getByRole('img', { name: 'Barcode 200456' }).waitFor();
});

test('when joining fails, the customer is back in the drawer and learns of it', async () => {
  const page = await openAs('newcomer@example.com');
  // Holds for as many attempts as the app makes, so repeating the request can't hide the failure.
  await control('faults', { path: '/memberInstantPurchase', status: 500 });
  await strip(page).click();
  await button(page, 'Join Rewards').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Join Rewards').click();
  await drawer(page).waitFor();
  await page.getByText(/^We ran into an issue/).waitFor();
});

test('a member whose membership can’t be had has their card all the same, and is never invited to join', async () => {
  const page = await app.open();
  // Must come before signing in, so that the first requests for the membership already fail. After
  // two failures 'Try again' succeeds.
  await control('faults', { path: '/getMSS', times: 2, status: 500 });
  await signIn(page, 'member@example.com');
  await strip(page).getByText('Membership', { exact: true }).waitFor();
  await strip(page).click();
  await page.getByText("Your rewards and benefits couldn't be loaded.").waitFor();
  await page.getByRole('img', { name: 'Barcode 850001234567' }).waitFor();
  // Counting doesn't wait, so it comes after the notice and the barcode have appeared.
  assert.equal(await page.getByText(/^Join/).filter({ visible: true }).count(), 0);
  await button(page, 'Try again').click();
  await page.getByText("Your rewards and benefits couldn't be loaded.").waitFor({ state: 'hidden' });
});

test('the site’s own page about the membership opens as the drawer', async () => {
  const page = await openAs('lapsed@example.com');
  await strip(page).click();
  await page.getByTestId('membershipModal_termsAndConditionsButton').click();
  const site = page.frameLocator('iframe');
  await site.getByRole('link', { name: 'What each membership gives' }).click();
  await drawer(page).waitFor();
  await button(page, 'close').click();
  await drawer(page).waitFor({ state: 'hidden' });
  // Closing the drawer has to leave the site's page standing beneath it.
  await site.getByRole('heading').first().waitFor();
});
