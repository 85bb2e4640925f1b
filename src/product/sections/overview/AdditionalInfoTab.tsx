export type AdditionalInfoTabProps = { title: string; onPress: () => void };

export function AdditionalInfoTab(_: AdditionalInfoTabProps) {
  return null;
}
