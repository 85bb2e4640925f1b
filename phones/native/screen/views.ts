import { performance } from 'node:perf_hooks';
import { soon } from '../engine';
import { layOut, type Place } from './layout';

/** A view as the phone draws it. */
export type View = {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  parent?: View;
  /** By this React knows for which component an event is. */
  handle: unknown;
};

export type Props = Record<string, unknown>;

type Dispatch = (handle: unknown, event: string, facts: object) => void;

let roots: View[] = [];
let views = new Map<number, View>();
let places: Map<number, Place> | undefined;
let sendToReact: Dispatch;
let onDrawn = (_drawnAt: number) => {};

/** All that the app has drawn, each view after the one that it stands in. */
export const allViews = () => [...views.values()];

/** A view as it is now; undefined when it has gone. */
export const latest = ({ tag }: View) => views.get(tag);

export function placeOf({ tag }: View) {
  places ??= layOut(roots);
  return places.get(tag);
}

/** Tells the app what has happened to a view, unless that has gone meanwhile. */
export function tellView(view: View, event: string, facts: object = {}) {
  const now = latest(view);
  if (now) sendToReact(now.handle, event, { target: now.tag, ...facts });
}

export const sendEventsTo = (dispatch: Dispatch) => {
  sendToReact = dispatch;
};

export const whenDrawn = (listener: typeof onDrawn) => {
  onDrawn = listener;
};

export function show(drawn: View[]) {
  roots = drawn;
  views = new Map();
  for (const root of roots) register(root);
  drawAgain();
}

export function drawAgain() {
  places = undefined;
  const drawnAt = performance.now();
  soon(() => onDrawn(drawnAt));
}

export function clearScreen() {
  show([]);
  onDrawn(performance.now());
}

function register(view: View, parent?: View) {
  view.parent = parent;
  views.set(view.tag, view);
  for (const child of view.children) register(child, view);
}
