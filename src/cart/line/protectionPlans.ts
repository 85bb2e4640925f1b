import { sendPlan } from '#/cart/adding/sendPlan';
import { useCartContext } from '#/cart/CartContext';
import type { CartItemData } from '#/cart/order/cartData';
import { problemOf } from '#/core/change';
import { vibrateOnce } from '#/platform/vibration';
import type { ProtectionPlan } from '#/product/records';
import { protectionPlansOf } from '#/product/rules/protectionPlans';
import { showErrorToast, type ToastHandle } from '#/ui/toasts/toasts';

/** The plans that a product can still get. */
export const plansOfferedWith = ({ bookDetails, protectionPlanItem }: CartItemData) =>
  bookDetails && !protectionPlanItem ? protectionPlansOf(bookDetails) : [];

/** The product that a plan protects. */
export const productOf = (plan: CartItemData, items: readonly CartItemData[]) =>
  items.find(({ protectionPlanItem }) => protectionPlanItem?.originalItemId === plan.id);

/** The longest of the other plans for the same product. */
export const planToSwitchTo = (plan: CartItemData, product?: CartItemData) =>
  product?.bookDetails && protectionPlansOf(product.bookDetails).findLast(({ ean }) => ean !== plan.ean);

/** Adds a plan to a product of the cart, and says so when that fails. */
export async function addPlan(product: CartItemData, plan: ProtectionPlan, toast: ToastHandle | null) {
  const outcome = await sendPlan(product.id, plan.ean);
  await useCartContext.getState().refreshCartWithNewPrice();
  if (outcome.kind === 'done') return vibrateOnce();
  const problem = problemOf(outcome, 'Error adding protection plan, please try again.');
  if (problem) showErrorToast(problem, toast);
}
