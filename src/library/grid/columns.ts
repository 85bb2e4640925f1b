const NARROWEST_COVER = 130;
const GAP = 24;
/** At both ends of a row together. */
const ROW_ENDS = 16;

/** How many covers stand side by side in a window, and how wide each may be. */
export function columnsOf(windowWidth: number, sidePadding: number) {
  const room = windowWidth - 2 * sidePadding - ROW_ENDS;
  const count = Math.max(1, Math.floor(room / NARROWEST_COVER));
  return { count, coverWidth: (room - (count - 1) * GAP) / count };
}
