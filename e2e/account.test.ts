/*
 * Plays a customer, a member without orders and a guest who look at their account and orders in a
 * browser. The sandbox is reset before each journey, so faults and counted requests belong to that
 * journey alone. Faults are set before the step that meets them, and what the page shows next
 * tells whether the app has got over them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser, control, pressBack, requestsTo, signIn } from './app';
import { input } from './forms';
import { openAccount } from './myAccount';

const app = appInBrowser();

const LOOK_UP = '/v1/getOrderDetails';
const ORDER = { ofReader: '2800000102', ofGuest: '2800000110' };

test('a customer sees at a glance how things stand, and goes into an order, whatever else can’t be loaded', async () => {
  // Both faults are used up before the page reports the failure, so that “Try again” succeeds
  // below.
  await control('faults', { path: '/getWishListDetails', times: 2, status: 500 });
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByText('Hi, Ada').waitFor();
  await page.getByText("Your wishlists couldn't be loaded.").waitFor();
  await page.getByTestId(`accountScreen_orderHistoryItem_${ORDER.ofReader}`).click();
  await page.getByText(`Order Number : ${ORDER.ofReader}`).waitFor();

  await pressBack(page);
  await page.getByText('Try again').click();
  await page.getByText('See all (4)').waitFor();
});

test('a member without orders sees what they have collected, and is told that an order isn’t theirs', async () => {
  await control('faults', { path: '/getOHApp', times: 2, status: 500 });
  const page = await app.open();
  await signIn(page, 'member@example.com');
  await openAccount(page);
  await page.getByText('Premium Member').waitFor();
  await page.getByText('Stamps 7/10').last().waitFor();
  // Typed before the orders are loaded again: the number has to stay in its field until Find Order
  // is pressed.
  await input(page, 'accountScreen_orderHistorySearchField').fill(ORDER.ofReader);
  await page.getByText('Try again').click();
  await page.getByText("You haven't ordered anything lately.").waitFor();
  await page.getByText('Find Order').click();
  await page.getByText('Order not found.').waitFor();
});

test('a guest finds an order by its number and address, after everything that can go wrong has', async () => {
  const page = await app.openAsGuest();
  await openAccount(page);
  const email = input(page, 'guestAccountScreen_orderHistoryEmailAddressField');
  const number = input(page, 'guestAccountScreen_orderHistoryOrderNumberField');
  const find = () => number.press('Enter');

  await email.fill('guest@example');
  await find();
  await page.getByText('Please insert a valid email address').waitFor();
  await page.getByText('Field cannot be empty').waitFor();
  // The form itself turns down both fields, so no look-up may have gone out.
  assert.equal((await requestsTo(LOOK_UP)).length, 0);

  await email.fill('somebody@example.com');
  await number.fill('2800000999');
  await find();
  const mistyped = page.getByText("Sorry, this order number doesn't match our records. Please try again.");
  await mistyped.waitFor();
  await number.fill(ORDER.ofGuest);
  // A correction takes the message away before the next look-up, so an old complaint can't pass
  // for a new one.
  await mistyped.waitFor({ state: 'detached' });
  await find();
  await page.getByText('You do not have permission to view this order.').waitFor();

  await email.fill('guest@example.com');
  await control('faults', { path: LOOK_UP, times: 2, status: 0, after: true });
  await find();
  await page.getByText('An error occured.').waitFor();
  // The press before has used up both faults. The next one must therefore succeed with a single
  // request: if four were counted here, it makes five.
  const lookUps = (await requestsTo(LOOK_UP)).length;
  await find();
  await page.getByText(`Order Number : ${ORDER.ofGuest}`).waitFor();
  await page.getByRole('heading', { name: 'Billing Information' }).waitFor();
  assert.equal((await requestsTo(LOOK_UP)).length, lookUps + 1);

  // Whoever has the phone next knows the number, but not the address.
  await pressBack(page);
  await email.fill('somebody@example.com');
  await find();
  await page.getByText('You do not have permission to view this order.').waitFor();
});
