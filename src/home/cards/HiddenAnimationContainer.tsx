import { type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { theme } from '#/ui/theme/theme';

type HiddenAnimationContainerProps = PropsWithChildren<{
  isAppear: boolean;
  /** How long the fade takes, in milliseconds. */
  duration?: number;
  /** How long the content waits before it fades in. */
  durationHeight?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Fades its content in, after a while, and out at once. */
export function HiddenAnimationContainer(props: HiddenAnimationContainerProps) {
  const { isAppear, duration = 300, durationHeight = 300, style, children } = props;
  // The first picture is without the content, so that it fades in even when it is there from the start.
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(isAppear), [isAppear]);
  return (
    <Animated.View
      style={[
        styles.content,
        {
          opacity: isShown ? 1 : 0,
          transitionProperty: 'opacity',
          transitionDuration: duration,
          transitionDelay: isShown ? durationHeight : 0,
        },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ content: { marginTop: theme.spacing(1) } });
