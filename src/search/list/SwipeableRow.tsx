import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Inert } from '#/platform/Inert';
import { Touchable } from '#/ui/buttons/Touchable';
import { dropPressOfDrag } from './dropPressOfDrag';

const PANEL_WIDTH = 96;
/** How far an open row stands aside. */
const OPEN_DISTANCE = 104;
/** What moves less is no drag. */
const START_DISTANCE = 8;
const MOVE_MS = 200;
/** So far, in seconds, the row would glide on when it is let go. */
const GLIDE = 0.1;

type SwipeableRowProps = PropsWithChildren<{
  /** Names what the row shows: a row that goes on to something else closes. */
  id: string;
  /** Come into sight as the row slides to the right and to the left. Without one, the row stays where it is. */
  leftPanel?: ReactNode;
  rightPanel?: ReactNode;
}>;

/** A row that slides aside to uncover what else can be done with it. */
export function SwipeableRow({ id, leftPanel, rightPanel, children }: SwipeableRowProps) {
  const shift = useSharedValue(0);
  const start = useSharedValue(0);
  const [openSide, setOpenSide] = useState<'left' | 'right' | 'none'>('none');
  const [hasMoved, setHasMoved] = useState(false);
  const furthestRight = leftPanel ? OPEN_DISTANCE : 0;
  const furthestLeft = rightPanel ? -OPEN_DISTANCE : 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list hands its rows on
  useEffect(() => {
    shift.set(0);
    setOpenSide('none');
    setHasMoved(false);
  }, [id]);

  function begin() {
    dropPressOfDrag();
    setHasMoved(true);
  }

  function settle(distance: number) {
    const opensLeft = leftPanel && distance > OPEN_DISTANCE / 2;
    const opensRight = rightPanel && distance < -OPEN_DISTANCE / 2;
    setOpenSide(opensLeft ? 'left' : opensRight ? 'right' : 'none');
    const place = opensLeft ? furthestRight : opensRight ? furthestLeft : 0;
    shift.set(withTiming(place, { duration: MOVE_MS }));
  }

  const drag = Gesture.Pan()
    .activeOffsetX([-START_DISTANCE, START_DISTANCE])
    .failOffsetY([-START_DISTANCE, START_DISTANCE])
    .onStart(() => {
      start.set(shift.get());
      scheduleOnRN(begin);
    })
    .onUpdate(({ translationX }) =>
      shift.set(Math.min(furthestRight, Math.max(furthestLeft, start.get() + translationX))),
    )
    .onEnd(({ velocityX }) => scheduleOnRN(settle, shift.get() + velocityX * GLIDE));

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  const panel = (side: 'left' | 'right', content: ReactNode) => (
    <View
      aria-hidden={openSide !== side}
      importantForAccessibility={openSide === side ? 'auto' : 'no-hide-descendants'}
      style={[styles.panel, { [side]: 0 }]}
    >
      <Inert isInert={openSide !== side}>{content}</Inert>
    </View>
  );

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View collapsable={false} style={styles.row}>
        {/* They cost nothing until somebody moves the row. */}
        {hasMoved && leftPanel && panel('left', leftPanel)}
        {hasMoved && rightPanel && panel('right', rightPanel)}
        <Animated.View style={[styles.front, slide]}>
          {children}
          {openSide !== 'none' && (
            <Touchable aria-hidden focusable={false} onPress={() => settle(0)} style={StyleSheet.absoluteFill} />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // In a browser, what takes presses beside itself would take those on the panels, too.
  front: { overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, bottom: 0, width: PANEL_WIDTH },
});
