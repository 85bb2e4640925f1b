import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { Focusable } from './formTypes';
import { RadioButton } from './RadioButton';
import { useFocusTarget } from './useFocusTarget';

type CheckBoxProps = {
  value: boolean;
  onChange: (value: boolean) => void;
  inputRef?: (control: Focusable | null) => void;
  /** What the customer agrees to. */
  children: ReactNode;
  testID?: string;
  textTestID?: string;
};

/** A box to tick beside a text. */
export function CheckBox({ value, onChange, inputRef, children, testID, textTestID }: CheckBoxProps) {
  const box = useFocusTarget(inputRef);
  return (
    <RadioButton checkboxStyle onPress={() => onChange(!value)} ref={box} selected={value} testID={testID}>
      <Text style={styles.text} testID={textTestID}>
        {children}
      </Text>
    </RadioButton>
  );
}

const styles = StyleSheet.create({ text: { ...theme.typography.body2, lineHeight: 20 } });
