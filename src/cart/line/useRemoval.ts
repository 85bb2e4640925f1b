import { useCartContext } from '#/cart/CartContext';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSimpleToastMessage, ToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import type { LinePart, LineWork } from './lineWork';
import type { LineProps } from './ProductLine';

/** Takes an item out of the cart, with the free gift that came with it, and says so when it is gone. */
export function useRemoval({ item, freeGift, offerUndo }: LineProps, { run }: LineWork) {
  const toast = useToast();
  return (pressed: LinePart = 'remove') =>
    run(async () => {
      offerUndo(item, true);
      const removal = { id: item.id, remove: true, idChild: freeGift?.id };
      const isGone = await useCartContext.getState().safeRemoveItemAction(removal);
      if (!isGone) return offerUndo(item, false);
      showSimpleToastMessage(ToastMessage.RemovedFromCart, toast, ABOVE_CHECKOUT, ToastStyle.Success);
    }, pressed);
}
