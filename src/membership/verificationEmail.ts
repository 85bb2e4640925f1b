/*
 * Sends the e-mail that confirms a customer's address, and tells a button how it went. The sending
 * function turns the outcome of the gateway call into a boolean; the hook runs it for the button,
 * reports when it is busy and shows a toast at the end.
 */
import { useState } from 'react';
import { change } from '#/core/change';
import { whileCustomerStays } from '#/core/customer';
import { commercePost } from '#/core/gateway/commercePost';
import { judgeBySuccess } from '#/core/validation/validators';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';
import { customerId, useCustomer } from '#/customer/customer';
import { useBusy } from '#/ui/buttons/useBusy';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showActionToast, showErrorToast } from '#/ui/toasts/toasts';

const sendMembershipVerificationEmail = (profileId?: string) =>
  commercePost(AccountEndpoints.SEND_MEMBERSHIP_VERIFICATION_EMAIL, { profileId });

/** Asks for another e-mail by which the customer confirms their address. Whether it was sent; never fails. */
export async function sendMemberVerificationEmail() {
  // Any outcome but 'done' counts as not sent.
  const outcome = await change(() => sendMembershipVerificationEmail(customerId()), { judge: judgeBySuccess });
  return outcome.kind === 'done';
}

/** The same for a button, with a toast that tells how it went. */
export function useVerificationEmail() {
  const email = useCustomer(({ atgProfile }) => atgProfile?.email);
  const screenToasts = useToast();
  const { isBusy, run } = useBusy();
  const [isSent, setIsSent] = useState(false);

  const send = () =>
    run(async () => {
      const hasWorked = await whileCustomerStays<boolean | 'left'>(sendMemberVerificationEmail(), () => 'left');
      // This comes before any test for truth, since 'left' is truthy and would pass for success.
      // Whoever is there now gets no toast about another customer's e-mail.
      if (hasWorked === 'left') return;
      // Looked up after the wait, because sheets may have opened or closed in the meantime.
      const toast = uppermostToasts(screenToasts);
      // A failed second attempt sets this back to false.
      setIsSent(hasWorked);
      if (!hasWorked) return showErrorToast('Error sending email. Please try again.', toast);
      showActionToast({ toast, primary: 'Your email confirmation was sent to', secondary: email });
    });
  return { isBusy, isSent, send };
}
