export type EnterDiscountsProps = {
  /** Opens the membership drawer at once. */
  isMemberShipOpen?: boolean;
  /** Shows tax exemption and the book fair as well. */
  otherDiscountsVisible?: boolean;
  giftCardVisible?: boolean;
};

/** Coupons, memberships, gift cards and all else that makes the order cheaper. */
export const EnterDiscounts = (_props: EnterDiscountsProps) => null;
