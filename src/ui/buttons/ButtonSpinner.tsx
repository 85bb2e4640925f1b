import { StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';

const isIos = phoneSystem === 'ios';

type ButtonSpinnerProps = {
  isSpinning?: boolean;
  isOnFilledButton: boolean;
  /** The button has room for it beside the label; otherwise it takes the label's place. */
  isBesideLabel: boolean;
};

/** A button's small spinner. On iOS it is always there and hides while it stands still. */
export function ButtonSpinner({ isSpinning = false, isOnFilledButton, isBesideLabel }: ButtonSpinnerProps) {
  if (!isIos && !isSpinning) return null;

  const androidColor = isOnFilledButton ? theme.palette.white : theme.palette.grey2;
  return (
    <View style={[styles.box, isBesideLabel ? styles.atLeftEdge : styles.inTheMiddle]}>
      <Spinner
        accessibilityLabel={isSpinning ? 'loading' : ' '}
        animating={isSpinning}
        aria-hidden={!isSpinning}
        color={isIos ? undefined : androidColor}
        size="small"
        style={styles.spinner}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  atLeftEdge: { left: isIos ? 20 : 16, width: 0 },
  inTheMiddle: { left: 0, right: 0 },
  spinner: { transform: [{ scale: isIos ? 1.2 : 1.4 }] },
});
