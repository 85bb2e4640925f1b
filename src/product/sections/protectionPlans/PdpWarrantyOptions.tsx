import type { ProtectionPlan } from '#/product/records';

export type PdpWarrantyOptionsProps = {
  protectionPlans?: readonly ProtectionPlan[];
  selectedProtectionPlan?: ProtectionPlan;
  /** Called without a plan to take the choice back. */
  setSelectedProtectionPlan: (plan?: ProtectionPlan) => void;
  /** A press on a plan adds it at once, so none is shown as chosen. */
  isCartPage?: boolean;
};

export function PdpWarrantyOptions(_: PdpWarrantyOptionsProps) {
  return null;
}
