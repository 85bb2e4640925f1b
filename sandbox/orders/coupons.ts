/** What a coupon takes off the price of the goods. */
export const coupons: Record<string, { percentOff: number }> = {
  READMORE10: { percentOff: 10 },
  HALFOFF: { percentOff: 50 },
};
