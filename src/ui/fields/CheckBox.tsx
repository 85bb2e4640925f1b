import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { Focusable } from './formTypes';
import { RadioButton, type RadioButtonProps } from './RadioButton';
import { useFocusTarget } from './useFocusTarget';

type CheckBoxProps = Pick<RadioButtonProps, 'accessibilityHint' | 'testID' | 'iconTestID'> & {
  value: boolean;
  onChange: (value: boolean) => void;
  inputRef?: (control: Focusable | null) => void;
  /** What the customer agrees to. */
  children: ReactNode;
  /**
   * What a screen reader calls the box, for a text with links in it. The text stands beside the box then, where its links
   * can be opened; otherwise it is the box's name.
   */
  label?: string;
  textTestID?: string;
  /** Names box and text together, where they stand beside each other. */
  rowTestID?: string;
};

/** A box to tick beside a text. */
export function CheckBox(props: CheckBoxProps) {
  const { value, onChange, inputRef, children, label, textTestID, rowTestID, ...boxProps } = props;
  const box = useFocusTarget(inputRef);
  const toggle = () => onChange(!value);
  const text = (
    <Text style={[styles.text, label !== undefined && styles.beside]} testID={textTestID}>
      {children}
    </Text>
  );
  const control = { ...boxProps, checkboxStyle: true, onPress: toggle, ref: box, selected: value };
  if (label === undefined) return <RadioButton {...control}>{text}</RadioButton>;
  return (
    <Touchable accessibilityRole="none" accessible={false} onPress={toggle} style={styles.row} testID={rowTestID}>
      <RadioButton {...control} accessibilityLabel={label} />
      {text}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  // Its first line stands at the middle of the box.
  text: { ...theme.typography.body2, lineHeight: 20, marginTop: 2 },
  beside: { flex: 1 },
});
