/*
 * Draws a field's label over the input at one of two heights and lets Reanimated move it between
 * them. The component keeps no state: the parent sets `isRaised`, and a change of it swaps the
 * style, which starts the transition.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** The label of a text field: lies where the text will stand, and makes room for it. */
export function FloatingLabel({ children, isRaised, color }: { children: string; isRaised: boolean; color: string }) {
  return (
    <Animated.Text
      accessibilityLabel={`${children}, edit field`}
      accessibilityRole="none"
      allowFontScaling={false}
      numberOfLines={1}
      pointerEvents="none"
      style={[styles.label, rising, isRaised ? styles.raised : styles.resting, { color }]}
      testID={`textField_label_${testIdOf(children)}`}
    >
      {children}
    </Animated.Text>
  );
}

const { body1, caption } = theme.typography;

/**
 * Names just what differs between `resting` and `raised`. The colour isn't listed, so an error
 * recolours the label at once.
 */
const rising: CSSTransitionProperties<TextStyle> = {
  transitionProperty: ['top', 'fontSize'],
  transitionDuration: 200,
  transitionTimingFunction: 'linear',
};

/**
 * Being absolute, the label takes no space in the layout; `left` and `right` repeat the side
 * padding of the input.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 16,
    right: 16,
    fontFamily: body1.fontFamily,
    letterSpacing: caption.letterSpacing,
  },
  resting: { top: theme.spacing(2.3), fontSize: body1.fontSize },
  raised: { top: theme.spacing(1), fontSize: caption.fontSize },
});
