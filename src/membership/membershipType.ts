import { nodeConfig } from '#/core/config/remoteConfig';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { type CustomerState, customerId, useCustomer } from '#/customer/customer';
import { type MembershipContextValue, useMembershipContext } from './MembershipContext';

export type MembershipType = 'guest' | 'legacy' | 'legacyRewards' | 'premium' | 'rewards' | 'employee';

/** Whoever has a card. */
export type MemberType = Exclude<MembershipType, 'guest'>;

/** Where customers see their membership, as the analytics services name it. */
export type MemberPlace = 'Membership Drawer' | 'Account Page';

/** What a programme makes of a customer, and what is left of it when it has run out. */
const PROGRAMMES: Record<string, [MembershipType, MembershipType]> = {
  '14': ['legacy', 'guest'],
  '16': ['premium', 'rewards'],
  '17': ['legacyRewards', 'rewards'],
  '18': ['premium', 'rewards'],
  '19': ['rewards', 'rewards'],
};

type MembershipFacts = Pick<MembershipContextValue, 'employeeDetails' | 'expirationDate' | 'rawMembershipType'>;

export function membershipTypeOf({ employeeDetails, expirationDate, rawMembershipType }: MembershipFacts) {
  const { status, employeeCardNumber, employeeDiscountId } = employeeDetails ?? {};
  if (status === 'A' && (employeeCardNumber || employeeDiscountId)) return 'employee';
  const [running, left] = PROGRAMMES[rawMembershipType?.id ?? ''] ?? ['guest', 'guest'];
  return expirationDate && !isAhead(expirationDate) ? left : running;
}

/** Reads "12/31/2027 23:59:59" in the phone's time zone. */
export function isAhead(text: string) {
  const [month = Number.NaN, day, year = Number.NaN, ...time] = text.split(/\D+/).map(Number);
  return new Date(year, month - 1, day, ...time).getTime() >= Date.now();
}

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
export const isForStoresOnly = (membership: MembershipFacts) =>
  membershipTypeOf(membership) === 'employee' && !membership.employeeDetails?.employeeCardNumber?.startsWith('2');

/** Premium membership and rewards are on offer. */
export const areProgrammesOffered = () => nodeConfig().enableNewMembership === true;

/** Whether the customer is told what members get. With the new programmes everybody is. */
export const useSeesMemberOffers = () =>
  useMembershipContext(
    (membership) => areProgrammesOffered() || !['guest', 'legacy'].includes(membershipTypeOf(membership)),
  );

const EXPIRED: Record<string, string> = {
  '14': 'expiredLegacy',
  '16': 'expiredPremium',
  '17': 'expiredLegacyRewards',
  '18': 'expiredPremium',
};

/** How the analytics services name the customer's membership. */
export function getMemberType() {
  const membership = useMembershipContext.getState();
  const { rawMembershipType, expirationDate } = membership;
  const type = membershipTypeOf(membership);
  const hasExpired = type !== 'employee' && expirationDate && !isAhead(expirationDate);
  const expired = hasExpired ? EXPIRED[rawMembershipType?.id ?? ''] : undefined;
  return expired ?? (type === 'guest' && !isGuest() ? 'non-member' : type);
}
