/** The paper around one piece. */
export const GIFT_WRAP_PRICE = 4.99;
