import { createRef, type RefObject } from 'react';
import { createHolder } from '#/core/holders/createHolder';
import { type Load, notLoaded } from '#/core/load';
import type { EmployeeDetails, MembershipRecord, Rewards } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import type { ToastHandle } from '#/ui/toasts/toasts';

type MembershipFacts = {
  rawMembershipType?: { id: string; description: string };
  employeeDetails?: EmployeeDetails;
  rewards?: Rewards;
  isVerified?: string;
  expirationDate?: string;
};

/** The customer's membership as the commerce gateway reports it. */
export type MembershipContextValue = MembershipFacts & {
  /** The toast host of the sheet that is open, so that a toast shows on top of it. */
  toastRef: RefObject<ToastHandle | null>;
  /** The membership couldn't be read, and nothing is known of it. */
  isMembershipInfoError: boolean;
  /** The home page's drawer with the member card and the benefits is open. */
  shouldShowMembershipBenefits: boolean;
  /** The first try to read it has ended. */
  membershipDetailsLoaded: boolean;
  updateMembershipType(type: MembershipFacts['rawMembershipType']): void;
  updateEmployeeDetails(employeeDetails?: EmployeeDetails): void;
  updateRewards(rewards?: Rewards): void;
  updateIsVerified(isVerified?: string): void;
  updateExpirationDate(expirationDate?: string): void;
  updateIsMembershipInfoError(isMembershipInfoError: boolean): void;
  setshouldShowMembershipBenefits(shouldShowMembershipBenefits: boolean): void;
  setMembershipDetailsLoaded(membershipDetailsLoaded: boolean): void;
  clearMembership(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    membership: MembershipContextValue;
  }
}

const noMembership: MembershipFacts = {
  rawMembershipType: undefined,
  employeeDetails: undefined,
  rewards: undefined,
  isVerified: undefined,
  expirationDate: undefined,
};

export const { Provider: MembershipContextProvider, useHolder: useMembershipContext } = createHolder(
  'membership',
  (set) => ({
    ...noMembership,
    toastRef: createRef(),
    isMembershipInfoError: false,
    shouldShowMembershipBenefits: false,
    membershipDetailsLoaded: false,
    updateMembershipType: (rawMembershipType) => set({ rawMembershipType }),
    updateEmployeeDetails: (employeeDetails) => set({ employeeDetails }),
    updateRewards: (rewards) => set({ rewards }),
    updateIsVerified: (isVerified) => set({ isVerified }),
    updateExpirationDate: (expirationDate) => set({ expirationDate }),
    updateIsMembershipInfoError: (isMembershipInfoError) => set({ isMembershipInfoError }),
    setshouldShowMembershipBenefits: (shouldShowMembershipBenefits) => set({ shouldShowMembershipBenefits }),
    setMembershipDetailsLoaded: (membershipDetailsLoaded) => set({ membershipDetailsLoaded }),
    clearMembership: () => set(noMembership),
  }),
);

/** What the customer's record says. */
const factsOf = ({ data }: Load<MembershipRecord>) => ({
  rawMembershipType: data?.membership?.termTypeVO,
  employeeDetails: data?.membership?.employee,
  rewards: data?.membership?.rewards,
  isVerified: data?.emailVerified,
  expirationDate: data?.membership?.expirationDate,
  isMembershipInfoError: data === null,
  membershipDetailsLoaded: data !== undefined,
});

useMembershipContext.setState(factsOf(useCustomer.getState().membership));
useCustomer.subscribe(({ membership }, before) => {
  const isOnItsWay = membership.status === 'loading' && membership !== notLoaded;
  if (membership !== before.membership && !isOnItsWay) useMembershipContext.setState(factsOf(membership));
});
