import { type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { Dimensions, type ViewInstance } from 'react-native';
import { create } from 'zustand';
import { IsInFront } from '#/ui/screens/isInFront';

const useBars = create<readonly ViewInstance[]>(() => []);

/** For buttons that stay at the lower edge of a screen: while it is in front, toasts stand above them. */
export function useBar(): RefObject<ViewInstance | null> {
  const isInFront = useContext(IsInFront);
  const bar = useRef<ViewInstance>(null);
  useEffect(() => {
    const view = bar.current;
    if (!isInFront || !view) return;
    useBars.setState((bars) => [...bars, view], true);
    return () => useBars.setState((bars) => bars.filter((other) => other !== view), true);
  }, [isInFront]);
  return bar;
}

/** Between a toast and the buttons below it. */
const GAP = 8;

/** What toasts leave free at the lower edge of the screen in front. Its bars are measured anew for each toast. */
export function useRoomForBars(toastId?: string) {
  const bars = useBars();
  const [room, setRoom] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a bar may have moved since the last toast
  useEffect(() => {
    setRoom(0);
    for (const bar of bars) {
      bar.measureInWindow((_x, top, _width, height) => {
        if (height > 0) setRoom((most) => Math.max(most, Dimensions.get('window').height - top + GAP));
      });
    }
  }, [bars, toastId]);
  return room;
}
