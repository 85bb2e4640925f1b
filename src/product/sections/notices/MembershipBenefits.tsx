export type MembershipBenefitsProps = {
  /** Markup. */
  benefitsText: string;
  /** Digital products earn nothing. */
  isElectronic: boolean;
};

export function MembershipBenefits(_: MembershipBenefitsProps) {
  return null;
}
