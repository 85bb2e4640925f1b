/*
 * Lets a customer replace the e-mail address of their account by typing the new one twice. The
 * rules judge both entries together, and `changesOf` turns them into what is sent. The present
 * address is read from the customer's record and only shown; both fields start empty.
 */
import { useEffect, useEffectEvent } from 'react';
import { isValidEmail } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import { emailInput } from '#/ui/fields/emailInput';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import type { FormRules } from '#/ui/fields/formTypes';
import { TextField } from '#/ui/fields/TextField';
import { CorrectionNotice } from './CorrectionNotice';
import { CurrentValue } from './CurrentValue';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

const noAddress = { emailId: '', confirmEmail: '' };

const rules: FormRules<typeof noAddress> = {
  emailId({ emailId }) {
    if (!emailId) return 'Field cannot be empty';
    return !isValidEmail(emailId) && 'Valid Email Address is required';
  },
  confirmEmail({ emailId, confirmEmail }) {
    // The comparison comes first, so a new address with an empty confirmation is told as a
    // mismatch. The second message is left for the case that both are empty.
    if (emailId !== confirmEmail) return 'Email Addresses do not match';
    return !confirmEmail && 'Field cannot be empty';
  },
};

export function AccountEmailAddressScreen() {
  const currentAddress = useCustomer(({ atgProfile }) => atgProfile?.email);
  const form = useAccountForm({
    id: 'AccountEmailAddress',
    initial: noAddress,
    rules,
    changesOf: ({ emailId, confirmEmail }) => ({ email: emailId, confirmEmail, changeEmail: true }),
  });
  const { emailId, confirmEmail } = form.entries;

  // As soon as there is a new address, its confirmation is missing.
  const judgeConfirmation = useEffectEvent(() => form.judge(['confirmEmail']));
  useEffect(() => {
    if (isValidEmail(emailId)) judgeConfirmation();
  }, [emailId]);

  return (
    <EditScreen canSave={emailId !== '' && emailId === confirmEmail} form={form} heading="Email Address">
      <CurrentValue label="Current Email Address" value={currentAddress} />
      <CorrectionNotice form={form} />
      <FieldColumn>
        <TextField {...form.field('emailId')} {...emailInput} label="New Email Address" />
        <TextField {...form.field('confirmEmail')} {...emailInput} label="Confirm New Email Address" />
      </FieldColumn>
    </EditScreen>
  );
}
