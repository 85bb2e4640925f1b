import { useCartContext } from '#/cart/CartContext';
import { addProtectionPlanToOrder } from '#/cart/calls/cartCalls';
import { changeOrder } from '#/cart/operations/changeOrder';

/** Puts a protection plan to a product's line. The caller tells how it went, and shows the cart anew. */
export const sendPlan = (lineId: string, planEan: string) =>
  changeOrder(useCartContext, {
    send: () =>
      addProtectionPlanToOrder({
        quantity: '1',
        protectionPlanLinkToCommerceItemID: lineId,
        selectedPlan: planEan,
      }),
    isMade({ cartData: { items } }) {
      const planId = items.find(({ id }) => id === lineId)?.protectionPlanItem?.originalItemId;
      return items.some(({ id, ean }) => id === planId && ean === planEan);
    },
    onOutcome: () => {},
    isShownLater: true,
  });
