/*
 * Follows the cart of a guest or customer from the first item to checkout, with the receipt as the
 * main witness. `buy` starts on a product's page and ends in the cart; `receipt` waits for an
 * exact total, so it also tells when a change has arrived. `control('faults', ...)` makes chosen
 * service calls fail, lag or lose their reply, and `requestsTo` shows what was really sent. A
 * fault has to be set before the press it is meant for.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, fillSignInForm, followLink, openLink, pressBack, requestsTo, signIn } from './app';
import { DEBOUNCE_MS } from './checkoutSteps';
import { watchRequests } from './quiet';

const app = appInBrowser();

const PRIDE_AND_PREJUDICE = { ean: '9780000110107', path: '/w/pride-and-prejudice/1101' };
const HOUND = { ean: '9780000120403', path: '/w/the-hound-of-the-baskervilles/1201' };
const E_READER = { ean: '2100000610105', path: '/w/pagelyn-glow/6101' };

/** Puts the product on the page into the cart and goes there. */
async function buy(page: Page) {
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await openCart(page);
}

async function openCart(page: Page) {
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByTestId('cartScreen_Delivery_Header').waitFor();
}

const linkTo = ({ ean, path }: typeof HOUND) => `${path}?ean=${ean}`;
const visit = (product: typeof HOUND) => app.openAsGuest({ path: linkTo(product) });

const lineOf = (page: Page, { ean }: typeof HOUND) => page.getByTestId(`cartScreen_line_${ean}`);
const quantity = (page: Page) => page.getByTestId('cartScreen_quantityCounterTextField');

/** How many of each product have been sent to the checkout. */
async function ordered() {
  // The default stands in when no request was recorded, and gives an empty object. Otherwise
  // `clientId` is dropped and the quantities by EAN remain: a body with a `clientId` and
  // '9780000120403': 3 becomes { '9780000120403': 3 }.
  const [{ body } = { body: {} }] = await requestsTo('/cart-checkout/checkout');
  const { clientId, ...quantities } = body as Record<string, unknown>;
  return quantities;
}

/** What the receipt says, once the total does. */
async function receipt(page: Page, total: string) {
  // Reading the rows does not wait, so the total has to come first. `exact` keeps '$15.25' from
  // being found inside a longer text.
  await page.getByTestId('checkoutScreen_orderSummary_orderTotalAmount').getByText(total, { exact: true }).waitFor();
  const rows = page.getByTestId(/^checkoutScreen_orderSummary_.*Section$/);
  // A line break parts the label of a row from its amount and becomes a space: 'Estimated Tax' and
  // '$0.67' give 'Estimated Tax $0.67'.
  return (await rows.allInnerTexts()).map((row) => row.replace('\n', ' '));
}

test('a guest changes how many they take, and the receipt adds up each time', async () => {
  const page = await visit(HOUND);
  await buy(page);
  assert.deepEqual(await receipt(page, '$15.25'), [
    'Subtotal (1 item) $9.59',
    'Estimated Shipping $4.99',
    'Estimated Tax $0.67',
    'Order Total $15.25',
  ]);

  await page.getByRole('button', { name: 'increase' }).click();
  // Two copies make $19.18 + $4.99 shipping + $1.34 tax = $25.51. With five, shipping is free:
  // $47.95 + $3.36 = $51.31.
  await receipt(page, '$25.51');

  await quantity(page).fill('5');
  await quantity(page).press('Enter');
  assert.deepEqual(await receipt(page, '$51.31'), [
    'Subtotal (5 items) $47.95',
    'Estimated Shipping Free',
    'Estimated Tax $3.36',
    'Order Total $51.31',
  ]);

  await page.getByRole('button', { name: /^Remove,/ }).click();
  await page.getByText('Your Cart is Empty!').waitFor();
  await page.getByText('Removed from cart').waitFor();
});

test('what was taken out by mistake comes back, as many as there were', async () => {
  const page = await visit(PRIDE_AND_PREJUDICE);
  await buy(page);
  await followLink(page, linkTo(HOUND));
  await buy(page);
  const hound = lineOf(page, HOUND);
  await hound.getByRole('button', { name: 'increase' }).click();
  // Holds the removal back until the second copy is in; otherwise Undo could rightly bring back
  // just one.
  await hound.getByRole('button', { name: 'decrease' }).waitFor();

  await hound.getByRole('button', { name: /^Remove,/ }).click();
  await page.getByText('The Hound of the Baskervilles removed from cart.').waitFor();
  await page.getByRole('button', { name: 'Undo' }).click();
  await hound.waitFor();
  assert.equal(await hound.getByTestId('cartScreen_quantityCounterTextField').inputValue(), '2');
});

test('a guest signs in on the way to checkout and finds both carts joined', async () => {
  // This session leaves a book in the account's cart. The guest below is a second session with
  // another book, and has to see both after signing in.
  const firstPhone = await app.open();
  await signIn(firstPhone);
  await followLink(firstPhone, linkTo(PRIDE_AND_PREJUDICE));
  await buy(firstPhone);

  const page = await visit(HOUND);
  await buy(page);
  await page.getByTestId('cartScreen_checkoutButton').last().click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillSignInForm(page);

  await lineOf(page, PRIDE_AND_PREJUDICE).waitFor();
  await lineOf(page, HOUND).waitFor();
  await page.getByText('Items from an earlier visit are in your cart, too.').waitFor();
});

test('whatever becomes of a change, the cart tells the truth and stays usable', async () => {
  const page = await visit(HOUND);
  await buy(page);
  const more = page.getByRole('button', { name: 'increase' });

  // A refusal that arrives with status 200: the failure is told by `formError` in the body, not by
  // the status. It comes once, and the number has to stay at 1.
  await control('faults', {
    path: '/updateQuantity',
    times: 1,
    status: 200,
    body: { formError: true, formExceptions: [{ localizedMessage: '<p>Only one is left.</p>' }] },
  });
  await more.click();
  await page.getByText('Only one is left.').waitFor();
  await page.getByText('Dismiss').click();
  assert.equal(await quantity(page).inputValue(), '1');

  // The change has been made; only its reply is lost.
  await control('faults', { path: '/updateQuantity', times: 1, status: 0, after: true });
  // The app sees a failed call although the service now counts two, so it has to find out the new
  // state: $25.51 is the total for two copies.
  await more.click();
  await receipt(page, '$25.51');
  assert.equal(await quantity(page).inputValue(), '2');

  // Slow, it waits in the place that was pressed, and nowhere else.
  await control('faults', { path: '/updateQuantity', delayMs: 1500 });
  await more.click();
  // Playwright throws here if the locator matches two elements, so this also checks that there is
  // a single loading sign.
  await page.getByLabel('loading', { exact: true }).waitFor();
  // The gift box is pressed while the change is still under way, so the rest of the cart has to
  // stay usable. Three copies then come to $28.77 + $4.99 + $2.01 = $35.77.
  await page.getByTestId('cartScreen_includesGiftCheckbox').click();
  await receipt(page, '$35.77');
  assert.equal(await quantity(page).inputValue(), '3');
});

test('a guest picks a book up in a store instead', async () => {
  const page = await visit(HOUND);
  await buy(page);
  await page.getByTestId('cartScreen_changeStoreButton').click();
  await page.getByRole('button', { name: 'Select Store Union Square' }).click();
  await page.getByText('Pick up at Union Square').waitFor();
  // Pickup drops the $4.99 for shipping: $9.59 + $0.67 = $10.26.
  assert.deepEqual(await receipt(page, '$10.26'), [
    'Subtotal (1 item) $9.59',
    'Pick up in Store Free',
    'Estimated Tax $0.67',
    'Order Total $10.26',
  ]);

  await page.getByTestId('cartScreen_shipThisItemRadioButton').click();
  await page.getByText('Successfully updated to Shipping').waitFor();
  await receipt(page, '$15.25');
});

test('a book is wrapped as a gift, and nobody pays for the paper once it is none', async () => {
  const page = await visit(HOUND);
  await buy(page);
  const isGift = page.getByTestId('cartScreen_includesGiftCheckbox');
  await isGift.click();
  await page.getByTestId('cartScreen_checkoutButton').last().click();
  await page.getByRole('button', { name: 'Continue as a Guest' }).click();

  await page.getByTestId('giftOption_giftWrapCheckbox').click();
  await page.getByTestId('giftOption_giftMessageCheckbox').click();
  const save = page.getByRole('button', { name: 'Save Gift Options' });
  await save.click();
  await page.getByText('Please enter a message, or untick Gift Message').waitFor();
  // An empty message is turned down in the app itself, so no gift request may have been sent by
  // now.
  assert.deepEqual(await requestsTo('/markOrRemoveProductAsGift'), []);
  // Types into whatever has the focus, and so relies on the refused save having put the focus into
  // the message field. The text has 16 × 11 = 176 characters.
  await page.keyboard.type('Happy birthday! '.repeat(11));
  const message = page.getByTestId('giftOption_giftMessageTextField').locator('textarea');
  assert.ok(await message.evaluate((field) => field.scrollHeight <= field.clientHeight), 'the longest message fits');
  await page.waitForTimeout(DEBOUNCE_MS);

  const refusal = { formError: true, formExceptions: [{ localizedMessage: 'There is no paper left.' }] };
  await control('faults', { path: '/markOrRemoveProductAsGift', times: 1, status: 200, body: refusal });
  await save.click();
  await page.getByText('There is no paper left.').waitFor();
  await page.getByText('Dismiss').click();
  // Keeps the next press on Save apart from the refused one by the debounce time, so that it
  // counts as a press of its own.
  await page.waitForTimeout(DEBOUNCE_MS);
  await save.click();
  await page.getByRole('heading', { name: 'Checkout' }).waitFor();

  await followLink(page, linkTo(HOUND));
  await openCart(page);
  // Wrapped, the book costs $5.34 more than the plain $15.25. Unticking the gift box has to take
  // all of that off again.
  await receipt(page, '$20.59');
  await isGift.click();
  await receipt(page, '$15.25');
});

test('an e-reader gets a protection plan, another one, and takes it along when it leaves', async () => {
  const page = await visit(E_READER);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Continue without PAGELYN Protect').click();
  await page.getByText('Added to cart').waitFor();
  await openCart(page);

  await page.getByRole('radio', { name: '3-Year Plan' }).click();
  // The offer names the plan that is not chosen, so an offer of two years shows that three are in
  // the cart, and the other way round after the switch. That makes two requests, one for each
  // plan.
  await page.getByText('Switch to 2-Year Plan - $24.99').waitFor();
  await page.getByRole('button', { name: 'Switch Plan' }).click();
  await page.getByText('Switch to 3-Year Plan - $34.99').waitFor();
  assert.equal((await requestsTo('/addProtectionPlanItemToOrder')).length, 2);

  // `first` is needed because more than one Remove button can match. Taking out the device has to
  // take its plan along, or the cart would not be empty.
  await page
    .getByRole('button', { name: /^Remove,/ })
    .first()
    .click();
  await page.getByText('Your Cart is Empty!').waitFor();
});

test('whatever is pressed next takes the number that was typed', async () => {
  const page = await visit(HOUND);
  await buy(page);
  await quantity(page).fill('7');
  // No Enter follows the typing: the tap itself has to bring in the 7 and then add one. Eight
  // copies make $76.72 + $5.37 tax = $82.09, shipped free.
  await page.getByRole('button', { name: 'increase' }).tap();
  await receipt(page, '$82.09');
  assert.equal(await quantity(page).inputValue(), '8');

  await quantity(page).fill('3');
  await page.getByTestId('cartScreen_checkoutButton').last().tap();
  await page.getByRole('button', { name: 'Continue as a Guest' }).click();
  await page.getByRole('heading', { name: 'Checkout' }).waitFor();
  assert.deepEqual(await ordered(), { [HOUND.ean]: 3 });
});

test('what was removed is not bought, though the cart could not be loaded anew', async () => {
  const page = await visit(PRIDE_AND_PREJUDICE);
  await buy(page);
  await followLink(page, linkTo(HOUND));
  await buy(page);
  await receipt(page, '$24.87');
  // Set after the total has settled, so that the two failures meet loads that follow the removal.
  // The cart then has to leave the book out without a fresh copy of the order.
  await control('faults', { path: '/order-details/detailed', times: 2, status: 0 });
  await lineOf(page, HOUND)
    .getByRole('button', { name: /^Remove,/ })
    .click();
  await page.getByText('The Hound of the Baskervilles removed from cart.').waitFor();

  await page.getByTestId('cartScreen_checkoutButton').last().click();
  await page.getByRole('button', { name: 'Continue as a Guest' }).click();
  await page.getByRole('heading', { name: 'Checkout' }).waitFor();
  assert.deepEqual(await ordered(), { [PRIDE_AND_PREJUDICE.ean]: 1 });
});

test('a book whose record is out of reach keeps its name, and is not sold out', async () => {
  const page = await visit(HOUND);
  await buy(page);
  await control('faults', { path: '/getProductDetails', status: 500 });
  await page.getByRole('button', { name: 'increase' }).click();
  await receipt(page, '$25.51');
  await lineOf(page, HOUND).getByText('The Hound of the Baskervilles').waitFor();

  // A reload drops the name that the app still had, so the line falls back to 'Item
  // 9780000120403'. Shipping has to be offered all the same, as a record out of reach does not
  // mean sold out.
  await page.reload();
  await openCart(page);
  await lineOf(page, HOUND).getByText(`Item ${HOUND.ean}`).waitFor();
  await page.getByRole('radio', { name: 'Ship this item' }).waitFor();
});

test('the first book stands in the cart as soon as that has it', async () => {
  const page = await visit(HOUND);
  await control('faults', { path: '/order-details/', delayMs: 3000 });
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
  // The limit is half of the 3000 ms by which the order details are held back, so the name must
  // not wait for them.
  await lineOf(page, HOUND).getByText('The Hound of the Baskervilles').waitFor({ timeout: 1500 });
  await receipt(page, '$15.25');
});

test('one press on plus follows the other as soon as that has its answer, and no number goes back', async () => {
  const page = await visit(HOUND);
  await buy(page);
  await receipt(page, '$15.25');
  await control('faults', { path: '/order-details/', delayMs: 800 });
  for (const count of ['2', '3', '4', '5']) {
    await page.getByRole('button', { name: 'increase' }).click({ timeout: 2000 });
    // The selector looks at the `value` attribute. Each round allows 2000 ms for the press and as
    // much for the number, while order details are held back by 800 ms.
    await page.locator(`input[value="${count}"]`).waitFor({ timeout: 2000 });
  }
  const seen = new Set<string>();
  const total = page.getByTestId('checkoutScreen_orderSummary_orderTotalAmount');
  // Reads the field over and over until the total for five copies arrives. A late answer that put
  // an older number back would leave a second value in the set.
  do seen.add(await quantity(page).inputValue());
  while ((await total.innerText()) !== '$51.31');
  assert.deepEqual([...seen], ['5']);
});

test("Back inside the cart's tab leads back", async () => {
  const page = await visit(HOUND);
  await buy(page);
  await followLink(page, '/');
  await openCart(page);
  await lineOf(page, HOUND).getByText('The Hound of the Baskervilles').click();
  await page.getByTestId('pdpScreen_customerReviewsSection_seeAllButton').last().click();
  // The product's page names their number, too.
  await page.getByLabel('sort by').waitFor();
  await pressBack(page);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).last().waitFor();
});

test('the sheet that links a membership opens when it was asked for, and only then', async () => {
  const page = await visit(HOUND);
  await buy(page);
  await page.getByRole('button', { name: '+ Link Membership' }).click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillSignInForm(page, 'newcomer@example.com');
  const field = page.getByRole('textbox', { name: 'Membership Number' });
  await field.fill('8500');
  await openLink(page, linkTo(HOUND));
  // `hidden` is met by a covered field as well as by a removed one. Back has to show the sheet
  // again with the focus in its field, while the close button has to remove it for good.
  await field.waitFor({ state: 'hidden' });
  await pressBack(page);
  await field.and(page.locator(':focus')).waitFor();
  await page.getByRole('button', { name: 'close' }).click();
  await field.waitFor({ state: 'detached' });

  await page.getByRole('button', { name: /^Remove,/ }).click();
  await page.getByText('Your Cart is Empty!').waitFor();
  await page.getByRole('button', { name: 'Add to cart' }).first().click();
  await page.getByTestId('cartScreen_Delivery_Header').waitFor();
  await receipt(page, '$15.25');
  // `count` does not wait, so it is read after the cart has got its new item and its total.
  assert.equal(await field.count(), 0);
});

test('a cart that has just got its first item opens with what is recommended in it', async () => {
  const page = await app.openAsGuest();
  const answered = watchRequests(page);
  await page.waitForResponse(/upsell-data/);
  // The recommendations are loaded while the cart is still empty. The delay is set once the
  // requests are answered, and so falls on what is fetched later.
  await answered();
  await control('faults', { path: '/content/', delayMs: 5000 });
  await openLink(page, linkTo(HOUND));
  await buy(page);
  await page.getByRole('heading', { name: 'A Light for the Last Chapter' }).waitFor();
});
