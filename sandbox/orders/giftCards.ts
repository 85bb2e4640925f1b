import { remember } from '../memory';

export type GiftCard = {
  number: string;
  /** Some cards have none. */
  pin: string;
  balance: number;
};

/** Every gift card that the shop has given out. */
const giftCards = remember<GiftCard[]>(() => [
  { number: '6006491234567890123', pin: '1234', balance: 25 },
  { number: '6006491234567890456', pin: '1234', balance: 5 },
  { number: '6006491234567890789', pin: '1234', balance: 500 },
  { number: '6006491234567890000', pin: '1234', balance: 0 },
  { number: '600649123456789', pin: '', balance: 10.5 },
]);

export const giftCardByNumber = (number: string) => giftCards.current.find((card) => card.number === number);

/** The card of somebody who knows what is printed on it. */
export function giftCardInHand(number = '', pin = '') {
  const card = giftCardByNumber(number);
  return card && (!card.pin || card.pin === pin) ? card : undefined;
}
