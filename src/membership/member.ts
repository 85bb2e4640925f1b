import { useEffect } from 'react';
import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { logDanger } from '#/core/log/console';
import type { QfMembership } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { AtgUserIdSession } from '#/customer/storage/accessors';
import { keyValue } from '#/platform/keyValue';
import { type MembershipContextValue, useMembershipContext } from './MembershipContext';
import { useMembershipType } from './membershipType';
import { membershipTypeOf, type ProgrammeFacts } from './programmes';

/** What the customer shows at the till. */
export type Member = Pick<MembershipContextValue, 'membershipType' | 'employeeDetails'> & {
  /** The account's own record, with number and end; booksellers have none. */
  qfMembership?: QfMembership;
};

type KeptMember = ProgrammeFacts & { customerId: string; qfMembership?: QfMembership };

declare module '#/core/holders/createHolder' {
  interface Holders {
    keptMember: { kept: KeptMember | null };
  }
}

/** What the phone has kept of its customer's membership: nobody at a till can wait for the gateway. */
export const { Provider: KeptMemberProvider, useHolder: useKeptMember } = createHolder(
  'keptMember',
  () => ({ kept: null }),
  { useEffects: useKeeping },
);

const STORAGE_KEY = 'MEMBER';

function useKeeping() {
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  const membership = useCustomer((customer) => customer.membership);
  useEffect(() => {
    recall();
  }, []);
  useEffect(() => {
    if (profile?.atgUserId && membership.status === 'loaded') keep(profile.atgUserId, profile.membership.qfMembership);
  }, [profile, membership]);
}

function keep(customerId: string, qfMembership?: QfMembership) {
  const { rawMembershipType, employeeDetails, expirationDate } = useMembershipContext.getState();
  const kept: KeptMember = { customerId, qfMembership, rawMembershipType, employeeDetails, expirationDate };
  keyValue.set(STORAGE_KEY, JSON.stringify(kept)).catch(logFailure);
}

onCustomerLeaving(() => keyValue.remove(STORAGE_KEY).catch(logFailure));

async function recall() {
  const reading = Promise.all([keyValue.get(STORAGE_KEY), AtgUserIdSession.get()]);
  try {
    const [text, customerId] = await whileCustomerStays<(string | null)[]>(reading, () => []);
    const kept: KeptMember | null = JSON.parse(text ?? 'null');
    // The phone may have had no time to forget the one before.
    if (kept && kept.customerId === customerId) useKeptMember.setState({ kept });
  } catch (error) {
    logFailure(error);
  }
}

const logFailure = (error: unknown) => logDanger(`The member's card can't be kept: ${error}`);

/** The member as the gateway tells of them and, until it has, as the phone has kept them. */
export function useMember(): Member {
  const membershipType = useMembershipType();
  const employeeDetails = useMembershipContext((membership) => membership.employeeDetails);
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  const isKnown = useCustomer(({ membership }) => Boolean(membership.data));
  const isReturning = useCustomer((customer) => customer.isReturning);
  const kept = useKeptMember((member) => member.kept);

  const record = profile?.membership.qfMembership;
  // The sign-in tells already whether they still have this card, and until when.
  const isStillTheirs = kept?.customerId === profile?.atgUserId && kept?.qfMembership?.memberId === record?.memberId;
  if (!kept || isKnown || !(isReturning || isStillTheirs)) {
    return { membershipType, employeeDetails, qfMembership: record };
  }
  const { expirationDate } = record ?? kept;
  return {
    membershipType: membershipTypeOf({ ...kept, expirationDate }),
    employeeDetails: kept.employeeDetails,
    qfMembership: record ?? kept.qfMembership,
  };
}
