/*
 * Draws a bar that grows from one percentage to another when it appears or when its values change.
 * Values in the form slice of the store go before the props, which serve only where the slice has
 * none.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { progressSelector, resetProgress } from '#/core/store/formSlice';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** How far the customer has come, from one share of the whole to the next, such as "0%" and "30%". */
export function ProgressBar(props: { start: string; end: string }) {
  const { palette } = useTheme();
  const dispatch = useDispatch();
  const shared = useSelector(progressSelector);
  // parseFloat drops the percent sign, so "30%" becomes 30; the sign is put back in fillStyle.
  const start = Number.parseFloat(shared.start ?? props.start);
  const end = Number.parseFloat(shared.end ?? props.end);

  const share = useSharedValue(start);
  useEffect(() => {
    // Sets the bar back to its start before it grows. From 0 to 30 it rests for 300 ms and is full
    // after 500.
    share.set(start);
    share.set(withDelay(300, withTiming(end, { duration: 200 })));
  }, [share, start, end]);
  // Clears the shared progress when the bar goes, so that the next one doesn't begin with these
  // values.
  useEffect(() => () => void dispatch(resetProgress()), [dispatch]);

  const fillStyle = useAnimatedStyle(() => ({ width: `${share.get()}%` }));
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: end }}
      style={{ backgroundColor: palette.disabledGrey }}
    >
      <Animated.View style={[styles.fill, { backgroundColor: palette.primaryGreen }, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { height: 4 } });
