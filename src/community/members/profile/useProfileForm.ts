import { whileCustomerStays } from '#/core/customer';
import { useFormContext } from '#/core/holders/forms';
import { tellLate } from '#/navigation/tellLate';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast } from '#/ui/toasts/toasts';

type ProfileFormOptions<Values> = {
  id: string;
  initial: Values;
  rules?: FormRules<Values>;
  /** Gives what went wrong, if anything did. */
  save: (values: Values) => Promise<string | undefined>;
};

/**
 * The form of a page that changes one thing of the customer's profile. The page stays open when that is done; who has left it
 * by then is told all the same.
 */
export function useProfileForm<Values extends object>({ save, ...options }: ProfileFormOptions<Values>) {
  const toast = useToast();
  const isThere = useIsThere();
  return useForm({
    ...options,
    async onSubmit(values) {
      const problem = await whileCustomerStays<string | undefined | null>(save(values), () => null);
      if (problem === null) return;
      if (!problem) showChangesSavedToast(toast);
      else if (isThere()) useFormContext.getState().setformErrorMessagesAction(options.id, 'message', problem);
      else tellLate('Your profile', problem);
    },
  });
}
