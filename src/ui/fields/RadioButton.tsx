/*
 * Draws a pressable row of an icon and its content, and tells screen readers whether it is a radio
 * button or a check box. It holds no choice of its own: a press calls `onPress`, and the icon
 * changes when the parent passes another `selected`. CheckBox builds on it by setting
 * `checkboxStyle` and toggling its value in `onPress`.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type RadioButtonProps = {
  /** A text with `text`, else any content. */
  children?: ReactNode;
  onPress?: () => void;
  selected?: boolean;
  disabled?: boolean;
  /** A check box instead of a radio circle. */
  checkboxStyle?: boolean;
  /**
   * Wraps `children` in a Text that follows `disabled` in its colour. Without it the content keeps
   * its own styles, disabled or not.
   */
  text?: boolean;
  iconStyle?: 'small';
  /**
   * The spinner takes the icon's place at the icon's size, so the text beside it doesn't shift. It
   * doesn't block presses; that takes `disabled`.
   */
  showSpinner?: boolean;
  accessible?: boolean;
  accessibilityHint?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  iconTestID?: string;
  ref?: Ref<ViewInstance>;
};

/** A row to choose: a radio circle or a check box, and what it stands for. */
export function RadioButton(props: RadioButtonProps) {
  const { children, selected = false, disabled = false, checkboxStyle = false, showSpinner, testID } = props;
  // Without a `testID` the icon is named `checkBoxButton_`, for a radio circle too, while the row
  // falls back to `radioButtonComponent`.
  const { iconTestID = `checkBoxButton_${testID ?? ''}` } = props;
  const iconSize = props.iconStyle === 'small' ? 16 : 24;
  const { grey1, grey5 } = theme.palette;

  return (
    <Touchable
      accessible={props.accessible}
      accessibilityHint={props.accessibilityHint}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole={checkboxStyle ? 'checkbox' : 'radio'}
      accessibilityState={{ selected, checked: selected }}
      disabled={disabled}
      onPress={props.onPress}
      ref={props.ref}
      style={[styles.row, props.style]}
      testID={testID ?? 'radioButtonComponent'}
    >
      {showSpinner ? (
        <Spinner accessibilityLabel="loading" size="small" style={{ width: iconSize, height: iconSize }} />
      ) : (
        <Icon size={iconSize} source={iconOf(checkboxStyle, selected, disabled)} testID={iconTestID} />
      )}
      {props.text ? (
        <Text style={[theme.typography.subTitle1, styles.label, { color: disabled ? grey5 : grey1 }]}>{children}</Text>
      ) : (
        children !== undefined && (
          <View accessible={false} style={styles.content}>
            {children}
          </View>
        )
      )}
    </Touchable>
  );
}

/**
 * A disabled row still shows its choice: a ticked box gets `checkboxCheckedDisabled`, not the
 * empty one.
 */
function iconOf(isCheckbox: boolean, isSelected: boolean, isDisabled: boolean) {
  if (isCheckbox) {
    if (isSelected) return isDisabled ? icons.checkboxCheckedDisabled : icons.checkboxChecked;
    return isDisabled ? icons.checkboxUncheckedDisabled : icons.checkboxUnchecked;
  }
  if (isSelected) return isDisabled ? icons.radioSelectedDisabled : icons.radioSelected;
  return isDisabled ? icons.radioDeselectedDisabled : icons.radioDeselected;
}

/**
 * Icon and text align at the top, so the icon stays by the first line when a long text wraps. The
 * label's line height of 24 equals the normal icon size, which puts that line level with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { flex: 1, marginLeft: 16, lineHeight: 24 },
  content: { flex: 1, marginLeft: 8 },
});
