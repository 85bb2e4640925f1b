import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useMembershipContext } from '#/membership/MembershipContext';
import { membershipTypeOf } from '#/membership/programmes';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ApplyQFRewards } from './ApplyQFRewards';

/** Rewards, for the members who collect them. */
export function RewardsSection() {
  const collects = useMembershipContext((membership) =>
    ['premium', 'rewards', 'legacyRewards'].includes(membershipTypeOf(membership)),
  );
  const hasFailed = useMembershipContext(({ isMembershipInfoError }) => isMembershipInfoError);
  if (hasFailed) {
    return <LoadFailure isSection onRetry={fetchAtgAccountDetails} title="Your rewards couldn't be loaded." />;
  }
  return collects && <ApplyQFRewards />;
}
