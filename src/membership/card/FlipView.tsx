/*
 * Turns a view around its vertical axis by stacking two sides and driving both from one shared
 * value, 0 for the front and 1 for the back. The back lies absolutely over the front, so the front
 * alone sets the size.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const TURN = { duration: 480, easing: Easing.inOut(Easing.cubic) };

type FlipViewProps = { isTurned: boolean; front: ReactNode; back: ReactNode };

/** A card that turns over to its other side. Both sides have the same size. */
export function FlipView({ isTurned, front, back }: FlipViewProps) {
  const turn = useSharedValue(isTurned ? 1 : 0);
  useEffect(() => turn.set(withTiming(isTurned ? 1 : 0, TURN)), [turn, isTurned]);
  return (
    <View>
      <Side isHidden={isTurned} turn={turn}>
        {front}
      </Side>
      <View style={StyleSheet.absoluteFill}>
        <Side isHidden={!isTurned} isBack turn={turn}>
          {back}
        </Side>
      </View>
    </View>
  );
}

type SideProps = { turn: SharedValue<number>; isBack?: boolean; isHidden: boolean; children: ReactNode };

function Side({ turn, isBack = false, isHidden, children }: SideProps) {
  const style = useAnimatedStyle(() => {
    // Reads as `(turn > 0.5) === isBack`, so one side is seen while the other is not. At 0.25 the
    // front stands at 45 degrees and is seen, the back at -135 and is hidden.
    const isSeen = turn.get() > 0.5 === isBack;
    const degrees = 180 * (isBack ? turn.get() - 1 : turn.get());
    return { opacity: isSeen ? 1 : 0, transform: [{ perspective: 1200 }, { rotateY: `${degrees}deg` }] };
  });
  return (
    <Animated.View aria-hidden={isHidden} style={style}>
      {children}
    </Animated.View>
  );
}
