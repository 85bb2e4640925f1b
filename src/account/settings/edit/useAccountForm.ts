import { useNavigation } from '@react-navigation/native';
import { useVerification } from '#/auth/account/useVerification';
import { problemOf } from '#/core/change';
import { useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { notLoaded } from '#/core/load';
import { RequestStatus } from '#/core/store/requestStatus';
import { changeAccount } from '#/customer/account/accountEdit';
import { tellLate } from '#/navigation/tellLate';
import { useClosePage } from '#/navigation/useClosePage';
import { useSavedCards } from '#/payment/savedCards';
import type { FormOptions } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast } from '#/ui/toasts/toasts';

type AccountFormOptions<Values> = Pick<FormOptions<Values>, 'id' | 'rules' | 'judgesSkippedFields'> & {
  initial: Values;
  /** What the gateway is told of the values. */
  changesOf: (values: Values) => Parameters<typeof changeAccount>[0];
  /** The page closes when the change is sent, not when it is done. */
  closesAtOnce?: boolean;
  /** Whoever hasn't entered a one-time code lately does so first. */
  needsCode?: boolean;
  changesPhoneNumber?: boolean;
  /** What a refusal with this code has against one of the fields. Others concern the form as a whole. */
  refusals?: Partial<Record<string, [field: keyof Values & string, message: string]>>;
};

/**
 * The form of an `EditScreen`. It sends what has been entered, and tells what has become of that: on the page while the
 * customer is there, else over the screen.
 */
export function useAccountForm<Values extends object>(options: AccountFormOptions<Values>) {
  const { changesOf, closesAtOnce, needsCode, changesPhoneNumber, refusals = {}, ...formOptions } = options;
  const navigation = useNavigation();
  const toast = useToast();
  const { verify, sheet } = useVerification();
  const isAccountChanging = useApi(({ apiState }) => apiState.editAccount.requestStatus === RequestStatus.FETCHING);
  const closePage = useClosePage();

  async function save(values: Values) {
    if (needsCode && !(await verify({ goesByCodeAlone: true, changesPhoneNumber }))) return;
    if (closesAtOnce) closePage();
    const outcome = await changeAccount(changesOf(values));
    if (outcome.kind === 'done') {
      if (!closesAtOnce) closePage();
      if (changesPhoneNumber) forgetCards();
      showChangesSavedToast(toast);
      return;
    }
    const problem = problemOf(outcome);
    if (!problem) return;
    const [field, message] = (outcome.kind === 'refused' && refusals[outcome.code ?? '']) || ['message', problem];
    if (navigation.isFocused()) useFormContext.getState().setformErrorMessagesAction(options.id, field, message);
    else tellLate('Your account', message);
  }

  const form = useForm({ ...formOptions, onSubmit: save });
  return { ...form, isBusy: form.isBusy || isAccountChanging, verificationSheet: sheet };
}

/** With the former number the gateway has removed the cards: nobody should see them until they are loaded anew. */
function forgetCards() {
  useSavedCards.setState({ cards: notLoaded });
  useSavedCards.getState().load('nobody');
}
