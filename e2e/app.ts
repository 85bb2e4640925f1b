import { after, afterEach, before, beforeEach } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { ports } from '../sandbox/ports';
import { startSandbox } from '../sandbox/server';
import { watchForCutTexts } from './cutTexts';

const PHONE = { width: 390, height: 844 };
const APP_URL = process.env.APP_URL ?? 'http://localhost:8081';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

let sandbox: Sandbox;

/**
 * Starts a sandbox and a browser that belong to each other. Many such pairs can run side by side with one build of the
 * app: it looks for its sandbox at the usual ports, and the browser leads it from there to the free ones.
 */
export async function openBrowser() {
  sandbox = await startSandbox({ atFreePorts: true });
  const detours = (['services', 'site', 'content', 'pictures'] as const).map(
    (host) => `MAP *:${ports[host]} ${new URL(sandbox[host]).host}`,
  );
  return chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [`--host-resolver-rules=${detours.join()}`],
  });
}

/** One browser for a file of journeys, and a fresh sandbox for each of them. */
export function appInBrowser() {
  let browser: Browser;
  const phones: { putAway: () => Promise<void> }[] = [];
  before(async () => {
    browser = await openBrowser();
  });
  beforeEach(() => control('reset'));
  afterEach(async () => {
    await Promise.all(phones.splice(0).map(({ putAway }) => putAway()));
  });
  after(async () => {
    await browser.close();
    await sandbox.close();
  });

  /** A new phone with the app on its first start. */
  async function open({ os, path = '/', ...options }: OpenOptions = {}): Promise<Page> {
    const context = await browser.newContext({ viewport: PHONE, hasTouch: true, ...options });
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    const failOnCutTexts = await watchForCutTexts(page);
    phones.push({ putAway: () => failOnCutTexts().finally(() => context.close()) });
    await followLink(page, path, os);
    return page;
  }

  /** The same for a guest who has entered before, and now follows a link. */
  async function openAsGuest({ path = '/', ...options }: OpenOptions = {}): Promise<Page> {
    const page = await open(options);
    await enterAsGuest(page);
    await followLink(page, path, options.os);
    return page;
  }

  return { open, openAsGuest };
}

export type AppInBrowser = ReturnType<typeof appInBrowser>;

type System = 'ios' | 'android';
type OpenOptions = { os?: System; path?: string } & BrowserContextOptions;

/** Opens the app anew, by a link to one of its pages. */
export function followLink(page: Page, path: string, os: System = 'android') {
  return page.goto(`${APP_URL}${path}${path.includes('?') ? '&' : '?'}os=${os}`);
}

/** Opens a link as the phone hands it to the running app. */
export const openLink = (page: Page, path: string) =>
  page.evaluate((link) => {
    window.dispatchEvent(new CustomEvent('applink', { detail: link }));
  }, `http://localhost:${ports.site}${path}`);

/** Presses the browser's Back button, no sooner than the app has told the browser where it is. */
export async function pressBack(page: Page) {
  await page.waitForTimeout(500);
  await page.goBack();
}

/** The customer goes to another app, or comes back. */
export const turnTo = (page: Page, app: 'another' | 'ours') =>
  page.evaluate(
    (visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    app === 'ours' ? 'visible' : 'hidden',
  );

export async function enterAsGuest(page: Page) {
  await page.getByTestId('welcome_EnterAsGuest').last().click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** Signs in as the sandbox's ordinary customer, or another one. */
export async function signIn(page: Page, email?: string) {
  await page.getByTestId('welcome_Signin').last().click();
  await fillSignInForm(page, email);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

export async function fillSignInForm(page: Page, email = 'reader@example.com', password = 'Passw0rd1') {
  await page.getByLabel('Your email address').fill(email);
  await page.getByLabel('Password, edix box').first().fill(password);
  await page.getByTestId('loginForm_continueButton').last().click();
}

export const postToServices: Sandbox['postToServices'] = (...call) => sandbox.postToServices(...call);
export const control: Sandbox['control'] = (...order) => sandbox.control(...order);
export const requestsTo: Sandbox['requestsTo'] = (path) => sandbox.requestsTo(path);
export const gatewayCallsDuring: Sandbox['gatewayCallsDuring'] = (act) => sandbox.gatewayCallsDuring(act);
export const purchases: Sandbox['purchases'] = () => sandbox.purchases();
export const outbox: Sandbox['outbox'] = (kind) => sandbox.outbox(kind);
