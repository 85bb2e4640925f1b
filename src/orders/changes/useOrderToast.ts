import { useMembershipContext } from '#/membership/MembershipContext';
import { useToast } from '#/ui/toasts/ToastHost';
import { showToast, ToastStyle, ToastTypes } from '#/ui/toasts/toasts';

/** Tells how a change of a placed order has ended. A sheet that stays open covers the page's toasts, and has its own. */
export function useOrderToast() {
  const page = useToast();
  const sheet = useMembershipContext(({ toastRef }) => toastRef);
  const tell = (primary: string, style: ToastStyle, toast = page) => {
    showToast({ toast, primary, type: ToastTypes.NoAction, style });
  };
  return {
    tellSuccess: (text: string) => tell(text, ToastStyle.Success),
    tellProblem: (text: string) => tell(text, ToastStyle.Error),
    tellProblemInSheet: (text: string) => tell(text, ToastStyle.Error, sheet.current),
  };
}
