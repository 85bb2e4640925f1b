import type { DELIVERY_OPTIONS } from '#/product/constants';
import type { ProtectionPlan } from '#/product/records';

export type ProtectionPlanDetailsProps = {
  shouldOpenModal: boolean;
  closeWarrantyModal: () => void;
  /** The shortest first. */
  protectionPlans: readonly ProtectionPlan[];
  selectedProtectionPlan?: ProtectionPlan;
  /** A plan that the sheet itself proposes isn't confirmed yet: the customer may leave for the terms. */
  setSelectedProtectionPlan: (plan?: ProtectionPlan, isConfirmed?: boolean) => void;
  addToCart: (option: DELIVERY_OPTIONS, withPlan?: boolean) => void;
  selectedDeliveryOption?: DELIVERY_OPTIONS;
};

export function ProtectionPlanDetails(_: ProtectionPlanDetailsProps) {
  return null;
}
