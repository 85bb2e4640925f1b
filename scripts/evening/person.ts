import { setTimeout as pause } from 'node:timers/promises';
import { errors, type Locator, type Page } from 'playwright-core';

/** What somebody does as soon as its thing is there to be pressed. */
export type Deed = {
  name: string;
  thing: Locator;
  /** Otherwise there is no reason to. */
  when?: () => boolean | Promise<boolean>;
  /** What they do in place of a press. */
  act?: () => Promise<unknown>;
};

export type Person = Awaited<ReturnType<typeof patientPerson>>;

const GLANCE_MS = 200;
const READING_MS = 2500;
/** Until an alert has slid away. */
const LEAVING_MS = 500;
/** Who has heard nothing for so long presses once more, and later gives up. */
const SILENCE_MS = 60_000;
const LONGEST_SILENCE_MS = 4 * 60_000;
const MOST_PRESSES = 8;
/** What people try again after. */
const FAILURE = /try again|went wrong|required|n['’]t /i;
/** Until something else lies over a thing that was there to be pressed. */
const REACH_MS = 5000;

/** Somebody who reads what stands there, waits while something turns, and tries again when they are told to. */
export async function patientPerson(page: Page) {
  page.setDefaultTimeout(SILENCE_MS);
  page.setDefaultNavigationTimeout(LONGEST_SILENCE_MS);
  const heard: string[] = [];
  const presses: Record<string, number> = {};
  /** What stood on the screen at the last press on each thing. */
  const seen: Record<string, string> = {};
  await listen(page, (text) => heard.push(text));

  /** The one that lies on top. */
  const inFront = (thing: Locator) => thing.and(page.locator(':not([inert] *)')).filter({ visible: true }).last();

  async function isPossible({ thing, when }: Deed) {
    const one = inFront(thing);
    if (!(await one.isVisible()) || (await one.getByLabel('loading').count()) > 0) return false;
    const isEnabled = await one.isEnabled({ timeout: GLANCE_MS }).catch(() => false);
    return isEnabled && (!when || when());
  }

  async function firstPossible(deeds: Deed[]) {
    for (const deed of deeds) if (await isPossible(deed)) return deed;
  }

  /** Something may have come over it meanwhile. */
  const isDone = ({ thing, act = () => inFront(thing).click({ timeout: REACH_MS }) }: Deed) =>
    act().then(
      () => true,
      (error) => {
        if (error instanceof errors.TimeoutError) return false;
        throw error;
      },
    );

  /** What went wrong stands over the page until it has been read. */
  async function readAlert() {
    const button = inFront(page.getByRole('button', { name: /^(OK|Dismiss)$/ }));
    if (!(await button.isVisible())) return;
    const words = await inFront(page.getByRole('dialog')).innerText();
    heard.push(words.replace(/\s+(OK|Dismiss)$/i, '').replace(/\s+/g, ' '));
    await pause(READING_MS);
    await isDone({ name: 'OK', thing: button });
    await pause(LEAVING_MS);
  }

  const tryAgain = { name: 'Try again', thing: page.getByRole('button', { name: 'Try again' }) };

  /**
   * Does the first thing that is possible until the goal is in sight, or the app has said some words. The same thing once more
   * only when it hasn't worked.
   */
  async function pursue(goal: Locator, deeds: Deed[] = [], words?: string) {
    const start = heard.length;
    const isReached = async () => heard.slice(start).some((text) => text === words) || inFront(goal).isVisible();
    let last = { name: '', heard: start, time: Date.now() };
    while (!(await isReached())) {
      await readAlert();
      const silence = Date.now() - last.time;
      if (silence > LONGEST_SILENCE_MS) throw new Error('gave up after minutes without a word');
      const deed = await firstPossible([...deeds, tryAgain]);
      const hasFailed = heard.slice(last.heard).some((text) => FAILURE.test(text));
      if (deed && (deed.name !== last.name || hasFailed || silence > SILENCE_MS)) {
        if (deed.name === last.name) await pause(READING_MS);
        if (await isReached()) return;
        const count = (presses[deed.name] ?? 0) + 1;
        if (count > MOST_PRESSES) throw new Error(`gave up after ${MOST_PRESSES} presses on "${deed.name}"`);
        const before = { name: deed.name, heard: heard.length, time: Date.now() };
        const screen = await page.locator('body').innerText();
        if (await isDone(deed)) {
          last = before;
          presses[deed.name] = count;
          seen[deed.name] = screen;
        }
      }
      await pause(GLANCE_MS);
    }
  }

  return { page, heard, presses, seen, pursue };
}

/** Hears what the app has a screen reader say: every toast, and whatever comes by itself. */
async function listen(page: Page, hear: (text: string) => void) {
  await page.exposeFunction('hear', hear);
  await page.addInitScript(() => {
    const attachShadow = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function (options) {
      const root = attachShadow.call(this, options);
      new MutationObserver((changes) => {
        const lines = changes.flatMap(({ addedNodes }) => [...addedNodes]).filter(({ nodeName }) => nodeName === 'P');
        for (const { textContent } of lines) (window as unknown as { hear: typeof hear }).hear(textContent ?? '');
      }).observe(root, { childList: true, subtree: true });
      return root;
    };
  });
}
