import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_DRAWER_VIEWED } from '#/core/analytics/events';
import { useCustomer } from '#/customer/customer';
import { useMembershipContext } from '../MembershipContext';
import { useMember } from '../member';
import { areProgrammesOffered, getMemberType, isForStoresOnly } from '../membershipType';
import { MembershipDrawer } from './MembershipDrawer';
import { EmptyStrip, MembershipStrip } from './MembershipStrip';

/** The customer's membership at the foot of the home page: one line that opens to the whole. */
export function MembershipHome() {
  const offer = useOffer();
  const isOpen = useMembershipContext(({ shouldShowMembershipBenefits }) => shouldShowMembershipBenefits);
  const setIsOpen = useMembershipContext(({ setshouldShowMembershipBenefits }) => setshouldShowMembershipBenefits);
  if (offer === 'none') return null;
  if (offer === 'unknown') return <EmptyStrip />;

  function open() {
    // A drag may end as a press, too.
    if (useMembershipContext.getState().shouldShowMembershipBenefits) return;
    addEvent(LL_MEMBERSHIP_DRAWER_VIEWED, { membershipType: getMemberType() });
    setIsOpen(true);
  }

  return (
    <>
      <MembershipStrip onOpen={open} />
      <MembershipDrawer isOpen={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
}

/** Nobody is offered a membership before it is known whether they have one. */
function useOffer(): 'open' | 'none' | 'unknown' {
  const member = useMember();
  const isMember = member.membershipType !== 'guest';
  const isLoaded = useMembershipContext(({ membershipDetailsLoaded }) => membershipDetailsLoaded);
  const isGuest = useCustomer(({ atgProfile, isAuthenticated }) => isAuthenticated && !atgProfile);
  if (isForStoresOnly(member)) return 'none';
  if (isMember) return 'open';
  if (!areProgrammesOffered()) return 'none';
  return isLoaded || isGuest ? 'open' : 'unknown';
}
