/*
 * Asks for a mobile number twice and saves it to the account. The form calls `save` on submission,
 * which sends the change, tells a problem through `opening` or closes the sheet and shows a toast.
 * Declining closes the sheet too, but doesn't stop a save under way; `isDeclined` carries that
 * fact over to the save's end, so that it closes nothing a second time.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { changesOfNumber, noNumber, PHONE_NUMBER_FORM, phoneNumberRules } from '#/account/mobileNumber';
import { PhoneNumberFields } from '#/account/PhoneNumberFields';
import { problemOf } from '#/core/change';
import { atForm } from '#/core/holders/forms';
import { changeAccount } from '#/customer/account/accountEdit';
import { useClosePage } from '#/navigation/useClosePage';
import { useOpening } from '#/navigation/useOpening';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showPhoneNumberToast } from '#/ui/toasts/toasts';

type SecureYourAccountModalProps = {
  open: boolean;
  /** Closes it. */
  toggle: () => void;
  /** It stands over the account's home, which closes with it once the number is saved. */
  accountScreen?: boolean;
};

/** Asks a customer for a mobile phone number. Mount it only while it is open. */
export function SecureYourAccountModal({ open, toggle, accountScreen = false }: SecureYourAccountModalProps) {
  const toast = useToast();
  const closePage = useClosePage();
  /** Once the account has a number, nothing asks for one, and this is gone by itself. */
  const isDeclined = useRef(false);
  // `save` can be named before its place in the code because function declarations are hoisted.
  const form = useForm({ id: PHONE_NUMBER_FORM, initial: noNumber, rules: phoneNumberRules, onSubmit: save });
  // Save stays disabled while the first is empty or the two differ. Matching entries only enable
  // the button; the form has its rules besides.
  const { phoneNumber, confirmPhoneNumber } = form.entries;
  // `atForm` gets the same id as the form above, so that a problem told here reaches this form's
  // messages.
  const opening = useOpening({
    onClose: toggle,
    onProblem: atForm(PHONE_NUMBER_FORM),
    subject: 'Your mobile number',
  });

  // Runs across a wait, during which the sheet may be closed and unmounted. What it does
  // afterwards must not rely on the sheet still being there.
  async function save(entries: typeof noNumber) {
    const outcome = await changeAccount(changesOfNumber(entries));
    const problem = problemOf(outcome);
    if (problem) opening.tell(problem);
    // Anything but 'done' ends here: the sheet stays open with its entries, and no toast claims
    // success.
    if (outcome.kind !== 'done') return;
    // Read after the wait, which works because a ref keeps its current value; a state variable
    // would still hold the one from when `save` was called. After declining, the customer may be
    // on another page, and `closePage` could take that away.
    if (!isDeclined.current) {
      toggle();
      if (accountScreen) closePage();
    }
    // Outside the condition above, because the number has been saved even if the customer declined
    // in the meantime.
    showPhoneNumberToast(toast);
  }

  // Serves both No Thanks and dismissing the sheet. The ref is set before `toggle`, so a save that
  // ends later finds it set.
  function decline() {
    isDeclined.current = true;
    toggle();
  }

  return (
    <ModalControl
      header={<SheetTitle text={accountScreen ? 'Add Mobile Phone\nNumber' : 'Secure Your Account'} />}
      isOpen={open}
      onDismiss={decline}
    >
      <View style={styles.body}>
        <Text style={styles.text}>
          For increased account security and future SMS identity verification, we recommend adding a primary mobile
          phone number to your account
        </Text>
        <Text style={styles.text}>
          By Adding a mobile phone number to your account you agree to receive SMS messages for account verification
          (one time codes).
        </Text>
        <PhoneNumberFields
          form={form}
          label="Mobile Phone Number"
          testIDs={{
            phoneNumber: 'secureYourAccount_MobilePhone',
            confirmPhoneNumber: 'secureYourAccount_ConfirmMobilePhone',
          }}
        />
        <FormError>{form.message}</FormError>
        <Button
          center
          disabled={!phoneNumber || phoneNumber !== confirmPhoneNumber}
          large
          onPress={form.submit}
          showSpinner={form.isBusy}
          testID="secureYourAccount_SaveMobilePhone"
          variant="contained"
        >
          Save
        </Button>
        <Button center linkGreen onPress={decline} testID="secureYourAccount_CancelMobilePhone">
          No Thanks
        </Button>
      </View>
    </ModalControl>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  body: { gap: spacing(2), paddingBottom: spacing(2) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
