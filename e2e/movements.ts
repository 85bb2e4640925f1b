import type { Page } from 'playwright-core';

declare global {
  /** By the names of what has moved. */
  var movements: Map<string, string>;
}

/**
 * Notes from now on which headings and buttons move before the customer's eyes: not because they scroll, nor because a page
 * slides in. The function that it gives tells what has moved since the last call, and how far.
 */
export async function watchMovements(page: Page) {
  await page.evaluate(noteMovements);
  return () =>
    page.evaluate(() => {
      const found = [...movements].map(([name, way]) => `${name}: ${way}`);
      movements.clear();
      return found;
    });
}

/** Runs in the page, and looks at it each time that it is drawn. */
function noteMovements() {
  const WATCHED =
    'h1, h2, h3, a, button, input, [role=button], [role=link], [role=checkbox], [role=radio], [role=switch]';
  /** Letters that come late may be a little higher. */
  const TOLERANCE = 4;
  globalThis.movements = new Map();
  const places = new WeakMap<Element, { x: number; y: number }>();
  look();

  function look() {
    for (const element of document.querySelectorAll<HTMLElement>(WATCHED)) {
      const name = element.ariaLabel || element.textContent;
      // Without a name nobody sees it yet.
      const place = name && element.offsetParent && placeOf(element);
      const former = places.get(element);
      if (place && former && Math.hypot(place.x - former.x, place.y - former.y) > TOLERANCE) {
        movements.set(name, `${place.x - former.x} to the right, ${place.y - former.y} down`);
      }
      if (place && isInSight(element)) places.set(element, place);
      else places.delete(element);
    }
    requestAnimationFrame(look);
  }

  /** On the page as it is laid out, wherever it has been scrolled or slid to. */
  function placeOf(element: HTMLElement) {
    const place = { x: 0, y: 0 };
    for (let box: Element | null = element; box instanceof HTMLElement; box = box.offsetParent) {
      place.x += box.offsetLeft;
      place.y += box.offsetTop;
    }
    return place;
  }

  function isInSight(element: HTMLElement) {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  }
}
