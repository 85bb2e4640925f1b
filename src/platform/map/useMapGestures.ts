import { type MouseEvent, type PointerEvent, useEffect, useEffectEvent, useRef } from 'react';
import { type MapView, type Point, pulled, type Size, zoomed } from './mapView';
import type { useMapView } from './useMapView';

/** A finger that moves less presses. */
const PRESS_PIXELS = 4;
const DOUBLE_PRESS_ZOOM = 2;
/** How far, in milliseconds of its last speed, the map glides on when it is let go, and how long that takes. */
const GLIDE = 180;
const GLIDE_MS = 700;
/** Only the last moments before the map is let go say how fast it was. */
const SPEED_MS = 80;

type Grip = {
  view: MapView;
  /** Where the fingers are, between them, and how far apart. */
  at: Point;
  spread: number;
};

type Callbacks = { onDrag: () => void };

/** Lets a finger or a mouse pull the map, two fingers or a wheel zoom it, and two quick presses bring it closer. */
export function useMapGestures(
  { latest, goal, show, glideTo }: ReturnType<typeof useMapView>,
  size: Size,
  on: Callbacks,
) {
  const surface = useRef<HTMLElement>(null);
  const fingers = useRef(new Map<number, Point>());
  const grip = useRef<Grip | null>(null);
  const trail = useRef<(Point & { time: number })[]>([]);
  const isDragged = useRef(false);

  function pointOf({ clientX, clientY }: { clientX: number; clientY: number }): Point {
    const { left = 0, top = 0 } = surface.current?.getBoundingClientRect() ?? {};
    return { x: clientX - left - size.width / 2, y: clientY - top - size.height / 2 };
  }

  /** Each finger that comes or goes takes hold of the map anew. */
  function hold() {
    grip.current = { view: latest.current, ...gripOf([...fingers.current.values()]) };
    trail.current = [];
  }

  function onPointerDown(event: PointerEvent) {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    if (fingers.current.size === 0) isDragged.current = false;
    fingers.current.set(event.pointerId, pointOf(event));
    show(latest.current);
    hold();
  }

  function onPointerMove(event: PointerEvent) {
    if (!grip.current || !fingers.current.has(event.pointerId)) return;
    fingers.current.set(event.pointerId, pointOf(event));
    const { at, spread } = gripOf([...fingers.current.values()]);
    const way = { x: at.x - grip.current.at.x, y: at.y - grip.current.at.y };
    if (!isDragged.current) {
      if (fingers.current.size === 1 && Math.hypot(way.x, way.y) < PRESS_PIXELS) return;
      isDragged.current = true;
    }
    on.onDrag();
    event.currentTarget.setPointerCapture(event.pointerId);
    trail.current = [...trail.current, { ...at, time: event.timeStamp }].filter(
      ({ time }) => event.timeStamp - time < SPEED_MS,
    );
    show(pulled(zoomed(grip.current.view, spread / grip.current.spread, grip.current.at), way));
  }

  function onPointerUp(event: PointerEvent) {
    if (!fingers.current.delete(event.pointerId)) return;
    if (fingers.current.size > 0) return hold();
    grip.current = null;
    if (isDragged.current) glideTo(pulled(latest.current, glideOf(trail.current, event.timeStamp)), GLIDE_MS);
    // A press may have stopped the map on its way.
    else glideTo(latest.current, 1);
  }

  const zoomWithWheel = useEffectEvent((event: WheelEvent) => {
    // Two fingers on a touch pad come as a wheel with a key held down, in much smaller steps.
    const factor = Math.exp(-Math.max(-100, Math.min(100, event.deltaY)) * (event.ctrlKey ? 0.01 : 0.004));
    glideTo(zoomed(goal.current, factor, pointOf(event)), 160);
  });
  useEffect(() => {
    // React's own listener may not keep the page from scrolling.
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      zoomWithWheel(event);
    };
    const element = surface.current;
    element?.addEventListener('wheel', onWheel, { passive: false });
    return () => element?.removeEventListener('wheel', onWheel);
  }, []);

  return {
    ref: surface,
    onPointerDown,
    onPointerMove,
    onPointerUp,
    onPointerCancel: onPointerUp,
    /** What ends a pull is no press, wherever the pull began. */
    onClickCapture(event: MouseEvent) {
      if (isDragged.current) event.stopPropagation();
      isDragged.current = false;
    },
    onDoubleClick: (event: MouseEvent) => glideTo(zoomed(goal.current, DOUBLE_PRESS_ZOOM, pointOf(event))),
  };
}

function gripOf(fingers: Point[]): Omit<Grip, 'view'> {
  const [first = { x: 0, y: 0 }, second = first] = fingers;
  return {
    at: { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 },
    spread: Math.max(1, Math.hypot(first.x - second.x, first.y - second.y)),
  };
}

function glideOf(trail: (Point & { time: number })[], now: number): Point {
  const [first, last] = [trail[0], trail.at(-1)];
  if (!first || !last || last.time === first.time || now - last.time > SPEED_MS) return { x: 0, y: 0 };
  const share = GLIDE / (last.time - first.time);
  return { x: (last.x - first.x) * share, y: (last.y - first.y) * share };
}
