import { Text } from '#/ui/text/Text';

export type SelectOption = { value: string; label?: string; selected?: boolean };

export type SelectProps = {
  /** Shown until something is chosen; also the title of the list. */
  label?: string;
  data: SelectOption[];
  onChange: (value: string) => void;
  /** The choice at first: an option, its value, or a list whose first option counts. */
  intialValue?: SelectOption | SelectOption[] | string | null;
  formId?: string;
  formFieldId?: string;
  testID?: string;
};

export function Select({ label }: SelectProps) {
  return <Text>{label}</Text>;
}
