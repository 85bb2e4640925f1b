import { sendPlan } from '#/cart/adding/sendPlan';
import { useCartContext } from '#/cart/CartContext';
import { asOneChange } from '#/cart/operations/changeOrder';
import type { CartItemData } from '#/cart/order/cartData';
import { problemOf } from '#/core/change';
import { vibrateOnce } from '#/platform/vibration';
import type { ProtectionPlan } from '#/product/records';
import { protectionPlansOf } from '#/product/rules/protectionPlans';
import { showErrorToast, type ToastHandle } from '#/ui/toasts/toasts';

/** The plans that a product can still get. */
export const plansOfferedWith = ({ bookDetails, protectionPlanItem }: CartItemData) =>
  bookDetails && !protectionPlanItem ? protectionPlansOf(bookDetails) : [];

/** The longest of the other plans for the same product. */
export const planToSwitchTo = (plan: CartItemData, product?: CartItemData) =>
  product?.bookDetails && protectionPlansOf(product.bookDetails).findLast(({ ean }) => ean !== plan.ean);

/** Takes another plan in the place of one. Both would be charged, so the old one has to be gone first. */
export const switchPlan = (plan: CartItemData, product: CartItemData | undefined, toast: ToastHandle | null) =>
  asOneChange(replacePlan(plan, product, toast), Boolean);

async function replacePlan(plan: CartItemData, product: CartItemData | undefined, toast: ToastHandle | null) {
  const isGone = await useCartContext.getState().hardRemoveItemAction(plan.id);
  const otherPlan = planToSwitchTo(plan, product);
  return isGone && (!product || !otherPlan || addPlan(product, otherPlan, toast));
}

/** Adds a plan to a product of the cart, and says so when that fails. */
export async function addPlan(product: CartItemData, plan: ProtectionPlan, toast: ToastHandle | null) {
  const outcome = await sendPlan(product.id, plan.ean);
  await useCartContext.getState().refreshCartWithNewPrice();
  const problem = problemOf(outcome, 'Error adding protection plan, please try again.');
  if (problem) showErrorToast(problem, toast);
  if (outcome.kind === 'done') vibrateOnce();
  return outcome.kind === 'done';
}
