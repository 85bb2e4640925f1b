/*
 * Chooses between a retry panel, the rewards panel and nothing, from the membership store alone.
 */
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useMembershipContext } from '#/membership/MembershipContext';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ApplyQFRewards } from './ApplyQFRewards';

/** Rewards, for the members who collect them. */
export function RewardsSection() {
  const collects = useMembershipContext(({ membershipType }) =>
    ['premium', 'rewards', 'legacyRewards'].includes(membershipType),
  );
  const hasFailed = useMembershipContext(({ isMembershipInfoError }) => isMembershipInfoError);
  // Comes before the type is considered, so a failed load offers a retry whatever type the store
  // holds.
  if (hasFailed) {
    return <LoadFailure isSection onRetry={fetchAtgAccountDetails} title="Your rewards couldn't be loaded." />;
  }
  return collects && <ApplyQFRewards />;
}
