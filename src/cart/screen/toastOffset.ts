/** How far up a toast stays clear of the checkout button. */
export const ABOVE_CHECKOUT = 72;
