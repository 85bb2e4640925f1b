/*
 * Draws a rounded choice straight on `Touchable`, without the wait of `Button`, so that quick
 * presses in a row each count. Whether it is selected is up to the parent, which has to draw it
 * again after a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { Touchable, type TouchableProps } from './Touchable';

type PillProps = Pick<TouchableProps, 'accessibilityLabel' | 'accessibilityState' | 'onPress' | 'testID'> & {
  text: string;
  /**
   * Changes the looks alone. What a screen reader is told comes from `accessibilityState`, which
   * the caller gives along with it.
   */
  isSelected: boolean;
  /** As a selected one usually is. */
  isBold?: boolean;
  /** Stands behind the text. */
  icon?: ReactNode;
  textTestID?: string;
};

/** A choice among several that stand in a row. */
export const Pill = ({ text, isSelected, isBold = isSelected, icon, textTestID, ...press }: PillProps) => (
  <Touchable {...press} hitSlop={4} style={[styles.pill, isSelected && styles.selected]}>
    <Text style={[styles.text, isBold && styles.bold]} testID={textTestID}>
      {text}
    </Text>
    {icon}
  </Touchable>
);

const { palette, spacing, typography } = theme;

/**
 * The radius is half the least height, which makes the ends round. With a `hitSlop` of 4 above and
 * below, 32 becomes 40 for a finger.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(0.75),
    minHeight: 32,
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: palette.grey5,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.lightDisabledGrey },
  text: { ...typography.body2, flexShrink: 1, color: palette.grey1 },
  bold: { ...typography.subTitle2, color: palette.grey1 },
});
