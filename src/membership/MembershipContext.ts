import { createRef, type RefObject } from 'react';
import { onCustomerLeaving } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { type Load, notLoaded } from '#/core/load';
import type { EmployeeDetails, MembershipRecord, Rewards } from '#/customer/account/accountCalls';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import type { ToastHandle } from '#/ui/toasts/toasts';
import { expiredTypeOf, type MembershipType, membershipTypeOf, type ProgrammeFacts } from './programmes';

type MembershipFacts = ProgrammeFacts & {
  rewards?: Rewards;
  /** The customer has confirmed the e-mail address. */
  isVerified: boolean;
};

/** What the account itself says, for those who ask here. */
const viewOf = (atgAccount?: AtgProfile) => ({
  atgAccount,
  isGuest: !atgAccount?.atgUserId,
  isNonMember: !atgAccount?.membership?.qfMembership,
  stampMultiplier: atgAccount?.stampMultiplier,
});

/** The customer's membership as the commerce gateway reports it. */
export type MembershipContextValue = MembershipFacts &
  ReturnType<typeof viewOf> & {
    /** What the facts make of the customer. It doesn't change by itself when the membership ends. */
    membershipType: MembershipType;
    /** The toast host of the sheet that is open, so that a toast shows on top of it. */
    toastRef: RefObject<ToastHandle | null>;
    /** The membership couldn't be read, and nothing is known of it. */
    isMembershipInfoError: boolean;
    /** How the analytics services call the programme that ran out last; empty when none has. */
    expiredMembershipType: string;
    /** The home page's drawer with the member card and the benefits is open. */
    shouldShowMembershipBenefits: boolean;
    /** The first try to read it has ended. */
    membershipDetailsLoaded: boolean;
    updateMembershipType(type: MembershipFacts['rawMembershipType']): void;
    updateEmployeeDetails(employeeDetails?: EmployeeDetails): void;
    updateRewards(rewards?: Rewards): void;
    /** "N" means no. */
    updateIsVerified(emailVerified?: string): void;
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
  isVerified: false,
  expirationDate: undefined,
};

/** Takes facts over, and judges all of them together. */
const learn = (news: Partial<MembershipFacts>) => (known: MembershipContextValue) => {
  const facts = { ...known, ...news };
  return {
    ...news,
    membershipType: membershipTypeOf(facts),
    expiredMembershipType: expiredTypeOf(facts) ?? known.expiredMembershipType,
  };
};

export const { Provider: MembershipContextProvider, useHolder: useMembershipContext } = createHolder(
  'membership',
  (set) => ({
    ...noMembership,
    ...viewOf(),
    membershipType: 'guest',
    toastRef: createRef(),
    isMembershipInfoError: false,
    expiredMembershipType: '',
    shouldShowMembershipBenefits: false,
    membershipDetailsLoaded: false,
    updateMembershipType: (rawMembershipType) => set(learn({ rawMembershipType })),
    updateEmployeeDetails: (employeeDetails) => set(learn({ employeeDetails })),
    updateRewards: (rewards) => set({ rewards }),
    updateIsVerified: (emailVerified) => set({ isVerified: emailVerified !== 'N' }),
    updateExpirationDate: (expirationDate) => set(learn({ expirationDate })),
    updateIsMembershipInfoError: (isMembershipInfoError) => set({ isMembershipInfoError }),
    setshouldShowMembershipBenefits: (shouldShowMembershipBenefits) => set({ shouldShowMembershipBenefits }),
    setMembershipDetailsLoaded: (membershipDetailsLoaded) => set({ membershipDetailsLoaded }),
    clearMembership: () => set(learn(noMembership)),
  }),
  { outlastsCustomer: true },
);

/** What the customer's record says. */
const factsOf = (data: MembershipRecord): MembershipFacts => ({
  rawMembershipType: data.membership?.termTypeVO,
  employeeDetails: data.membership?.employee,
  rewards: data.membership?.rewards,
  isVerified: data.emailVerified !== 'N',
  expirationDate: data.membership?.expirationDate,
});

const show = ({ data }: Load<MembershipRecord>) =>
  useMembershipContext.setState((known) => ({
    ...learn(data ? factsOf(data) : noMembership)(known),
    isMembershipInfoError: data === null,
    membershipDetailsLoaded: data !== undefined,
  }));

const showAccount = () => useMembershipContext.setState(viewOf(useCustomer.getState().atgProfile));

show(useCustomer.getState().membership);
showAccount();
useCustomer.subscribe(({ atgProfile, membership }, before) => {
  if (atgProfile !== before.atgProfile) showAccount();
  const isOnItsWay = membership.status === 'loading' && membership !== notLoaded;
  if (membership !== before.membership && !isOnItsWay) show(membership);
});

// The analytics services go on to hear of the programme that ran out last. Everything else goes with the customer.
onCustomerLeaving(() => {
  const { expiredMembershipType } = useMembershipContext.getState();
  useMembershipContext.setState({ ...useMembershipContext.getInitialState(), expiredMembershipType });
  showAccount();
});
