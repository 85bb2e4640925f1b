import type { Opening } from '#/navigation/useOpening';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showToast, ToastStyle, ToastTypes } from '#/ui/toasts/toasts';

/** Tells how a change of a placed order has ended. A sheet that stays open covers the page's toasts, and has its own. */
export function useOrderToast() {
  const page = useToast();
  const tell = (primary: string, style: ToastStyle, toast = page) => {
    showToast({ toast, primary, type: ToastTypes.NoAction, style });
  };
  const tellProblem = (text: string) => tell(text, ToastStyle.Error);
  return {
    tellSuccess: (text: string) => tell(text, ToastStyle.Success),
    tellProblem,
    /** Of what can't be mended in the sheet: it closes. */
    tellAndClose(opening: Opening, problem: string) {
      if (!opening.isThere()) return opening.tell(problem);
      opening.close();
      tellProblem(problem);
    },
    tellProblemInSheet: (text: string) => tell(text, ToastStyle.Error, uppermostToasts(page)),
  };
}
