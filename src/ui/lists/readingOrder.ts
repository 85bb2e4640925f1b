/** So long, in milliseconds, the rows have to rest before they change places. */
const QUIET_MS = 150;

const places = new WeakMap<Element, number>();
const mixedUp = new Set<Element>();
let clock: ReturnType<typeof setTimeout> | undefined;

/**
 * An endless list hands its rows on to other items and puts them where these are seen. In the document they stay where
 * they were, and that is how a browser's screen reader reads them, and how the Tab key goes through them. So they follow
 * there as soon as the list rests.
 */
export function placeRow(row: Element, place: number) {
  places.set(row, place);
  if (row.parentElement) mixedUp.add(row.parentElement);
  wait();
}

function wait() {
  clearTimeout(clock);
  clock = setTimeout(putInOrder, QUIET_MS);
}

function putInOrder() {
  // A row that moves while it is pressed would lose the press.
  if (document.documentElement.matches(':active')) return wait();
  for (const list of mixedUp) sortRows(list);
  mixedUp.clear();
}

function sortRows(list: Element) {
  const rows = [...list.children];
  const sorted = rows.toSorted((one, other) => placeOf(one) - placeOf(other));
  if (sorted.every((row, position) => row === rows[position])) return;
  // One that moves would lose the focus, too: the others go around it.
  const focused = sorted.findIndex((row) => row.contains(document.activeElement));
  const fixed = sorted[focused];
  for (const [position, row] of sorted.entries()) {
    if (fixed && position < focused) fixed.before(row);
    if (position > focused) list.append(row);
  }
}

const placeOf = (row: Element) => places.get(row) ?? 0;
