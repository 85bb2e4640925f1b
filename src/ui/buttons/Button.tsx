/*
 * Draws a button from its look and label and makes a burst of presses act once. The text style and
 * paddings are settled first, because the spinner's colour, the touch area and the room for the
 * spinner follow from them. An outer row then places the button in its parent, while the
 * `Touchable` inside takes the presses and carries the look.
 */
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
import { settlePaddings } from '#/ui/theme/paddings';
import { theme } from '#/ui/theme/theme';
import { Anchor } from './Anchor';
import { ButtonSpinner, besideSpinner } from './ButtonSpinner';
import { areaStyle, type ButtonLook, labelColor } from './buttonLook';
import { Touchable } from './Touchable';
import { touchAreaOf } from './touchArea';
import { useLeadingEdge } from './useLeadingEdge';

/** Presses that follow one another faster than this (in milliseconds) count as one. */
export const BUTTON_DEBOUNCE_DELAY = 1000;

/** A row with an icon reaches so far into the padding of a filled button. */
const ICON_OVERHANG = 8;

export type ButtonProps = ButtonLook &
  Pick<
    AccessibilityProps,
    'accessible' | 'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState'
  > & {
    accessibilityIgnoresInvertColors?: boolean;
    /** The label: a text or, with `icon`, any content. */
    children?: ReactNode;
    /**
     * Without it the button takes no presses and doesn't fade at a touch.
     */
    onPress?: TouchableOpacityProps['onPress'];
    /**
     * Picks the theme's typography, whose font size also decides how far the touch area reaches
     * beyond the label.
     */
    size?: 'small' | 'regular';
    icon?: boolean;
    /** Full width. */
    maxWidth?: boolean;
    center?: boolean;
    end?: boolean;
    textStyle?: StyleProp<TextStyle>;
    /** Replaces the theme's text style and `textStyle`. */
    overrideTextStyle?: StyleProp<TextStyle>;
    /** Any value keeps the label's letters as they are instead of in capitals. */
    textTransform?: string | boolean;
    /**
     * Goes to the pressable area, on top of the look. Its paddings count for the touch area and
     * for whether the label makes way.
     */
    style?: StyleProp<ViewStyle>;
    /**
     * Also tells one button from another that takes its place in the tree: with a new `testID`,
     * the wait of the former button doesn't hold the new one back for its full length.
     */
    testID?: string;
    /** Names a label that is a text. */
    textTestID?: string;
  };

export function Button(props: ButtonProps) {
  const { children, onPress, variant, flex, center, end, isAnchor, testID = '' } = props;
  const { width } = useResponsiveDimensions();
  // The hook is called at each drawing, with or without an action, as the rules of hooks demand.
  const press = useLeadingEdge(onPress ?? (() => {}), BUTTON_DEBOUNCE_DELAY, testID);

  const isContained = variant === 'contained';
  const isFullWidth = props.maxWidth || isAnchor || props.large;
  const typography = theme.typography.button[props.size ?? 'regular'];
  const textStyle: StyleProp<TextStyle> = props.overrideTextStyle ?? [typography, props.textStyle];
  // The label's colour as it ends up, since a text style may override that of the look. The
  // spinner of a contained button takes it over.
  const ink = StyleSheet.flatten([{ color: labelColor(props) }, textStyle])?.color;
  // The caller's style comes last and so wins. The paddings have to be settled into single sides
  // here, because `paddingRight` and the touch area read them that way.
  const area = settlePaddings([areaStyle(props), props.style]);
  // A bare text mostly ends where the page does, or at another button.
  const hasWay = Boolean(props.icon || isFullWidth || center || area.paddingRight);
  // The label moves 10 to the right, half of the spinner's 14 and the gap of 6, so that both stand
  // in the middle together. Without way the label stays and the spinner moves 10 further left.
  const makingWay = props.showSpinner && hasWay && besideSpinner;

  // Being a row, the outer view leaves the button as narrow as its content unless a full width is
  // asked for.
  const button = (
    <View
      accessible={false}
      style={[
        styles.row,
        isFullWidth && styles.fullWidth,
        flex && styles.flex,
        (center || isAnchor) && styles.center,
        end && styles.end,
      ]}
      testID={testID}
    >
      <Touchable
        accessible={props.accessible}
        accessibilityHint={props.accessibilityHint}
        accessibilityIgnoresInvertColors={props.accessibilityIgnoresInvertColors}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole={props.accessibilityRole}
        accessibilityState={props.accessibilityState}
        disabled={props.disabled}
        hitSlop={props.icon ? 8 : touchAreaOf(typography.fontSize, area)}
        onPress={onPress && !props.showSpinner ? press : undefined}
        style={[
          isFullWidth && styles.fullWidth,
          isFullWidth && device.isTablet && { maxWidth: TABLET_BUTTON_MAXWIDTH(width) },
          area,
        ]}
        testID={testID}
      >
        <ButtonSpinner
          color={isContained ? ink : theme.palette.grey2}
          hasWay={hasWay}
          isSpinning={props.showSpinner}
          overhang={props.icon && isContained ? ICON_OVERHANG : 0}
        />
        {props.icon ? (
          <View style={[styles.icon, isContained && styles.containedIcon, makingWay]}>{children}</View>
        ) : (
          <Text
            style={[
              styles.label,
              !props.textTransform && styles.capitals,
              variant !== 'outlined' && styles.centeredLabel,
              { color: labelColor(props) },
              textStyle,
              makingWay,
            ]}
            testID={props.textTestID}
          >
            {children}
          </Text>
        )}
      </Touchable>
    </View>
  );
  // The anchor lies over the whole parent and lets touches beside the button through.
  return isAnchor ? <Anchor>{button}</Anchor> : button;
}

/**
 * The negative margin of a contained icon and the spinner's overhang share one constant: if they
 * differed, the spinner would no longer line up with the content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fullWidth: { width: '100%' },
  flex: { flex: 1 },
  center: { alignSelf: 'center', justifyContent: 'center' },
  end: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  icon: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  containedIcon: { margin: -ICON_OVERHANG },
  label: { flexShrink: 1 },
  capitals: { textTransform: 'uppercase' },
  centeredLabel: { textAlign: 'center' },
});
