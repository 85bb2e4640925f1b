import type { SavedAddress } from '#/addresses/addressCalls';

/** A payment card as the gateway keeps it for a customer. */
export type SavedCreditCard = {
  /** Names the card in most calls. */
  creditCardNickName: string;
  /** Names it when the account changes it. */
  creditCardId: string;
  creditCardType: string;
  /** The last digits. */
  displayNumber: string;
  defaultPayment: boolean;
  nameOnCard: string;
  /** One or two digits. */
  creditCardExpMo: string;
  /** Four digits. */
  creditCardExpYr: string;
  billingAddress: SavedAddress;
};

/** The customer's usual card comes first, the others keep their order. */
export function defaultCardFirst(cards: SavedCreditCard[]) {
  const usual = cards.find(({ defaultPayment }) => defaultPayment);
  return usual ? [usual, ...cards.filter((card) => card !== usual)] : cards;
}
