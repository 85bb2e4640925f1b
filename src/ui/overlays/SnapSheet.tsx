import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Touchable } from '#/ui/buttons/Touchable';
import { shadow } from '#/ui/theme/shadow';
import { theme } from '#/ui/theme/theme';

const MOVE_MS = 260;
const PULL_END_MS = 500;
/** So far, in seconds, the sheet would glide on when it is let go. */
const GLIDE = 0.15;

type SnapSheetProps = PropsWithChildren<{
  /** Where the sheet can stand, the lowest first. */
  heights: number[];
  /** At which of them it stands. */
  index: number;
  onChangeIndex: (index: number) => void;
  /** What the sheet holds, for its handle's label. */
  label: string;
}>;

/** A sheet that stays over part of a screen. Only its handle moves it, so that its content can scroll at any height. */
export function SnapSheet({ heights, index, onChangeIndex, label, children }: SnapSheetProps) {
  const highest = heights.at(-1) ?? 0;
  const height = heights[index] ?? highest;
  const isHighest = index === heights.length - 1;
  const shown = useSharedValue(height);
  const start = useSharedValue(height);
  const [isDragged, setIsDragged] = useState(false);
  const draggedUntil = useRef(0);
  const roomHeight = useRoomHeight(isDragged ? highest : height);

  useEffect(() => {
    shown.set(withTiming(height, { duration: MOVE_MS }));
  }, [shown, height]);

  function settle(target: number) {
    setIsDragged(false);
    draggedUntil.current = performance.now();
    const nearest = heights.reduce(
      (best, each, at) => (Math.abs(each - target) < Math.abs((heights[best] ?? 0) - target) ? at : best),
      0,
    );
    if (nearest === index) shown.set(withTiming(height, { duration: MOVE_MS }));
    else onChangeIndex(nearest);
  }

  function press() {
    // A browser takes the end of a pull for a press, too, and says so when it has drawn what the pull has changed.
    if (performance.now() - draggedUntil.current > PULL_END_MS) onChangeIndex(isHighest ? index - 1 : index + 1);
  }

  const drag = Gesture.Pan()
    .onStart(() => {
      start.set(shown.get());
      scheduleOnRN(setIsDragged, true);
    })
    .onUpdate(({ translationY }) => shown.set(Math.min(highest, Math.max(0, start.get() - translationY))))
    .onEnd(({ velocityY }) => scheduleOnRN(settle, shown.get() - velocityY * GLIDE));

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: highest - shown.get() }] }));
  return (
    <Animated.View style={[styles.sheet, { height: highest }, slide]}>
      <GestureDetector gesture={drag}>
        <View collapsable={false} style={styles.handleArea}>
          <Touchable
            accessibilityLabel={isHighest ? `Show less of ${label}` : `Show more of ${label}`}
            onPress={press}
            style={styles.handle}
          >
            <View style={styles.bar} />
          </Touchable>
        </View>
      </GestureDetector>
      <View style={{ height: roomHeight - HANDLE_HEIGHT }}>{children}</View>
    </Animated.View>
  );
}

/** The content reaches down to the screen's edge. It gets lower only when a sinking sheet has arrived. */
function useRoomHeight(height: number) {
  const [settledHeight, setSettledHeight] = useState(height);
  useEffect(() => {
    const timer = setTimeout(() => setSettledHeight(height), MOVE_MS);
    return () => clearTimeout(timer);
  }, [height]);
  return Math.max(height, settledHeight);
}

const HANDLE_HEIGHT = 24;
const TOUCH_HEIGHT = 44;

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.palette.white,
    ...shadow({ offsetY: -2, radius: 8, opacity: 0.16, elevation: 12 }),
  },
  // Fingers also find it a little below, where the content has its title.
  handleArea: { zIndex: 1, marginBottom: HANDLE_HEIGHT - TOUCH_HEIGHT },
  handle: { height: TOUCH_HEIGHT, alignItems: 'center', paddingTop: 10 },
  bar: { width: 36, height: 4, borderRadius: 2, backgroundColor: theme.palette.grey5 },
});
