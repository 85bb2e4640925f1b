/*
 * Checks what the app shows when a change succeeds but the request that should fetch the new state
 * gets no answer. The usual path is to cut off one path with lose, make the change, wait for the
 * notice that something couldn't be loaded, and make sure that no wording suggests a failed
 * change. Then tryAgain restores the answers and the fresh value has to appear. Cart, checkout,
 * account, placed orders, rewards and one-time codes are covered. A fault must be set after the
 * earlier loads have finished, or it would hit those instead.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, openLink, outbox, signIn } from './app';
import {
  confirmation,
  confirmCvv,
  DEBOUNCE_MS,
  goToCheckout,
  HOUND,
  JANE_EYRE,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';
import { fillAddress, fillCard, input } from './forms';
import { openAccount } from './myAccount';

// Every press here works. What the app asks after it isn't answered, however often it asks.

const app = appInBrowser();

const READER = { email: 'reader@example.com' };
const ORDER = '/order-details/detailed';
const PRICE = '/getOrderSummary';

/**
 * No number of times is given, so the fault lasts until answerAgain sets another for the same
 * path.
 */
const lose = (path: string) => control('faults', { path, status: 0 });
const answerAgain = (path: string) => control('faults', { path, delayMs: 0 });

/** Reads all that stands there, also over the page. */
async function nothingSoundsFailed(page: Page) {
  // Messages may come late, so the page has to settle before its text is read once.
  await quiet(page);
  // A notice such as "couldn't be loaded" passes, as it speaks of the loading and not of the
  // change.
  assert.doesNotMatch(await page.locator('body').innerText(), /went wrong|try again later|may not have/i);
}

async function tryAgain(page: Page, lost: string) {
  // The answers have to be back before the press, or the retry would be lost as well.
  await answerAgain(lost);
  await page.getByText('Try again').filter({ visible: true }).last().click();
}

/**
 * The name may be just a part of the button's name here, and the first visible match is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

const total = (page: Page) =>
  page.getByTestId('checkoutScreen_orderSummary_orderTotalAmount').filter({ visible: true }).last();

/** A customer's cart with one book, and another one for later. */
async function openCart() {
  const page = await app.open();
  await signIn(page);
  await buy(page, JANE_EYRE);
  // Leaves the cart empty with Jane Eyre kept for later, so 'Move To Cart' has something to bring
  // back.
  await button(page, 'Save for later').click();
  await page.getByText('Your Cart is Empty!').waitFor();
  return page;
}

async function buy(page: Page, ean: string) {
  await openLink(page, `/w/a-book/1?ean=${ean}`);
  await button(page, 'Add to Cart').click();
  // The book has to be in the cart before the tab is opened, or the cart could be loaded without
  // it.
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
}

test('a cart into which something has come is not called empty', async () => {
  const page = await openCart();
  // The last answer the app has had says that the cart is empty. Moving the book makes that
  // untrue, and the new state can't be fetched.
  await lose(ORDER);
  await button(page, 'Move To Cart').click();
  await page.getByText("Your cart couldn't be loaded.").waitFor();
  await nothingSoundsFailed(page);
  await tryAgain(page, ORDER);
  await page.getByTestId(`cartScreen_line_${JANE_EYRE}`).waitFor();
  // Empties the cart again, so that the second half can start from the same state with a book
  // bought from its own page.
  await button(page, /^Remove, /).click();
  await page.getByText('Your Cart is Empty!').waitFor();

  await lose(ORDER);
  await buy(page, HOUND);
  await page.getByText(/^Your (cart|order) couldn't be/).waitFor();
  await nothingSoundsFailed(page);
  await tryAgain(page, ORDER);
  await total(page).getByText('$15.25').waitFor();
});

/**
 * These run one after another on the same cart, so the order counts. The first brings Jane Eyre in
 * beside the Hound, and the last takes one title out again, which leaves a book in the cart and
 * therefore a total to wait for. The names only tell which change failed an assertion.
 */
const changes: [name: string, change: (page: Page) => Promise<void>][] = [
  ['another book', (page) => button(page, 'Move To Cart').click()],
  ['one more', (page) => button(page, 'increase').click()],
  [
    'a coupon',
    async (page) => {
      await button(page, 'Add coupon code').click();
      await page.getByRole('textbox', { name: 'Coupon Code' }).fill('HALFOFF');
      await page.keyboard.press('Enter');
    },
  ],
  ['a book for later', (page) => button(page, 'Save for later').click()],
];

for (const [lost, told] of [
  [ORDER, "Your order couldn't be refreshed."],
  [PRICE, "The total couldn't be loaded."],
] as const) {
  test(`whatever is changed in the cart, no former total stands there as if it were the present one: ${told}`, async () => {
    const page = await openCart();
    await buy(page, HOUND);
    // A total must stand there first, or there would be no former one that could wrongly remain.
    await total(page).getByText('$').waitFor();
    await quiet(page);
    for (const [name, change] of changes) {
      await lose(lost);
      await change(page);
      await page.getByText(told).waitFor();
      // Read once, without waiting: as soon as the notice is there, a dash must have taken the
      // place of the amount.
      assert.equal(await total(page).innerText(), '–', name);
      await nothingSoundsFailed(page);
      await tryAgain(page, lost);
      await total(page).getByText('$').waitFor();
      // The notice has to be gone before the next round, which would otherwise take the old one
      // for its own.
      await page.getByText(told).waitFor({ state: 'detached' });
    }
  });
}

const chosenAddress = (page: Page) => page.getByTestId('checkoutScreen_shippingAddressSection_addressText');
const chosenCard = (page: Page) => page.getByTestId('checkoutScreen_paymentDetails_creditCardNumber');
const orderButton = (page: Page) => page.getByTestId('checkoutScreen_placeOrderButton').last();

async function enterNewAddress(page: Page) {
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await fillAddress(page, '1 Main St');
  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  // Keeps the address as typed, so '1 Main St' can be looked for word for word afterwards.
  await page.getByText('Use As Entered').last().click();
}

async function enterNewCard(page: Page) {
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '5555555555554444');
  await page.getByText('Apply in checkout').click();
}

test('the parcel goes to the address that was entered last, though the address book can’t be had', async () => {
  const page = await goToCheckout(app, READER);
  await quiet(page);
  await lose('/getAddressDetails');
  await enterNewAddress(page);
  await chosenAddress(page).getByText('1 Main St').waitFor();
  await nothingSoundsFailed(page);
  // Looked for a second time after the page has settled, because a late update could have put the
  // former address back.
  await chosenAddress(page).getByText('1 Main St').waitFor();

  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText("Your addresses couldn't be loaded.").waitFor();
  // While the addresses can't be shown for choosing, the order can't be placed either.
  assert.ok(await orderButton(page).isDisabled());
  await tryAgain(page, '/getAddressDetails');
  // Goes on without picking an address, so the one entered before must still be the chosen one.
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await chosenAddress(page).getByText('1 Main St').waitFor();

  // Listening starts before the order is placed, and the reply is awaited only after the card's
  // code is confirmed, so it can't slip by.
  const reply = page.waitForResponse(/commitOrder/);
  await placeOrder(page);
  await confirmCvv(page);
  const { order } = await (await reply).json();
  assert.equal(order.shippingGroups[0].shippingAddress.address1, '1 Main St');
});

for (const lost of [ORDER, PRICE]) {
  test(`nobody orders at a price that isn't known for a new address or card: ${lost}`, async () => {
    const page = await goToCheckout(app, READER);
    await quiet(page);
    // Pairs the way to enter something with the text that proves it was taken: the card ending in
    // 4444 shows as '*4444'. Both rounds share one checkout, so the card is entered after the new
    // address is in place.
    for (const [enter, chosen] of [
      [enterNewAddress, chosenAddress(page).getByText('1 Main St')],
      [enterNewCard, chosenCard(page).getByText('*4444')],
    ] as const) {
      await lose(lost);
      await enter(page);
      await chosen.waitFor();
      await page
        .getByText(/^(Your order|The total) couldn't be/)
        .last()
        .waitFor();
      await nothingSoundsFailed(page);
      await chosen.waitFor();
      assert.ok(await orderButton(page).isDisabled());
      await tryAgain(page, lost);
      // waitFor knows no state for being enabled, so the condition is made part of the locator.
      await orderButton(page).and(page.locator(':enabled')).waitFor();
    }
    await placeOrder(page);
    await confirmation(page);
    // Cut off once more after the order is confirmed, since leaving the confirmation mustn't raise
    // a message that sounds like a failed order.
    await lose(lost);
    await page.getByText('CONTINUE SHOPPING').last().click();
    await nothingSoundsFailed(page);
  });
}

test('what was saved in the account never stands beside a former list', async () => {
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByText('Payment Methods').click();
  await page.getByText('Visa *1111').waitFor();
  await quiet(page);
  // Set after the old list has loaded. The saving itself goes through, and only the list that
  // should show the new card is lost.
  await lose('/getCreditCardList');
  await page.getByText('+ Add New Payment').click();
  await fillCard(page, '5555555555554444');
  await button(page, 'Save card').click();
  await page.getByText("Your payment methods couldn't be loaded.").waitFor();
  await nothingSoundsFailed(page);
  await tryAgain(page, '/getCreditCardList');
  await page.getByText('Mastercard *4444').waitFor();

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('homepage_WishListsButton').filter({ visible: true }).click();
  await page.getByTestId('accountScreen_wishlistItemName_Gifts').waitFor();
  await lose('/getWishListDetails');
  await button(page, 'Create a new list').click();
  await page.getByRole('textbox', { name: 'My List' }).fill('Moors and Fog');
  await page.getByTestId('alertModal_Create_list_button').last().click();
  await page.getByText("Your lists couldn't be loaded.").filter({ visible: true }).waitFor();
  await nothingSoundsFailed(page);
  await tryAgain(page, '/getWishListDetails');
  // The name in the test id has underscores for spaces: 'Moors and Fog' becomes 'Moors_and_Fog'.
  await page.getByTestId('accountScreen_wishlistItemName_Moors_and_Fog').waitFor();
});

test('a placed order never shows what it cost before a change as if it still did', async () => {
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByTestId('accountScreen_orderHistoryItem_2800000101').click();
  await button(page, /^Change shipping preferences/).click();
  await page.getByText('Express Shipping - $12.99').click();
  await page.getByText('Update', { exact: true }).click();
  await input(page, 'orderDetails_cvvField').fill('123');
  await lose('/getOrderDetails');
  await page.getByText('CONFIRM & CONTINUE').click();
  await page.getByText('Shipping method updated.').waitFor();
  await page.getByText("Your order couldn't be refreshed.").waitFor();
  await tryAgain(page, '/getOrderDetails');
  // Exact, so that the option 'Express Shipping - $12.99' wouldn't count as the charge on the
  // order.
  await page.getByText('$12.99', { exact: true }).waitFor();
  await page.getByText("Your order couldn't be refreshed.").waitFor({ state: 'detached' });
});

test('who has just joined the rewards is not asked to join', async () => {
  const page = await app.open();
  await signIn(page, 'newcomer@example.com');
  const strip = page.getByTestId('homepage_membershipDrawerClosed');
  await strip.getByText('Join Membership').waitFor();
  await strip.click();
  await button(page, 'Join Rewards').click();
  await page.getByRole('checkbox').click();
  // Set just before the last press, so the joining succeeds but the membership can't be fetched
  // afterwards.
  await lose('/getMSS');
  await button(page, 'Join Rewards').click();
  await page.getByText('You’re now enrolled in Q&F Rewards!').waitFor();
  // Exact matching matters here, because 'Join Membership' contains the same word.
  await strip.getByText('Membership', { exact: true }).waitFor();
});

test('a one-time code that nobody has checked is not called wrong', async () => {
  const page = await goToCheckout(app, { ...READER, eans: Array(60).fill(HOUND) });
  await placeOrder(page);
  await page.getByText('Text my phone number').click();
  await page.getByText('Send Code').click();
  // The code reaches the server, but the first reply is lost, so the app can't know whether the
  // code was right.
  await control('faults', { path: '/rea/vot', times: 1, status: 0, after: true });
  const enterCode = async () => {
    // Takes the newest message at each call, so the second entry uses the code that was sent
    // again.
    const message = (await outbox('sms')).at(-1);
    await page.getByLabel('Digit 1 of 6').fill(String(message?.code));
    await page.getByText('Verify', { exact: true }).click();
  };
  await enterCode();
  await page.getByText(/^We got no answer.*have a new one sent/).waitFor();
  await page.getByText('Resend Verification Code').click();
  await page.getByText(/^We got no answer/).waitFor({ state: 'detached' });
  // Lets the debounce time pass before 'Verify' is pressed a second time.
  await page.waitForTimeout(DEBOUNCE_MS);
  await enterCode();
  await confirmCvv(page);
  await confirmation(page);
});
