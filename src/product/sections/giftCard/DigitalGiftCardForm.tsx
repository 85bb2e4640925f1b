import type { BookModel } from '#/catalog/bookModel';
import type { CheckType, DELIVERY_OPTIONS } from '#/product/constants';

/** What the customer types, under the names that the gateway takes them by. */
export type GiftCardValues = {
  giftCardValue: string;
  reciepientEmailAddress: string;
  confirmEmailAddress: string;
  toNameMessage: string;
  fromNameMessage: string;
  gcMessage: string;
};

export type DigitalGiftCardFormProps = {
  product: BookModel;
  values: GiftCardValues;
  onChange: (name: keyof GiftCardValues, text: string) => void;
  /** The card goes by e-mail. */
  isEGiftCardType: boolean;
  /** The fields are checked whenever this becomes `Checking`; `handleOnSubmit` gets the outcome. */
  isChecking: CheckType;
  handleOnSubmit: (isValid: boolean) => void;
  inStock: boolean;
  addDisabled: boolean;
  addToCartProgress: boolean;
  onSelectOption: (option: DELIVERY_OPTIONS) => void;
  addToCart: (option: DELIVERY_OPTIONS) => void;
};

export function DigitalGiftCardForm(_: DigitalGiftCardFormProps) {
  return null;
}
