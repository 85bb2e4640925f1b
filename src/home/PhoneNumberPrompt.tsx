import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { SecureYourAccountModal } from '#/account/home/SecureYourAccountModal';
import { useCustomer } from '#/customer/customer';

/** Asks a customer whose account has no mobile phone number for one: once, and only while the home page is in sight. */
export function PhoneNumberPrompt() {
  const customerId = useCustomer(({ atgProfile }) => atgProfile?.phoneNumber === null && atgProfile.atgUserId);
  const [askedId, setAskedId] = useState<typeof customerId>(false);
  const isInSight = useIsFocused();
  if (!customerId || customerId === askedId || !isInSight) return null;
  return <SecureYourAccountModal open toggle={() => setAskedId(customerId)} />;
}
