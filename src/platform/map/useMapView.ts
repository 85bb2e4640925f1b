import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { MapPanelProps } from './mapTypes';
import { between, type MapView, regionOf, type Size, viewOf } from './mapView';

const MOVE_MS = 350;

/** What the map shows: it follows the region that it is given, smoothly, and moves where the customer wants it. */
export function useMapView({ region, onMoved }: MapPanelProps, size: Size) {
  const [view, setView] = useState(() => viewOf(region, size));
  /** Where it is on its way to. */
  const goal = useRef(view);
  const frame = useRef(0);

  /** At once, without coming to rest. */
  function show(next: MapView) {
    cancelAnimationFrame(frame.current);
    goal.current = next;
    setView(next);
  }

  function glideTo(next: MapView, duration = MOVE_MS) {
    cancelAnimationFrame(frame.current);
    goal.current = next;
    const start = performance.now();
    const step = (now: number) => {
      const share = Math.min(1, Math.max(0, now - start) / duration);
      setView(between(view, next, 1 - (1 - share) ** 3));
      if (share < 1) frame.current = requestAnimationFrame(step);
      else onMoved(regionOf(next, size));
    };
    frame.current = requestAnimationFrame(step);
  }

  const follow = useEffectEvent(() => glideTo(viewOf(region, size)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record is a wish of its own
  useLayoutEffect(() => {
    follow();
    return () => cancelAnimationFrame(frame.current);
  }, [region]);

  return { view, goal, show, glideTo };
}
