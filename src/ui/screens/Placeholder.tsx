import type { PropsWithChildren } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { theme } from '#/ui/theme/theme';

type PlaceholderProps = PropsWithChildren<{
  /** Breaths a second. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Holds the place of what is still loading: its blocks breathe together, and a screen reader passes over them. */
export const Placeholder = ({ children, speed = 1, style }: PlaceholderProps) => (
  <Animated.View
    accessibilityElementsHidden
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={[
      {
        animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
        animationDuration: 1000 / speed,
        animationDirection: 'alternate',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
      },
      style,
    ]}
  >
    {children}
  </Animated.View>
);

type BlockProps = { width: DimensionValue; height: number; radius?: number; style?: StyleProp<ViewStyle> };

/** One grey shape of a placeholder. */
export const PlaceholderBlock = ({ width, height, radius = 4, style }: BlockProps) => (
  <View style={[styles.block, { width, height, borderRadius: radius }, style]} />
);

const styles = StyleSheet.create({
  block: { maxWidth: '100%', backgroundColor: theme.palette.lightDisabledGrey },
});
