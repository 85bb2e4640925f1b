import { useState } from 'react';
import { SecureYourAccountModal } from '#/account/home/SecureYourAccountModal';
import { useCustomer } from '#/customer/customer';

/** Asks a customer whose account has no mobile phone number for one, once. */
export function PhoneNumberPrompt() {
  const customerId = useCustomer(({ atgProfile }) => atgProfile?.phoneNumber === null && atgProfile.atgUserId);
  const [askedId, setAskedId] = useState<typeof customerId>(false);
  if (!customerId || customerId === askedId) return null;
  return <SecureYourAccountModal open toggle={() => setAskedId(customerId)} />;
}
