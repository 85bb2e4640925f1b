import { useState } from 'react';
import { SecureYourAccountModal } from '#/account/home/SecureYourAccountModal';
import { useCustomer } from '#/customer/customer';
import { Unasked } from '#/ui/overlays/Unasked';

/** Asks a customer whose account has no mobile phone number for one: once, and only while nothing else is going on. */
export function PhoneNumberPrompt({ isSearching }: { isSearching: boolean }) {
  const customerId = useCustomer(({ atgProfile }) => atgProfile?.phoneNumber === null && atgProfile.atgUserId);
  const [askedId, setAskedId] = useState<typeof customerId>(false);
  if (!customerId || customerId === askedId || isSearching) return null;
  return (
    <Unasked>
      <SecureYourAccountModal open toggle={() => setAskedId(customerId)} />
    </Unasked>
  );
}
