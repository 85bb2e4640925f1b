import { nodeConfig } from '#/core/config/remoteConfig';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { type CustomerState, customerId, useCustomer } from '#/customer/customer';
import { useMembershipContext } from './MembershipContext';
import { expiredTypeOf, type MembershipType, membershipTypeOf, type ProgrammeFacts } from './programmes';

/** Whoever has a card. */
export type MemberType = Exclude<MembershipType, 'guest'>;

/** Where customers see their membership, as the analytics services name it. */
export type MemberPlace = 'Membership Drawer' | 'Account Page';

export const useMembershipType = () => useMembershipContext(membershipTypeOf);

/** The same as the gateway has it now; undefined when it can't be had. */
export async function loadMembershipType() {
  await fetchAtgAccountDetails();
  const isFresh = useCustomer.getState().membership.status === 'loaded';
  return isFresh ? membershipTypeOf(useMembershipContext.getState()) : undefined;
}

/** Whether nobody is signed in now. */
export const isGuest = () => !customerId();

/**
 * Nobody is invited to a membership while it isn't known whether they have one. Without a session it isn't even known whether
 * somebody is a guest.
 */
export const isMembershipKnown = ({ atgProfile, isAuthenticated, membership }: CustomerState) =>
  atgProfile ? Boolean(membership.data) : isAuthenticated;

/** Of the booksellers' cards, only those that begin with 2 count in the web store. */
export const isForStoresOnly = (membership: ProgrammeFacts) =>
  membershipTypeOf(membership) === 'employee' && !membership.employeeDetails?.employeeCardNumber?.startsWith('2');

/** Premium membership and rewards are on offer. */
export const areProgrammesOffered = () => nodeConfig().enableNewMembership === true;

/** Whether the customer is told what members get. With the new programmes everybody is. */
export const useSeesMemberOffers = () =>
  useMembershipContext(
    (membership) => areProgrammesOffered() || !['guest', 'legacy'].includes(membershipTypeOf(membership)),
  );

/** How the analytics services name the customer's membership. They go on to hear of one that has run out. */
export function getMemberType() {
  const membership = useMembershipContext.getState();
  const type = membershipTypeOf(membership);
  const expired = expiredTypeOf(membership) ?? membership.expiredMembershipType;
  return expired || (type === 'guest' && !isGuest() ? 'non-member' : type);
}
