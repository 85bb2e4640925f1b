import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { device } from '#/platform/device';
import { Text } from '#/ui/text/Text';
import { TABLET_BUTTON_MAXWIDTH, useResponsiveDimensions } from '#/ui/theme/metrics';
import { useTheme } from '#/ui/theme/ThemeProvider';
import type { Theme } from '#/ui/theme/theme';
import { ButtonSpinner } from './ButtonSpinner';
import { Touchable } from './Touchable';
import { useLeadingEdge } from './useLeadingEdge';

/** Presses that follow one another faster than this (in milliseconds) count as one. */
export const BUTTON_DEBOUNCE_DELAY = 1000;

export type ButtonProps = Pick<
  AccessibilityProps,
  'accessible' | 'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState'
> & {
  /** The label: a text or, with `icon`, any content. */
  children?: ReactNode;
  onPress?: TouchableOpacityProps['onPress'];
  /** Anything but "outlined" and "contained" gives a plain text button. */
  variant?: 'outlined' | 'contained' | (string & {});
  size?: 'small' | 'regular';
  icon?: boolean;
  disabled?: boolean;
  /** Shows a spinner; meanwhile the button takes no presses. */
  showSpinner?: boolean;
  selected?: boolean;
  isError?: boolean;
  linkGreen?: boolean;
  /** Floats at the bottom of its parent. The content above needs `withAnchor` of the scroll container. */
  isAnchor?: boolean;
  /** As wide and tall as an anchored button, but in the flow. */
  large?: boolean;
  /** A contained button in full width keeps the height of its label. */
  isFixHeight?: boolean;
  /** Full width. */
  maxWidth?: boolean;
  flex?: boolean;
  center?: boolean;
  end?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the theme's text style and `textStyle`. */
  overrideTextStyle?: StyleProp<TextStyle>;
  /** Any value keeps the label's letters as they are instead of in capitals. */
  textTransform?: string | boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityIgnoresInvertColors?: boolean;
};

export function Button(props: ButtonProps) {
  const { children, disabled = false, showSpinner = false, icon, textTransform, size, testID = '' } = props;
  const theme = useTheme();
  const { width } = useResponsiveDimensions();
  const press = useLeadingEdge(props.onPress ?? (() => {}), BUTTON_DEBOUNCE_DELAY);

  const isContained = props.variant === 'contained';
  const isFullWidth = Boolean(props.maxWidth || props.isAnchor || props.large);
  const textStyle = props.overrideTextStyle ?? [theme.typography.button[size ?? 'regular'], props.textStyle];

  return (
    <View accessible={false} style={wrapperStyle(props, isFullWidth)} testID={testID}>
      <Touchable
        accessible={props.accessible}
        accessibilityHint={props.accessibilityHint}
        accessibilityIgnoresInvertColors={props.accessibilityIgnoresInvertColors}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole={props.accessibilityRole ?? 'button'}
        accessibilityState={props.accessibilityState}
        disabled={disabled}
        onPress={props.onPress && !showSpinner ? press : undefined}
        style={[
          lookStyle(props, theme),
          isFullWidth && styles.fullWidth,
          isFullWidth && device.isTablet && { maxWidth: TABLET_BUTTON_MAXWIDTH(width) },
          props.style,
        ]}
        testID={testID}
      >
        {icon ? (
          <View style={[styles.iconRow, isContained && styles.containedIconRow]}>{children}</View>
        ) : (
          <Text
            style={[
              !textTransform && styles.capitals,
              props.variant !== 'outlined' && styles.centeredText,
              { color: labelColor(props, theme) },
              textStyle,
            ]}
          >
            {children}
          </Text>
        )}
        <ButtonSpinner isSpinning={showSpinner} isOnFilledButton={isContained} />
      </Touchable>
    </View>
  );
}

function wrapperStyle({ flex, center, end, isAnchor }: ButtonProps, isFullWidth: boolean): StyleProp<ViewStyle> {
  return [
    styles.wrapper,
    isFullWidth && styles.fullWidth,
    flex && styles.flex,
    (center || isAnchor) && styles.center,
    end && styles.end,
    isAnchor && styles.anchor,
  ];
}

function lookStyle(props: ButtonProps, theme: Theme): StyleProp<ViewStyle> {
  const { variant, selected, isFixHeight } = props;
  const { palette } = theme;
  const isOff = props.disabled || props.showSpinner;
  const isPadded = props.isAnchor || props.large;

  const base: StyleProp<ViewStyle> = [styles.touchable, props.flex && styles.flex, isPadded && styles.padded];
  // The shadow lies under the button itself: on a tablet the anchored strip is wider than its button.
  const anchor = props.isAnchor && theme.boxShadow.button;

  if (variant === 'contained') {
    const backgroundColor = isOff ? palette.disabledGrey : palette.primaryGreen;
    return [base, isFixHeight && styles.unpadded, anchor, styles.rounded, { backgroundColor }];
  }
  if (variant === 'outlined') {
    return [
      !isPadded && styles.outlinedPadding,
      base,
      anchor,
      styles.rounded,
      selected
        ? { backgroundColor: palette.grey5 }
        : { backgroundColor: palette.white, borderWidth: 1, borderColor: borderColor(props, theme) },
      isOff && styles.faded,
    ];
  }
  return [base, anchor, isOff && styles.faded];
}

function borderColor({ isError, linkGreen }: ButtonProps, { palette }: Theme) {
  if (isError) return palette.supportingError;
  return linkGreen ? palette.linkGreen : palette.grey2;
}

function labelColor({ variant, selected, isError, linkGreen }: ButtonProps, { palette }: Theme) {
  if (variant === 'outlined' && selected) return palette.grey2;
  if (isError) return palette.supportingError;
  if (linkGreen) return palette.linkGreen;
  return variant === 'contained' ? palette.white : palette.grey1;
}

const styles = StyleSheet.create({
  wrapper: { flexDirection: 'row' },
  flex: { flex: 1 },
  center: { alignSelf: 'center', justifyContent: 'center' },
  end: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  anchor: { position: 'absolute', bottom: 16, left: 16, right: 16, width: 'auto' },
  fullWidth: { width: '100%' },
  touchable: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: 2 },
  padded: { padding: 16 },
  unpadded: { padding: 0 },
  outlinedPadding: { paddingVertical: 8, paddingHorizontal: 16 },
  faded: { opacity: 0.5 },
  iconRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  containedIconRow: { margin: -8 },
  capitals: { textTransform: 'uppercase' },
  centeredText: { textAlign: 'center' },
});
