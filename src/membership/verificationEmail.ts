import { useState } from 'react';
import { commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { customerId, useCustomer } from '#/customer/customer';
import { useBusy } from '#/ui/buttons/useBusy';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showActionToast, showErrorToast } from '#/ui/toasts/toasts';

/** Asks for another e-mail by which the customer confirms their address. Whether it was sent; never fails. */
export async function sendMemberVerificationEmail() {
  const profileId = customerId();
  const { data } = await commercePost('/memberships/validateEmail', { profileId }).catch(getStandardFailureAPIResponse);
  return data?.response?.success === true;
}

/** The same for a button, with a toast that tells how it went. */
export function useVerificationEmail() {
  const email = useCustomer(({ atgProfile }) => atgProfile?.email);
  const screenToasts = useToast();
  const { isBusy, run } = useBusy();
  const [isSent, setIsSent] = useState(false);

  const send = () =>
    run(async () => {
      const hasWorked = await sendMemberVerificationEmail();
      const toast = uppermostToasts(screenToasts);
      setIsSent(hasWorked);
      if (hasWorked) showActionToast({ toast, primary: 'Your email confirmation was sent to', secondary: email });
      else showErrorToast('Error sending email. Please try again.', toast);
    });
  return { isBusy, isSent, send };
}
