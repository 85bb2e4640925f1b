import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

const LONGEST_PAUSE_MS = 350;
const FARTHEST_DISTANCE = 40;

type Tap = { time: number; x: number; y: number };

/**
 * Gives a view the ear for three quick taps in one place. Taps on buttons and fields don't count: whoever taps "+" three
 * times wants three copies.
 */
export function useTripleTap(onTripleTap: () => void): Pick<ViewProps, 'onStartShouldSetResponder'> {
  const taps = useRef<Tap[]>([]);
  return {
    // Asked only when nothing inside the view wants the touch; the answer leaves it to others.
    onStartShouldSetResponder({ nativeEvent }: GestureResponderEvent) {
      const tap = { time: Date.now(), x: nativeEvent.pageX, y: nativeEvent.pageY };
      const last = taps.current.at(-1);
      taps.current = last && follows(last, tap) ? [...taps.current, tap] : [tap];
      if (taps.current.length === 3) {
        taps.current = [];
        onTripleTap();
      }
      return false;
    },
  };
}

const follows = (last: Tap, next: Tap) =>
  next.time - last.time < LONGEST_PAUSE_MS && Math.hypot(next.x - last.x, next.y - last.y) < FARTHEST_DISTANCE;
