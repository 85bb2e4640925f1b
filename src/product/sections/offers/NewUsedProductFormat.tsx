import type { NewUsedOffer } from '#/product/records';

export type NewUsedProductFormatProps = {
  availableFormats: readonly NewUsedOffer[];
  selectedFormat?: NewUsedOffer;
  onPress: (offer: NewUsedOffer) => void;
};

export function NewUsedProductFormat(_: NewUsedProductFormatProps) {
  return null;
}
