import { useToast } from '#/ui/toasts/ToastHost';
import { showToast, ToastStyle, ToastTypes } from '#/ui/toasts/toasts';

/** Tells how a change of a placed order has ended. */
export function useOrderToast() {
  const toast = useToast();
  const tell = (style: ToastStyle) => (primary: string) => {
    showToast({ toast, primary, type: ToastTypes.NoAction, style });
  };
  return { tellSuccess: tell(ToastStyle.Success), tellProblem: tell(ToastStyle.Error) };
}
