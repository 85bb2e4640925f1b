/*
 * Builds a form whose submission dispatches the entries as community preferences. A problem is
 * written into the form's own messages under its id, and a finished change is confirmed by a
 * toast.
 */
import { useDispatch } from 'react-redux';
import { problemOf } from '#/core/change';
import { useFormContext } from '#/core/holders/forms';
import type { storeBackDoor } from '#/core/store/backDoor';
import { useForm } from '#/ui/fields/useForm';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast } from '#/ui/toasts/toasts';
import { editPreferencesAction } from '../preferences';

/**
 * Taken from the action's parameter, so forms can't drift from what it accepts.
 */
type Preferences = Parameters<typeof editPreferencesAction>[0];

/** The form of a page that changes how the community knows the customer. The page stays open. */
export function usePreferencesForm<Values extends Preferences>(
  id: string,
  initial: Values,
  /** What goes along unchanged. */
  others: Preferences = {},
) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const toast = useToast();
  return useForm({
    id,
    initial,
    async onSubmit(entries) {
      // Entries are spread last, so they win over a value of the same key in others.
      const outcome = await dispatch(editPreferencesAction({ ...others, ...entries }));
      const problem = problemOf(outcome);
      if (problem) useFormContext.getState().setformErrorMessagesAction(id, 'message', problem);
      if (outcome.kind === 'done') showChangesSavedToast(toast);
    },
  });
}
