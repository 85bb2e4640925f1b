import type { useBusy } from '#/ui/buttons/useBusy';

/** The buttons that change how many of an item there are, set it aside, and protect it. */
export type LinePart = 'less' | 'more' | 'remove' | 'save' | 'plan';

/** What is under way on one line of the cart: one change at a time, shown where it was asked for. */
export type LineWork = ReturnType<typeof useBusy<LinePart>>;
