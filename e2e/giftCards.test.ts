/*
 * Saves, spends, removes and reads gift cards in a browser, and checks that the page tells the
 * truth when the gateway refuses or its answer gets lost. The helpers open the list, enter a card
 * and find it by its last digits; each test sets its faults just before the step that they should
 * hit. Entries in the form carry over from one try to the next, and the tests rely on that.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, enterAsGuest, followLink, requestsTo, signIn } from './app';
import { GIFT_CARDS, HOUND } from './checkoutSteps';
import { openMyAccount } from './myAccount';

const app = appInBrowser();

const WRONG_CARD = 'Please enter a valid Gift Card/PIN number.';

async function openGiftCards(page: Page) {
  await openMyAccount(page);
  await page.getByText('Gift Cards', { exact: true }).click();
}

/**
 * Without a number the field is left as it is, so enterCard(page, {}) types just the PIN 1234
 * again after a failed try.
 */
async function enterCard(page: Page, { number = '', pin = '1234' }) {
  if (number) await page.getByRole('textbox', { name: 'Gift Card Number' }).fill(number);
  await page.getByRole('textbox', { name: 'PIN' }).fill(pin);
  await page.keyboard.press('Enter');
}

const card = (page: Page, digits: string) => page.getByText(`Q&F Gift Card *${digits}`);

test('a customer saves a gift card, though the answer gets lost, and pays a part of an order with it', async () => {
  const page = await app.open();
  await signIn(page);
  await openGiftCards(page);
  await page.getByText('No Saved Gift Cards').waitFor();
  await enterCard(page, { number: GIFT_CARDS.of5, pin: '9999' });
  await page.getByText(WRONG_CARD).waitFor();

  // The card is saved, but the answer never arrives.
  await control('faults', { path: '/addGiftCardToProfile', times: 1, status: 0, after: true });
  await enterCard(page, {});
  await card(page, '0456').waitFor();
  await page.getByText('$5.00', { exact: true }).waitFor();
  assert.equal(await page.getByText(WRONG_CARD).count(), 0);
  // One request had the wrong PIN, the other lost its answer. A third would mean that the app had
  // sent the card again instead of finding it among those saved.
  assert.equal((await requestsTo('/addGiftCardToProfile')).length, 2);

  await followLink(page, `/w/the-hound-of-the-baskervilles/1201?ean=${HOUND}`);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByTestId('cartScreen_checkoutButton').last().click();
  await page.getByRole('button', { name: /^Add Gift Card/i }).click();
  const nextCard = page.getByRole('textbox', { name: 'Gift Card Number' }).filter({ visible: true });
  // A number typed halfway. Using the saved card must not wipe it, which is checked below.
  await nextCard.fill('600649');
  await page.getByRole('checkbox', { name: 'Q&F Gift Card ending in 0456' }).click();
  // The card's $5.00 come off a total of $15.25.
  await page.getByTestId('checkoutScreen_orderTotal').getByText('$10.25', { exact: true }).waitFor();
  await page.getByText('Gift Card has been applied successfully.').waitFor();
  assert.equal(await nextCard.inputValue(), '600649');

  // The page may remember the card, but not by its full number.
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  assert.ok(!kept.includes(GIFT_CARDS.of5), 'the phone has kept the number');
});

test('a gift card stays when its removal is refused, and goes though the answer gets lost', async () => {
  const page = await app.open();
  await signIn(page, 'member@example.com');
  await openGiftCards(page);
  // The first button asks whether the customer is sure, the second one removes the card.
  const remove = async () => {
    await page.getByRole('button', { name: 'Remove Q&F Gift Card ending in 0456' }).click();
    await page.getByRole('button', { name: 'Remove Gift Card', exact: true }).click();
  };

  const refusal = { success: false, code: 'QF149', message: 'This card pays for an open order.' };
  await control('faults', { path: '/removeGiftCard', times: 1, status: 200, body: { response: refusal } });
  await remove();
  await page.getByText(refusal.message).waitFor();
  // The card must still be listed after the refusal.
  await card(page, '0456').waitFor();

  // This time the card is really gone, and the page has to notice although it gets no answer.
  await control('faults', { path: '/removeGiftCard', times: 1, status: 0, after: true });
  await remove();
  await page.getByText('No Saved Gift Cards').waitFor();
  await page.getByText('$0.00', { exact: true }).waitFor();
});

test('a guest reads what is left on a gift card', async () => {
  const page = await app.open();
  await enterAsGuest(page);
  await page.getByRole('button', { name: 'Profile button' }).click();
  await page.getByRole('button', { name: /^App Details/ }).click();
  await page.getByText('Gift Cards', { exact: true }).click();
  await enterCard(page, { number: GIFT_CARDS.of25, pin: '' });
  await page.getByText(WRONG_CARD).waitFor();

  // A single entry uses up both failures, since the app asks a second time by itself before it
  // gives up. The next entry therefore gets through.
  await control('faults', { path: '/checkGiftCardBalance', times: 2, status: 0 });
  await enterCard(page, {});
  await page.getByText('Please try again later').waitFor();

  await enterCard(page, {});
  await card(page, '0123').waitFor();
  await page.getByText('$25.00', { exact: true }).waitFor();
  // After a success the form is empty again, ready for another card.
  assert.equal(await page.getByRole('textbox', { name: 'Gift Card Number' }).inputValue(), '');
});
