import { createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

/** Whether the screen around is the one that the customer sees. The navigators say so. */
export const IsInFront = createContext(true);

const bars = new Set<View>();

/** For buttons that stay at the lower edge of a screen: while it is in front, toasts stand above them. */
export function useBar(): RefObject<View | null> {
  const isInFront = useContext(IsInFront);
  const bar = useRef<View>(null);
  useEffect(() => {
    const view = bar.current;
    if (!isInFront || !view) return;
    bars.add(view);
    return () => {
      bars.delete(view);
    };
  }, [isInFront]);
  return bar;
}

/** Tells of each bar in sight how far it reaches up from the lower edge of the screen. */
export function measureBars(tell: (reach: number) => void) {
  for (const bar of bars) {
    bar.measureInWindow((_x, top, _width, height) => height > 0 && tell(Dimensions.get('window').height - top));
  }
}
