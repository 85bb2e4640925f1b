import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** What slides, loads or unfolds may cut a text for a moment. */
const LONGEST_MOVEMENT_MS = 2000;

/**
 * Looks for cut texts on every page that a journey opens: before each press, and when the function that it gives is
 * called at the journey's end, which fails if there were any.
 */
export async function watchForCutTexts(page: Page) {
  let found: string[] = [];

  async function look() {
    if (found.length > 0) return;
    const end = Date.now() + LONGEST_MOVEMENT_MS;
    let cutAllAlong: string[] | undefined;
    do {
      // A page that is just being left can't be searched; the next one can.
      const cutNow = await page.evaluate(findCutTexts).catch((error) => [String(error)]);
      cutAllAlong = cutAllAlong?.filter((text) => cutNow.includes(text)) ?? cutNow;
      if (cutAllAlong.length === 0) return;
      await sleep(100);
    } while (Date.now() < end);
    found = cutAllAlong;
  }

  // The compiler names functions by a helper of its own, which the page lacks.
  await page.addInitScript('globalThis.__name = (value) => value');
  // Playwright means this for pop-ups that may be in the way: it runs before each press while the locator is visible.
  await page.addLocatorHandler(page.locator('body'), look, { noWaitAfter: true });

  return async () => {
    await look();
    assert.deepEqual(found, [], 'These texts are cut, or lie beyond the edge of the phone');
  };
}

type Box = { left: number; top: number; right: number; bottom: number };

/**
 * The texts that a customer can't read to their end, however far they scroll: a box around them cuts them, or they lie
 * beyond the edge of the phone. A text that ends in three dots is short on purpose. Runs in the page.
 */
function findCutTexts(): string[] {
  /** Letters fill only the middle of their line, and the space between them follows the last one, too. */
  const [EMPTY_PART_OF_LINE, LETTER_SPACING] = [0.15, 3];
  const phone = { left: 0, top: 0, right: innerWidth, bottom: innerHeight };
  const cutTexts = new Set<string>();
  visit(document.body, phone);
  return [...cutTexts];

  function visit(element: Element, around: Box, shortText?: Box) {
    const style = getComputedStyle(element);
    if (style.display === 'none' || style.opacity === '0' || element.ariaHidden === 'true') return;
    const box = element.getBoundingClientRect();
    const isShortened = style.textOverflow === 'ellipsis' || style.webkitLineClamp !== 'none';
    const reach = isShortened ? around : reachIn(element, box, style, around);
    const shortened = isShortened ? box : shortText;
    for (const child of element.childNodes) {
      if (child instanceof Element) visit(child, reach, shortened);
      else if (child instanceof Text && isCut(child, reach, shortened)) cutTexts.add(child.data.trim());
    }
  }

  /** Where the content of an element can be seen, part of it perhaps after scrolling. */
  function reachIn(element: Element, box: DOMRect, style: CSSStyleDeclaration, around: Box): Box {
    const reach = { ...(style.position === 'fixed' ? phone : around) };
    if (style.display === 'inline') return reach;
    for (const [start, end, overflow, scrolled, length] of [
      ['left', 'right', style.overflowX, element.scrollLeft, element.scrollWidth],
      ['top', 'bottom', style.overflowY, element.scrollTop, element.scrollHeight],
    ] as const) {
      if (overflow === 'visible') continue;
      const isScrolling = overflow === 'auto' || overflow === 'scroll';
      const first = isScrolling ? box[start] - scrolled : box[start];
      const last = isScrolling ? first + length : box[end];
      reach[start] = first + Math.max(0, reach[start] - box[start]);
      reach[end] = last - Math.max(0, box[end] - reach[end]);
    }
    return reach;
  }

  function isCut(text: Text, reach: Box, shortened?: Box) {
    if (!text.data.trim() || !text.parentElement?.checkVisibility({ visibilityProperty: true })) return false;
    const range = document.createRange();
    range.selectNodeContents(text);
    return [...range.getClientRects()].some(({ left, top, right, bottom, height }) => {
      const [highest, lowest] = [top + height * EMPTY_PART_OF_LINE, bottom - height * EMPTY_PART_OF_LINE];
      if (shortened) {
        if (highest >= shortened.bottom) return false;
        if (lowest > shortened.bottom || highest < shortened.top) return true;
      }
      return (
        highest < reach.top ||
        lowest > reach.bottom ||
        Math.max(left, shortened?.left ?? left) < reach.left - 1 ||
        Math.min(right, shortened?.right ?? right) > reach.right + LETTER_SPACING
      );
    });
  }
}
