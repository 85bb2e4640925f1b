import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsInSight } from '#/platform/appState';
import { useIsScreenReaderOn } from '#/platform/screenReader';

const HIDDEN_BELOW = 40;
const SWIPE_DISTANCE = 80;
const SWIPE_SPEED = 500;
const BEYOND_THE_SCREEN = 1200;
const TIME_TO_FIND_BUTTON = 20_000;

type SlidingToastProps = PropsWithChildren<{
  /** How long it stays, in milliseconds. */
  duration: number;
  /** It stays longer for those who can't press a button at a glance. */
  hasButton: boolean;
  /** Distance from the bottom edge. */
  offset: number;
  swipeEnabled: boolean;
  /** The toast has left the screen. */
  onGone: () => void;
}>;

/** Slides its toast in, lets it follow the finger to either side, and takes it away when its time is up. */
export function SlidingToast({ children, duration, hasButton, offset, swipeEnabled, onGone }: SlidingToastProps) {
  const presence = useSharedValue(0);
  const shift = useSharedValue(0);
  const hasToFindButtons = useIsScreenReaderOn();
  const time = hasButton && hasToFindButtons ? TIME_TO_FIND_BUTTON : duration;
  // What comes while the customer is away waits for them.
  const isInSight = useIsInSight();

  const leave = useEffectEvent(() => {
    presence.set(withTiming(0, { duration: 160 }, (isFinished) => isFinished && scheduleOnRN(onGone)));
  });
  useEffect(() => {
    if (!isInSight) return;
    presence.set(withTiming(1, { duration: 220 }));
    const clock = setTimeout(leave, time);
    return () => clearTimeout(clock);
  }, [isInSight, time, presence]);

  const swipe = Gesture.Pan()
    .enabled(swipeEnabled)
    .activeOffsetX([-8, 8])
    .onUpdate(({ translationX }) => shift.set(translationX))
    .onEnd(({ translationX, velocityX }) => {
      const isSwipedAway = Math.abs(translationX) > SWIPE_DISTANCE || Math.abs(velocityX) > SWIPE_SPEED;
      const target = isSwipedAway ? Math.sign(translationX) * BEYOND_THE_SCREEN : 0;
      shift.set(
        withTiming(target, { duration: 200 }, (isFinished) => isFinished && isSwipedAway && scheduleOnRN(onGone)),
      );
    });

  const movingStyle = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: HIDDEN_BELOW * (1 - presence.get()) }, { translateX: shift.get() }],
  }));
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View style={[{ marginBottom: offset }, movingStyle]}>{children}</Animated.View>
    </GestureDetector>
  );
}
