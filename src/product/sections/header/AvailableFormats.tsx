import type { FormatOption } from '#/product/records';

export type AvailableFormatsProps = {
  availableFormats: readonly FormatOption[];
  selectedFormat?: FormatOption;
  onPress: (format: FormatOption) => void;
};

export function AvailableFormats(_: AvailableFormatsProps) {
  return null;
}
