import { monthFirst } from '#/core/dates/dates';
import type { EmployeeDetails } from '#/customer/account/accountCalls';

export type MembershipType = 'guest' | 'legacy' | 'legacyRewards' | 'premium' | 'rewards' | 'employee';

export type ProgrammeFacts = {
  rawMembershipType?: { id: string; description: string };
  employeeDetails?: EmployeeDetails;
  expirationDate?: string;
};

type Programme = {
  running: MembershipType;
  /** What is left of it when it has run out. */
  left: MembershipType;
  /** How the analytics services call it then. */
  expired?: string;
};

/** What a programme makes of a customer, by its code at the gateway. */
const PROGRAMMES: Record<string, Programme> = {
  '14': { running: 'legacy', left: 'guest', expired: 'expiredLegacy' },
  '16': { running: 'premium', left: 'rewards', expired: 'expiredPremium' },
  '17': { running: 'legacyRewards', left: 'rewards', expired: 'expiredLegacyRewards' },
  '18': { running: 'premium', left: 'rewards', expired: 'expiredPremium' },
  '19': { running: 'rewards', left: 'rewards' },
};

const NONE: Programme = { running: 'guest', left: 'guest' };

const programmeOf = ({ rawMembershipType }: ProgrammeFacts) => PROGRAMMES[rawMembershipType?.id ?? ''] ?? NONE;
export const hasEnded = ({ expirationDate }: Pick<ProgrammeFacts, 'expirationDate'>) =>
  Boolean(expirationDate && !isAhead(expirationDate));

const worksHere = ({ employeeDetails }: ProgrammeFacts) =>
  employeeDetails?.status === 'A' && Boolean(employeeDetails.employeeCardNumber || employeeDetails.employeeDiscountId);

export function membershipTypeOf(facts: ProgrammeFacts): MembershipType {
  if (worksHere(facts)) return 'employee';
  const { running, left } = programmeOf(facts);
  return hasEnded(facts) ? left : running;
}

/** What the analytics services call a programme that has run out; undefined for any other. */
export const expiredTypeOf = (facts: ProgrammeFacts) =>
  !worksHere(facts) && hasEnded(facts) ? programmeOf(facts).expired : undefined;

/** Reads a date of the gateway in the phone's time zone. */
function isAhead(text: string) {
  const [month = Number.NaN, day, year = Number.NaN, ...time] = monthFirst(text).split(/\D+/).map(Number);
  return new Date(year, month - 1, day, ...time).getTime() >= Date.now();
}
