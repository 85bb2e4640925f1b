/*
 * Draws two named halves over a sliding knob; a tap anywhere on them asks for the other value. The
 * parent owns the value: `onValueChange` reports the wish, and once `activeValue` changes, the new
 * offset makes the effect slide the knob. The text colours follow in the render itself, without
 * animation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type TitledSwitchProps<Value> = {
  /** What the left and the right half stand for. */
  values: readonly [Value, Value];
  /**
   * Both texts serve as React keys below, so they must differ.
   */
  leftText: string;
  rightText: string;
  activeValue: Value;
  /** Called with the other value. The switch moves when `activeValue` does. */
  onValueChange: (value: Value) => void;
  accessibilityLabel?: string;
};

/**
 * Width of a half and of the knob, and so also the way the knob travels.
 */
const HALF_WIDTH = 80;

/** A switch between two named values. */
export function TitledSwitch<Value extends string | boolean>(props: TitledSwitchProps<Value>) {
  const { values, leftText, rightText, activeValue, onValueChange, accessibilityLabel } = props;
  // 0 or 1, or -1 when `activeValue` is neither of the two. At -1 the knob stands at the right, no
  // text is highlighted and a tap does nothing.
  const position = values.indexOf(activeValue);
  const offset = position === 0 ? 0 : HALF_WIDTH;
  // The offset counts as the start value on the first render only, so the knob appears in its
  // place; later moves come from the effect.
  const knobOffset = useSharedValue(offset);
  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: knobOffset.get() }] }));
  useEffect(() => {
    knobOffset.set(withTiming(offset, { duration: 200 }));
  }, [offset, knobOffset]);

  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={() => position >= 0 && onValueChange(values[position === 0 ? 1 : 0])}
      style={styles.outline}
    >
      <Animated.View style={[styles.knob, knobStyle]} />
      {[leftText, rightText].map((text, half) => (
        <View key={text} style={styles.half}>
          <Text style={[styles.text, half === position && styles.activeText]}>{text}</Text>
        </View>
      ))}
    </Touchable>
  );
}

const { palette, typography } = theme;

/**
 * The border lies inside the outline's size: 2 * 80 + 2 = 162 leaves 160 for the halves, and 34 -
 * 2 = 32 is the knob's height.
 */
const styles = StyleSheet.create({
  outline: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    width: 2 * HALF_WIDTH + 2,
    height: 34,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: palette.grey4,
    backgroundColor: palette.white,
  },
  knob: {
    position: 'absolute',
    width: HALF_WIDTH,
    height: 32,
    borderRadius: 16,
    backgroundColor: palette.disabledGrey,
  },
  half: { width: HALF_WIDTH, alignItems: 'center', justifyContent: 'center' },
  text: { ...typography.subTitle2, color: palette.grey2 },
  activeText: { color: palette.grey1 },
});
