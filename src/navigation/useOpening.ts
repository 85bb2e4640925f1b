import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSuccessToast } from '#/ui/toasts/toasts';
import { tellLate } from './tellLate';

type Sheet = {
  /** Left out by a sheet that is mounted for one use. */
  isOpen?: boolean;
  onClose: () => void;
  /** Tells in the sheet what went wrong, at a field perhaps. */
  onProblem: (problem: string, formFieldId?: string) => void;
  /** What is changed in it: the heading of a problem for who has closed it, and may be at the next by then. */
  subject: string;
};

/**
 * The present opening of a sheet. A reply ends only the opening in which it was asked for, and is told in the sheet while
 * that is there, otherwise over the screen:
 *
 *     const opening = useOpening({ isOpen, onClose, onProblem: setProblem, subject: nameOf(card) });
 *
 *     async function save() {
 *       const problem = await addCard(card);
 *       if (problem) opening.tell(problem);
 *       else opening.close();
 *     }
 *
 * Once the sheet opens again, that is another opening, and what was pressed in this one leaves it alone.
 */
export function useOpening({ isOpen, onClose, onProblem, subject }: Sheet) {
  const isThere = useIsThere(isOpen);
  const toast = useToast();
  return {
    isThere,
    /** Closes the sheet, unless the customer has done so, and tells the good news over the screen. */
    close(news?: string) {
      const closesNow = isThere();
      if (closesNow) onClose();
      if (news) showSuccessToast(news, closesNow ? toast : uppermostToasts(toast));
    },
    tell(problem: string, formFieldId?: string) {
      if (isThere()) onProblem(problem, formFieldId);
      else tellLate(subject, problem);
    },
  };
}

export type Opening = ReturnType<typeof useOpening>;
