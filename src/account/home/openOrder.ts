import { useFormContext } from '#/core/holders/forms';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate } from '#/navigation/service';
import { useOrder } from '#/orders/OrderContext';

/** What the gateway says of a number, as its customers should read it. */
const reworded: Record<string, string> = {
  'Sorry, this order number doesnt match our records. Please try again.':
    "Sorry, this order number doesn't match our records. Please try again.",
};

/**
 * Looks a placed order up and opens it, for somebody who still waits for it here. Gives the reason when it can't be had. The
 * form learns the gateway's own words under its own name.
 */
export async function openOrder(orderNumber: string, email: string, formId: string) {
  const former = useOrder.getState().orderDetails[orderNumber];
  await useOrder.getState().getOrderDetails([{ orderNumber }], { email, formId, merge: true });
  const order = useOrder.getState().orderDetails[orderNumber];
  if (order && order !== former) {
    if (getCurrentRoute() === Routes.PROFILE__MAIN)
      navigate(Routes.ACCOUNT_ORDER_DETAILS, { orderId: orderNumber, isFresh: true });
    return;
  }
  const errors = useFormContext.getState().formErrors[formId]?.errorMessage;
  const reason = errors?.find(({ formFieldId }) => formFieldId === formId)?.error;
  return reason && (reworded[reason] ?? reason);
}
