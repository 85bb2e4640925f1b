import type { FormatEdition } from '#/product/records';

export type PriceHeaderProps = {
  /** In dollars, as are the next; 0 when there is none. */
  salePrice: number;
  listPrice: number;
  /** What the customer types into the form of a gift card. */
  inputPrice?: number;
  /** The product is a gift card to be sent by mail. */
  isUsingInputPrice: boolean;
  savedPercentage: number | string;
  isPagelynMagzineOrNewsPaper: boolean;
  /** The edition of a magazine. */
  selectedFormat?: FormatEdition;
  /** Markup. */
  membershipPromoMessage: string;
};

export function PriceHeader(_: PriceHeaderProps) {
  return null;
}
