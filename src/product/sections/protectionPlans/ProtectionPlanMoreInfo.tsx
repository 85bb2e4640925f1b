export type ProtectionPlanMoreInfoProps = { shouldOpenModal: boolean; closeWarrantyModal: () => void };

export function ProtectionPlanMoreInfo(_: ProtectionPlanMoreInfoProps) {
  return null;
}
