import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';
import { type AppInBrowser, control, postToServices, requestsTo } from './app';
import { fillAddress, fillCard, input } from './forms';

export const HOUND = '9780000120403';
export const JANE_EYRE = '9780000110206';
export const GIFT_CARDS = { of5: '6006491234567890456', of25: '6006491234567890123' };
const UNION_SQUARE = '2671';
export const CARD_NUMBER = '4111111111111111';

/** Presses that follow one another faster count as one. */
export const DEBOUNCE_MS = 1100;

type Shopping = {
  /** A guest goes shopping without one. */
  email?: string;
  /** The numbers of the products. */
  eans?: string[];
  /** The gift cards that pay for them. */
  giftCards?: string[];
  /** These are picked up in a store. */
  pickedUp?: string[];
  os?: 'ios' | 'android';
  /** From checkout on, every reply takes so long. */
  replyMs?: number;
};

/** Goes to checkout with some products in the cart. */
export async function goToCheckout(app: AppInBrowser, { email, os, replyMs, ...cart }: Shopping = {}) {
  const page = await app.open({ os });
  const gateway = gatewayOf(page);
  if (email) {
    await page.getByTestId('welcome_Signin').last().click();
    await signIn(page, email);
  } else await page.getByTestId('welcome_EnterAsGuest').last().click();
  await page.getByRole('tab', { name: 'Cart' }).waitFor();
  await fillCart(gateway, cart);

  await page.getByRole('tab', { name: 'Cart' }).click();
  if (replyMs) await control('faults', { path: '/', delayMs: replyMs });
  await page.getByTestId('cartScreen_checkoutButton').last().click();
  if (!email) await page.getByText('Continue as a Guest').click();
  await page.getByTestId('checkoutScreen_checkoutHeader').waitFor();
  return page;
}

/** Until the app has asked for everything, also for what nobody waits for. */
export async function quiet(page: Page) {
  const countCalls = async () => (await requestsTo('/ecom')).length;
  let before: number;
  let now = await countCalls();
  do {
    before = now;
    await page.waitForTimeout(1500);
    now = await countCalls();
  } while (now !== before);
}

export const leaveCheckout = (page: Page) =>
  page
    .getByLabel(/^back to/)
    .last()
    .click();

async function signIn(page: Page, email: string) {
  await page.getByLabel('Your email address, edit box').fill(email);
  await page.getByLabel('Password, edix box').fill('Passw0rd1');
  await page.keyboard.press('Enter');
}

type Gateway = (path: string, body: object) => Promise<unknown>;
const gateways = new WeakMap<Page, Gateway>();

/** Talks to the commerce gateway as the person who uses the page: another phone of theirs, so to speak. */
export function gatewayOf(page: Page): Gateway {
  const gateway = gateways.get(page) ?? openGateway(page);
  gateways.set(page, gateway);
  return gateway;
}

function openGateway(page: Page): Gateway {
  let session: Record<string, string> | undefined;
  page.on('request', (request) => {
    session = sessionOf(request) ?? session;
  });
  // Until then, the session may still be replaced, and whoever opens the cart would share a load from before the call.
  let startEnds: Promise<void> | undefined;
  return async (path, data) => {
    startEnds ??= quiet(page);
    await startEnds;
    if (!session) await page.waitForRequest((request) => Boolean(sessionOf(request)));
    const reply = await postToServices(`/atg/ecom/cart-checkout${path}`, data, session);
    assert.doesNotMatch(await reply.text(), /"success":false|"message"/, path);
  };
}

/** The headers by which the gateway knows who asks. */
function sessionOf(request: Request) {
  const { authorization, 'ocp-apim-subscription-key': key } = request.headers();
  const needsSession = /\/ecom\/(order-details|cart-checkout|my-account)/.test(request.url());
  return needsSession && authorization && key ? { authorization, 'ocp-apim-subscription-key': key } : undefined;
}

async function fillCart(gateway: Gateway, { eans = [HOUND], giftCards = [], pickedUp = [] }: Shopping) {
  for (const ean of eans) {
    await gateway('/addItemToOrder', { catalogRefIds: ean, productId: `prd${ean}`, quantity: 1 });
  }
  for (const ean of pickedUp) {
    await gateway('/addBOPISItemToOrder', { catalogRefIds: ean, productId: `prd${ean}`, quantity: 1 });
    await gateway('/changeBopisStoreInOrder', { storeId: UNION_SQUARE });
  }
  for (const giftCardNumber of giftCards) await gateway('/applyGiftCard', { giftCardNumber, pin: '1234' });
}

/** What a screen further down has of the same name doesn't count. */
export const press = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last().click();
export const placeOrder = (page: Page) => press(page, 'checkoutScreen_placeOrderButton');

export async function enterAddress(page: Page) {
  await fillAddress(page, '1 Main St');
  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  await page.getByText('Use As Entered').last().click();
}

export const enterEmail = (page: Page) =>
  input(page, 'checkoutScreen_paymentDetails_emailOptIn_emailField').fill('ada@example.com');
export const goOnFromPayment = (page: Page) => press(page, 'checkoutScreen_paymentDetails_continueButton');

/** How a guest pays. */
export async function payByCard(page: Page) {
  await fillCard(page, CARD_NUMBER);
  await enterEmail(page);
  await goOnFromPayment(page);
}

/** The confirmation's number and total. */
export async function confirmation(page: Page) {
  const number = page.getByText('Order Number:').locator('..');
  await number.waitFor();
  const total = page.getByText('Order Total:').locator('..').last();
  return { number: (await number.innerText()).split('\n')[1] ?? '', total: (await total.innerText()).split('\n')[1] };
}

export async function confirmCvv(page: Page) {
  await input(page, 'checkoutScreen_cvvField').fill('123');
  await page.keyboard.press('Enter');
}

export const commits = () => requestsTo('/commitOrder');
