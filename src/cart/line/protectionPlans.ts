import { useCartContext } from '#/cart/CartContext';
import { addProtectionPlanToOrder } from '#/cart/calls/cartCalls';
import type { CartItemData } from '#/cart/order/cartData';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateAddProtectionPlan } from '#/core/validation/validators';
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

/** Adds a plan to a product of the cart, and says so when that is refused. */
export async function addPlan(product: CartItemData, plan: ProtectionPlan, toast: ToastHandle | null) {
  const reply = await addProtectionPlanToOrder({
    quantity: '1',
    protectionPlanLinkToCommerceItemID: product.id,
    selectedPlan: plan.ean,
  }).catch(getStandardFailureAPIResponse);
  const { success, errorMessage } = validateAddProtectionPlan(reply);
  await useCartContext.getState().refreshCartWithNewPrice();
  if (success) vibrateOnce();
  else showErrorToast(errorMessage || 'Error adding protection plan, please try again.', toast);
}
