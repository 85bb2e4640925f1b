/**
 * For a list or view that scrolls sideways. A tap on an iPhone's clock leads to the top of the page only while nothing else
 * in sight offers to do the same. A press does its work at once, also while the keyboard is up.
 */
export const sideways = {
  horizontal: true,
  keyboardShouldPersistTaps: 'handled',
  scrollsToTop: false,
  showsHorizontalScrollIndicator: false,
} as const;
