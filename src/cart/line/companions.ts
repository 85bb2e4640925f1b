import type { CartItemData } from '#/cart/order/cartData';
import { isWarrantyType, SKU_TYPES } from '#/catalog/vocabulary';
import { protectionPlansOf } from '#/product/rules/protectionPlans';

// Protection plans and free gifts are lines of their own. They belong to a product, and stand right below it.

type Items = readonly CartItemData[];

/** What stands in the same list and belongs to an item. */
export const companionsOf = (item: CartItemData, items: Items) => ({
  child: getChildPdpFrom(item, items),
  freeGift: freeGiftOf(item, items),
  giver: giverOf(item, items),
  protectedProduct: productOf(item, items),
});

/** What is sent home, and what is picked up, each plan below its product. */
export function cartListsOf(items: Items) {
  const shipped = items.filter(({ shipItem, skuType }) => shipItem && skuType !== SKU_TYPES.CA_RECYCLYING_FEE);
  const pickedUp = items.filter(({ shipItem }) => !shipItem);
  return { shippedItems: withPlansInPlace(shipped), pickedUpItems: withPlansInPlace(pickedUp) };
}

function withPlansInPlace(items: Items): CartItemData[] {
  const productByPlan = new Map(items.map((item) => [item.protectionPlanItem?.originalItemId, item.id]));
  const isPlaced = (item: CartItemData) =>
    isProtectionPlan(item) && items.some(({ id }) => id === productByPlan.get(item.id));
  return items
    .filter((item) => !isPlaced(item))
    .flatMap((item) => [item, ...items.filter((plan) => isPlaced(plan) && productByPlan.get(plan.id) === item.id)]);
}

export const isProtectionPlan = ({ skuType, secondaryFormat }: CartItemData) =>
  isWarrantyType(skuType || secondaryFormat);

/** The product can have a protection plan. */
export const containsWarranty = ({ bookDetails }: CartItemData) => Boolean(bookDetails?.protectionPlansEAN?.length);

const isGiftFrom = (gift: CartItemData | undefined, product: CartItemData | undefined) =>
  gift !== undefined && product?.gwp?.giftEan === gift.ean;

const isPlanFor = (plan: CartItemData, { bookDetails }: CartItemData) =>
  bookDetails !== undefined && protectionPlansOf(bookDetails).some(({ ean }) => ean === plan.ean);

/** The protection plan or free gift that stands right below an item of the list. */
export function getChildPdpFrom(item: CartItemData, items: Items): CartItemData | undefined {
  const position = items.findIndex(({ id }) => id === item.id);
  const next = position < 0 ? undefined : items[position + 1];
  return next && (isPlanFor(next, item) || isGiftFrom(next, item)) ? next : undefined;
}

/** The free gift that leaves with an item; a plan may stand between the two. */
export function freeGiftOf(item: CartItemData, items: Items) {
  const below = items.slice(items.findIndex(({ id }) => id === item.id) + 1);
  const next = below.find((line) => !isProtectionPlan(line));
  return isGiftFrom(next, item) ? next : undefined;
}

/** The product that a plan protects. */
const productOf = (plan: CartItemData, items: Items) =>
  items.find(({ protectionPlanItem }) => protectionPlanItem?.originalItemId === plan.id);

/** The product for which an item is the free gift. */
export function giverOf(item: CartItemData, items: Items) {
  const above = items.slice(
    0,
    items.findIndex(({ id }) => id === item.id),
  );
  const product = above.findLast((line) => !isProtectionPlan(line));
  return isGiftFrom(item, product) ? product : undefined;
}
