/*
 * Asks for an email address and an order number and hands both to `openOrder`. Each rule gives a
 * message or something falsy, and a problem that comes back from `openOrder` is filed in the
 * shared forms store, from where the form shows it. A problem is dropped if the entries have
 * changed while the answer was awaited.
 */
import { useFormContext } from '#/core/holders/forms';
import { isValidEmail } from '#/core/text/text';
import { Button } from '#/ui/buttons/Button';
import { emailInput } from '#/ui/fields/emailInput';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { FormError } from '#/ui/fields/FormError';
import type { FormRules } from '#/ui/fields/formTypes';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { openOrder } from './openOrder';

/**
 * One id for three uses: the form's own state, the call to `openOrder` and the place where its
 * problem is filed. They have to agree.
 */
const FORM = 'AccountGuestOrderHistory';
const nothing = { email: '', orderNumber: '' };

/**
 * Emptiness is tested before the format, so an empty address gets the message about empty fields,
 * not the one about validity.
 */
const rules: FormRules<typeof nothing> = {
  email({ email }) {
    if (!email) return 'Field cannot be empty';
    return !isValidEmail(email) && 'Please insert a valid email address';
  },
  orderNumber: ({ orderNumber }) => !orderNumber && 'Field cannot be empty',
};

/** Finds an order for somebody who knows its number and the address that it was placed with. */
export function GuestOrderLookup() {
  const form = useForm({
    id: FORM,
    initial: nothing,
    fieldIds: { email: 'orderHistoryEmail', orderNumber: 'orderHistoryNumber' },
    rules,
    async onSubmit({ email, orderNumber }) {
      // Taken before the wait and compared by identity after it, so it can't move below the
      // `await`.
      const asked = form.latestValues();
      const problem = await openOrder(orderNumber, email, FORM);
      // Nobody has said anything yet of what was typed since.
      if (!problem || form.latestValues() !== asked) return;
      // Filed under 'message' instead of a field's id, as the problem belongs to the number and
      // the address together.
      useFormContext.getState().setformErrorMessagesAction(FORM, 'message', problem);
    },
  });
  return (
    <>
      <FieldColumn>
        <TextField
          {...form.field('email')}
          {...emailInput}
          label="Email Address*"
          onBlur={undefined}
          onlyBackgroundInput
          testID="guestAccountScreen_orderHistoryEmailAddressField"
        />
        <TextField
          {...form.field('orderNumber')}
          autoCapitalize="none"
          autoCorrect={false}
          label="Order Number*"
          onBlur={undefined}
          onlyBackgroundInput
          takesDigits
          testID="guestAccountScreen_orderHistoryOrderNumberField"
        />
      </FieldColumn>
      <FormError testID="guestAccountScreen_orderHistoryErrorText">{form.message}</FormError>
      <Button
        center
        large
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="guestAccountScreen_orderHistoryFindOrderButton"
        variant="contained"
      >
        Find Order
      </Button>
    </>
  );
}
