import { useEffect } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { progressSelector, resetProgress } from '#/core/store/formSlice';
import { theme } from '#/ui/theme/theme';

type ProgressBarProps = {
  /** The shares of the track that the bar grows from and to, such as "10%". A range set for all bars goes before them. */
  start: string;
  end: string;
  height?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** A bar that grows once, soon after it has shown. */
export function ProgressBar({ height = 8, color = theme.palette.primaryGreen, style, ...range }: ProgressBarProps) {
  const rangeOfAll = useSelector(progressSelector);
  const start = Number.parseFloat(rangeOfAll.start || range.start);
  const end = Number.parseFloat(rangeOfAll.end || range.end);
  const dispatch = useDispatch();

  const progress = useSharedValue(0);
  const widthStyle = useAnimatedStyle(() => ({ width: `${start + (end - start) * progress.get()}%` }));
  useEffect(() => {
    progress.set(withDelay(300, withTiming(1, { duration: 200 })));
    return () => {
      dispatch(resetProgress());
    };
  }, [progress, dispatch]);

  return (
    <View style={[styles.track, { height, borderRadius: height / 2 }, style]}>
      <Animated.View style={[{ height, backgroundColor: color }, widthStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { backgroundColor: theme.palette.disabledGrey, overflow: 'hidden' },
});
