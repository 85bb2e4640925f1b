import { StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';

const isIos = phoneSystem === 'ios';

type ButtonSpinnerProps = {
  isSpinning?: boolean;
  isOnFilledButton: boolean;
};

/** A button's small spinner, in the place of the label. On iOS it is always there and hides while it stands still. */
export function ButtonSpinner({ isSpinning = false, isOnFilledButton }: ButtonSpinnerProps) {
  if (!isIos && !isSpinning) return null;

  const androidColor = isOnFilledButton ? theme.palette.white : theme.palette.grey2;
  return (
    <View style={styles.box}>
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
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { transform: [{ scale: isIos ? 1.2 : 1.4 }] },
});
