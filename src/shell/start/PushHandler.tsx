/*
 * Draws nothing. Passes the customer's id and membership type to the engagement service when the
 * profile id or either of them changes.
 */
import { useEffect } from 'react';
import { useCustomer } from '#/customer/customer';
import { engagement } from '#/platform/engagement';

/** Keeps the marketing service told who the customer is and which membership they hold. */
export function PushHandler() {
  const profileId = useCustomer(({ user }) => user.pId);
  const customerId = useCustomer(({ lLLocalyticsHash }) => lLLocalyticsHash);
  const memberType = useCustomer(({ atgProfile }) => atgProfile?.membership?.qfMembership?.memberType);

  useEffect(() => {
    // Nothing is sent before there is a profile id; without a membership type just the attribute
    // is left out.
    if (!profileId) return;
    engagement.customerId(customerId);
    engagement.setLogging(true);
    if (memberType) engagement.setAttribute({ name: 'MEMBERSHIP_TYPE', value: memberType, scope: 'org' });
  }, [profileId, customerId, memberType]);

  return null;
}
