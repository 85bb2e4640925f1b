import { createContext, useContext, useEffect } from 'react';
import { Keyboard, type ScrollViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  measure,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { ScrollArea } from '#/ui/screens/scrollArea';
import { focusedTextInput } from '#/ui/text/TextInput';
import { usePullAtTop } from './usePullAtTop';

const CLOSING_DISTANCE = 120;
const CLOSING_SPEED = 800;

/** Further than a scroll view needs to claim the finger: a list inside the sheet goes first. */
const START_DISTANCE = 12;

const ROOM_BELOW_FIELD = 24;

/**
 * Lets a sheet follow the finger downwards; `shift` is how far it has gone. Pulled far or fast enough, it closes. While
 * its body is scrolled, a pull on the body scrolls it back first. With `headHeight`, it begins in that part alone.
 */
export function useSheetDrag(onSwipeDown: (() => void) | undefined, headHeight?: number) {
  const shift = useSharedValue(0);
  const start = useSharedValue(0);
  const bodyOffset = useSharedValue(0);
  const isBodyHeld = useSharedValue(false);
  const bodyRef = useAnimatedRef<Animated.ScrollView>();

  const bodyGesture = Gesture.Native()
    .onBegin(() => isBodyHeld.set(true))
    .onFinalize(() => isBodyHeld.set(false));

  const sheetGesture = Gesture.Pan()
    .enabled(onSwipeDown != null)
    .hitSlop(headHeight === undefined ? undefined : { top: 0, height: headHeight })
    .activeOffsetY(START_DISTANCE)
    .failOffsetY(-START_DISTANCE)
    .failOffsetX([-2 * START_DISTANCE, 2 * START_DISTANCE])
    .simultaneousWithExternalGesture(bodyGesture)
    .onStart(({ translationY }) => start.set(translationY))
    .onUpdate(({ translationY }) => {
      const isScrollingBack = isBodyHeld.get() && bodyOffset.get() > 0 && shift.get() === 0;
      if (isScrollingBack) start.set(translationY);
      shift.set(Math.max(0, translationY - start.get()));
      if (shift.get() > 0 && isBodyHeld.get()) scrollTo(bodyRef, 0, 0, false);
    })
    .onEnd(({ velocityY }) => {
      const isClosing = shift.get() > CLOSING_DISTANCE || (shift.get() > 0 && velocityY > CLOSING_SPEED);
      if (isClosing && onSwipeDown) scheduleOnRN(onSwipeDown);
      // A sheet that its owner keeps open comes back as well.
      shift.set(withDelay(isClosing ? 300 : 0, withTiming(0, { duration: 200 })));
    });

  return { shift, sheetGesture, body: { bodyGesture, bodyOffset, bodyRef } };
}

export const SheetBody = createContext<ReturnType<typeof useSheetDrag>['body'] | null>(null);

/** The scrolling body of a sheet: at its upper end a pull moves the sheet. */
export function SheetScrollView(props: ScrollViewProps) {
  const body = useContext(SheetBody);
  if (!body) throw new Error('A SheetScrollView stands inside a ModalHost');

  const { bodyGesture, bodyOffset, bodyRef } = body;
  usePullAtTop(bodyRef);
  useEffect(() => {
    // The keyboard makes the sheet lower, and what the customer types into may be left below its edge.
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      focusedTextInput()?.measureInWindow((_x, fieldY, _width, fieldHeight) => {
        const neededEdge = fieldY + fieldHeight + ROOM_BELOW_FIELD;
        scheduleOnUI(() => {
          const frame = measure(bodyRef);
          const hiddenHeight = frame ? neededEdge - (frame.pageY + frame.height) : 0;
          if (hiddenHeight > 0) scrollTo(bodyRef, 0, bodyOffset.get() + hiddenHeight, true);
        });
      });
    });
    return () => subscription.remove();
  }, [bodyRef, bodyOffset]);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => bodyOffset.set(Math.max(0, contentOffset.y)));
  return (
    <ScrollArea value={bodyRef}>
      <GestureDetector gesture={bodyGesture}>
        <Animated.ScrollView
          bounces={false}
          onScroll={onScroll}
          overScrollMode="never"
          ref={bodyRef}
          scrollEventThrottle={16}
          {...props}
        />
      </GestureDetector>
    </ScrollArea>
  );
}
