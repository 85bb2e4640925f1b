import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { MembershipOutlines } from './MembershipOutlines';

/** Stands in place of the offers: nobody is invited to what they may have already. */
export function UnknownMembership() {
  const hasFailed = useCustomer(({ membership }) => membership.status === 'failed');
  if (!hasFailed) return <MembershipOutlines />;
  return <LoadFailure isSection onRetry={fetchAtgAccountDetails} title="Your membership couldn’t be loaded." />;
}
