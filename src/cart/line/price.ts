import type { CartItemData } from '#/cart/order/cartData';

type Priced = Pick<
  CartItemData,
  'listPrice' | 'salePrice' | 'unitAmount' | 'totalAmount' | 'quantity' | 'promotionCartMessage' | 'bookDetails'
> &
  Partial<Pick<CartItemData, 'commerceitemclasstype' | 'giftCardAmount'>>;

export const isGiftCardLine = ({ commerceitemclasstype }: Pick<CartItemData, 'commerceitemclasstype'>) =>
  commerceitemclasstype === 'giftCardCommerceItem';

/** Whether one piece has a price to show beside its list price. */
export const isShowDiscount = (item?: Priced) =>
  item !== undefined &&
  (Boolean(item.salePrice && item.listPrice && item.unitAmount !== item.listPrice) || item.promotionCartMessage !== '');

/** Whether the message speaks of a price for members. */
export const memberItem = ({ bookDetails }: Pick<CartItemData, 'bookDetails'>, message?: string) =>
  Boolean(bookDetails?.rewardMessage1 && message);

/** What one piece costs, and what it cost before. */
export function linePriceOf(item: Priced): { current: number; former?: number } {
  if (isGiftCardLine(item)) return { current: item.giftCardAmount ?? 0 };
  if (!isShowDiscount(item)) return { current: item.listPrice };
  return { current: Math.round(discountedPriceOf(item) * 100) / 100, former: item.listPrice };
}

function discountedPriceOf(item: Priced) {
  const { salePrice, listPrice, unitAmount, totalAmount, quantity } = item;
  if (memberItem(item, item.promotionCartMessage) && quantity > 0) return totalAmount / quantity;
  // A product that isn't on sale has the sale price 0.
  return salePrice && salePrice !== listPrice ? salePrice : unitAmount;
}

/** Says that a promotion has made an item cheaper. Markup. */
export const discountNoteOf = ({ promotionCartMessage, discounted }: CartItemData) =>
  promotionCartMessage || (discounted ? 'Discount applied' : '');
