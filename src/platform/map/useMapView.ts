import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { MapPanelProps } from './mapTypes';
import { between, type MapView, regionOf, type Size, viewOf } from './mapView';

const MOVE_MS = 350;

/** What the map shows: it follows the region that it is given, smoothly, and moves where the customer wants it. */
export function useMapView({ region, onMoved }: MapPanelProps, size: Size) {
  const [view, setView] = useState(() => viewOf(region, size));
  /** The same, before it has been drawn: the next movement may begin earlier. */
  const latest = useRef(view);
  /** Where it is on its way to. */
  const goal = useRef(view);
  const frame = useRef(0);

  function draw(next: MapView) {
    latest.current = next;
    setView(next);
  }

  /** At once, without coming to rest. */
  function show(next: MapView) {
    cancelAnimationFrame(frame.current);
    goal.current = next;
    draw(next);
  }

  function glideTo(next: MapView, duration = MOVE_MS) {
    cancelAnimationFrame(frame.current);
    goal.current = next;
    const from = latest.current;
    const start = performance.now();
    const step = (now: number) => {
      const share = Math.min(1, Math.max(0, now - start) / duration);
      draw(between(from, next, 1 - (1 - share) ** 3));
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

  return { view, latest, goal, show, glideTo };
}
