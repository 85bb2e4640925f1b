import { remember } from '../memory';

export type GiftCard = { number: string; pin: string; balance: number };

/** Every gift card that the shop has given out. */
const giftCards = remember<GiftCard[]>(() => [
  { number: '6006491234567890123', pin: '1234', balance: 25 },
  { number: '6006491234567890456', pin: '1234', balance: 5 },
  { number: '6006491234567890789', pin: '1234', balance: 500 },
  { number: '6006491234567890000', pin: '1234', balance: 0 },
]);

export const giftCardByNumber = (number: string) => giftCards.current.find((card) => card.number === number);
