import type { Page } from 'playwright-core';
import { buildRelease, openToJourneys } from './release';

/** How long the services take for each reply. */
const DELAYS_MS = [0, 300, 1000];
const BOOK = '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403';

type Enter = (page: Page) => Promise<unknown>;
type Wait = { ms: number; replies: string[] };

/** Prints how long people wait on the ways that they go most, and for which replies one after the other. */
async function main() {
  await buildRelease();
  await openToJourneys();
  const { control, enterAsGuest, followLink, openBrowser, signIn } = await import('../e2e/app');
  const { quiet } = await import('../e2e/checkoutSteps');
  const browser = await openBrowser();

  /** A phone whose owner has been in the app before, or not; the services are slow from now on. */
  async function openPhone(enter: Enter | undefined, delayMs: number) {
    await control('reset');
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    if (enter) {
      await followLink(page, '/');
      await enter(page);
      await page.waitForLoadState('networkidle');
    }
    await control('faults', { path: '/', delayMs });
    return page;
  }

  async function measure(enter: Enter | undefined, delayMs: number): Promise<Record<string, Wait>> {
    const starting = await openPhone(enter, delayMs);
    const start = await waitOn(starting, async () => {
      await followLink(starting, '/');
      await starting.getByRole('tab', { name: 'Home' }).or(starting.getByTestId('welcome_Signin')).last().waitFor();
    });
    await starting.close();

    const page = await openPhone(enter, delayMs);
    const product = await waitOn(page, async () => {
      await followLink(page, BOOK);
      await page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last().waitFor();
      await page.getByTestId('priceHeader_salePriceText').waitFor();
    });
    const add = await waitOn(page, async () => {
      await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
      await page.getByText('Added to cart').waitFor();
    });
    const next = enter && (await measureNextStart(page));
    await page.close();
    return {
      'start until the first picture': start,
      ...next,
      'link until title and price': product,
      'then at once into the cart': add,
    };
  }

  /** With a book in the cart. */
  async function measureNextStart(page: Page): Promise<Record<string, Wait>> {
    await page.goto('about:blank');
    const [number, membership] = await Promise.all([
      waitOn(page, () => page.getByRole('tab', { name: /^Cart.*1/ }).waitFor()),
      waitOn(page, () => page.getByTestId('homepage_membershipDrawerClosed').waitFor()),
      followLink(page, '/'),
    ]);
    return { 'start until the number at cart': number, 'start until the membership': membership };
  }

  /** For a customer whose address and card are known, with a book in the cart. */
  async function measureCheckout(delayMs: number): Promise<Record<string, Wait>> {
    const page = await openPhone(signIn, 0);
    await followLink(page, BOOK);
    await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await page.getByRole('tab', { name: 'Cart' }).click();
    await quiet(page);
    await control('faults', { path: '/', delayMs });
    const total = await waitOn(page, async () => {
      await page.getByRole('button', { name: 'increase' }).click();
      await page.getByTestId('checkoutScreen_orderSummary_orderTotalAmount').getByText('$25.51').waitFor();
    });
    await quiet(page);
    const [opening, ready] = await Promise.all([
      waitOn(page, () => page.getByTestId('checkoutScreen_checkoutHeader').waitFor()),
      waitOn(page, () => page.locator('[data-testid="checkoutScreen_placeOrderButton"]:enabled').waitFor()),
      page.getByTestId('cartScreen_checkoutButton').last().click(),
    ]);
    await page.close();
    return {
      'plus until the new total': total,
      'checkout until it opens': opening,
      'checkout until "Place order"': ready,
    };
  }

  await measure(undefined, 0); // Whatever loads for the first time would be measured with it.
  console.log(
    `\nWaiting, with services that take ${DELAYS_MS.join(', ')} ms for a reply, and for which replies in series\n`,
  );
  for (const [who, enter] of Object.entries({ newcomer: undefined, guest: enterAsGuest, customer: signIn })) {
    const runs: Record<string, Wait>[] = [];
    for (const delayMs of DELAYS_MS) {
      runs.push({ ...(await measure(enter, delayMs)), ...(enter === signIn && (await measureCheckout(delayMs))) });
    }
    for (const way of Object.keys(runs[0] ?? {})) {
      const waits = runs.flatMap((run) => run[way] ?? []);
      const seconds = waits.map(({ ms }) => (ms / 1000).toFixed(1).padStart(6)).join('');
      const replies = waits.at(-1)?.replies ?? [];
      console.log(`${who.padEnd(10)}${way.padEnd(33)}${seconds} s   ${replies.length}: ${replies.join(', ')}`);
    }
  }
  process.exit();
}

/** Browser and program don't read the time at quite the same moment. */
const CLOCK_TOLERANCE_MS = 20;
/** Replies that come closer to each other than that come together. */
const TOGETHER_MS = 100;

type Reply = { name: string; isOfGateway: boolean; start: number; end: number };

async function waitOn(page: Page, run: () => Promise<void>): Promise<Wait> {
  const replies: Reply[] = [];
  page.on('requestfinished', (request) => {
    const { origin, pathname } = new URL(request.url());
    const isAwaited = ['xhr', 'fetch'].includes(request.resourceType()) && !pathname.startsWith('/outbox');
    if (!isAwaited || origin === process.env.APP_URL) return;
    const { startTime, responseEnd } = request.timing();
    const name = pathname.split('/').findLast((part) => /[a-z]/i.test(part)) ?? '';
    const isOfGateway = pathname.startsWith('/atg/');
    replies.push({ name, isOfGateway, start: startTime, end: startTime + responseEnd });
  });
  const start = Date.now();
  await run();
  const end = Date.now();
  // The page may show a reply before the browser tells of it.
  await page.waitForTimeout(100);
  return { ms: end - start, replies: seriesUntil(end, replies, start).map(({ name }) => name) };
}

/**
 * The last reply before a moment, the last one before that was asked for, and so on. Of those that come together, the
 * gateway's is the one to wait for: it answers one call at a time.
 */
function seriesUntil(moment: number, replies: Reply[], beginning: number): Reply[] {
  const earlier = replies
    .filter(({ end }) => end > beginning && end <= moment + CLOCK_TOLERANCE_MS)
    .sort((a, b) => a.end - b.end);
  const latest = earlier.at(-1);
  if (!latest) return [];
  const isTogether = ({ end }: Reply) => end > latest.end - TOGETHER_MS;
  const last = earlier.findLast((reply) => reply.isOfGateway && isTogether(reply)) ?? latest;
  const others = earlier.filter((reply) => reply !== last);
  return [...seriesUntil(last.start, others, beginning), last];
}

main();
