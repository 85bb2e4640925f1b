import type { CartItemData } from '#/cart/order/cartData';

/** How the customer chose the amount, as it is reported. */
export type RewardSource = '' | 'Slider' | 'Text Box' | 'Both';

/** What reward dollars can pay for. */
export const eligibleSubtotal = (items: readonly CartItemData[]) =>
  inCents(
    items.reduce((sum, { bookDetails, totalAmount }) => sum + (bookDetails?.rewardsEligible ? totalAmount : 0), 0),
  );

/** Sums of binary fractions are off by a hair. */
const inCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * What a typed text leaves in the field: an amount with two decimals at most. Letters empty it. The number pads of many
 * regions have a comma in place of the point, and before three digits it separates thousands.
 */
export const typedAmount = (text: string) =>
  /[a-z]/i.test(text) ? '0.00' : (/^\d*(,\d{3})*([.,]\d{0,2})?/.exec(text)?.[0] ?? '');

export const amountIn = (text: string) => Number(text.replace(/,(?=\d{3})/g, '').replace(',', '.')) || 0;

/** The slider moves by whole dollars; its last step takes the cents along. */
export const slidAmount = (value: number, maximum: number) =>
  (value === Math.floor(maximum) ? maximum : value).toFixed(2);

export const sourceAfter = (source: RewardSource, used: 'Slider' | 'Text Box'): RewardSource =>
  source === '' || source === used ? used : 'Both';
