import { nodeConfig } from '#/core/config/remoteConfig';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { type CustomerState, useCustomer } from '#/customer/customer';
import { type MembershipContextValue, useMembershipContext } from './MembershipContext';
import type { MembershipType } from './programmes';

/** Whoever has a card. */
export type MemberType = Exclude<MembershipType, 'guest'>;

/** Where customers see their membership, as the analytics services name it. */
export type MemberPlace = 'Membership Drawer' | 'Account Page';

export const useMembershipType = () => useMembershipContext(({ membershipType }) => membershipType);

/** The same as the gateway has it now; undefined when it can't be had. */
export async function loadMembershipType() {
  await fetchAtgAccountDetails();
  const isFresh = useCustomer.getState().membership.status === 'loaded';
  return isFresh ? useMembershipContext.getState().membershipType : undefined;
}

/** Whether nobody is signed in now. */
export const isGuest = () => useMembershipContext.getState().isGuest;

/**
 * Nobody is invited to a membership while it isn't known whether they have one. Without a session it isn't even known whether
 * somebody is a guest.
 */
export const isMembershipKnown = ({ atgProfile, isAuthenticated, membership }: CustomerState) =>
  atgProfile ? Boolean(membership.data) : isAuthenticated;

/** Of the booksellers' cards, only those that begin with 2 count in the web store. */
export const isForStoresOnly = ({
  membershipType,
  employeeDetails,
}: Pick<MembershipContextValue, 'membershipType' | 'employeeDetails'>) =>
  membershipType === 'employee' && !employeeDetails?.employeeCardNumber?.startsWith('2');

/** Premium membership and rewards are on offer. */
export const areProgrammesOffered = () => nodeConfig().enableNewMembership === true;

/** Whether the customer is told what members get. With the new programmes everybody is. */
export const useSeesMemberOffers = () =>
  useMembershipContext(({ membershipType }) => areProgrammesOffered() || !['guest', 'legacy'].includes(membershipType));

/** How the analytics services name the customer's membership. They go on to hear of one that has run out. */
export function getMemberType() {
  const { membershipType, expiredMembershipType, isGuest } = useMembershipContext.getState();
  return expiredMembershipType || (membershipType === 'guest' && !isGuest ? 'non-member' : membershipType);
}
