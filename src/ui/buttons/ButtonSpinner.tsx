import { type ColorValue, StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Spinner } from '#/ui/screens/Spinner';

const isIos = phoneSystem === 'ios';

type ButtonSpinnerProps = {
  isSpinning?: boolean;
  /** On Android. An iPhone's is always grey. */
  color?: ColorValue;
  /** So far the label reaches out of its place. */
  overhang?: number;
  /** The label makes way, with `besideSpinner`. */
  hasWay: boolean;
};

/**
 * A button's small spinner, in front of the label. It takes no room of its own: where a label can make way, both stand in the
 * middle together. On iOS it is always there and hides while it stands still.
 */
export function ButtonSpinner({ isSpinning = false, color, overhang = 0, hasWay }: ButtonSpinnerProps) {
  if (!isIos && !isSpinning) return null;

  return (
    <View style={[styles.place, { left: -overhang - (hasWay ? 0 : WAY) }]}>
      <Spinner
        accessibilityLabel={isSpinning ? 'loading' : ' '}
        animating={isSpinning}
        aria-hidden={!isSpinning}
        color={isIos ? undefined : color}
        size="small"
        style={styles.spinner}
      />
    </View>
  );
}

const DRAWN_SIZE = 20;
const SIZE = 14;
const GAP = 6;
const WAY = (SIZE + GAP) / 2;
/** Of a label's capital letters: a title on the same line goes by the foot of whatever comes first in the button. */
const LETTER_HEIGHT = 9;

const styles = StyleSheet.create({
  place: { width: 0, height: LETTER_HEIGHT },
  spinner: {
    position: 'absolute',
    top: (LETTER_HEIGHT - DRAWN_SIZE) / 2,
    left: -DRAWN_SIZE / 2 - GAP / 2,
    transform: [{ scale: SIZE / DRAWN_SIZE }],
  },
});

export const besideSpinner = { transform: [{ translateX: WAY }] };
