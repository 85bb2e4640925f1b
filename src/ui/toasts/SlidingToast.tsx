import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

const HIDDEN_BELOW = 40;
const SWIPE_DISTANCE = 80;
const SWIPE_SPEED = 0.4;

type SlidingToastProps = PropsWithChildren<{
  duration: number;
  offset: number;
  swipeEnabled: boolean;
  /** The toast has left the screen. */
  onGone: () => void;
}>;

/** Slides its toast in, lets it follow the finger to either side, and takes it away when its time is up. */
export function SlidingToast({ children, duration, offset, swipeEnabled, onGone }: SlidingToastProps) {
  const [presence] = useState(() => new Animated.Value(0));
  const [shift] = useState(() => new Animated.Value(0));
  const [swipe] = useState(() => swipeHandlers(shift, onGone));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a toast's time starts once
  useEffect(() => {
    slide(presence, 1, 220);
    const clock = setTimeout(() => slide(presence, 0, 160, onGone), duration);
    return () => clearTimeout(clock);
  }, []);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [HIDDEN_BELOW, 0] });
  return (
    <Animated.View
      {...(swipeEnabled && swipe)}
      style={{ marginBottom: offset, opacity: presence, transform: [{ translateY }, { translateX: shift }] }}
    >
      {children}
    </Animated.View>
  );
}

function swipeHandlers(shift: Animated.Value, onGone: () => void) {
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, Math.abs(dy)),
    onPanResponderMove: (_, { dx }) => shift.setValue(dx),
    onPanResponderRelease: (_, { dx, vx }) => {
      const isSwipe = Math.abs(dx) > SWIPE_DISTANCE || Math.abs(vx) > SWIPE_SPEED;
      if (isSwipe) slide(shift, Math.sign(dx) * 1000, 200, onGone);
      else slide(shift, 0, 160);
    },
    onPanResponderTerminate: () => slide(shift, 0, 160),
  }).panHandlers;
}

function slide(value: Animated.Value, toValue: number, duration: number, onEnd = () => {}) {
  Animated.timing(value, { toValue, duration, useNativeDriver: false }).start(({ finished }) => finished && onEnd());
}
