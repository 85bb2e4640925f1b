import { inThisLife, soon } from '../engine';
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

type Props = Record<string, unknown>;

let roots: View[] = [];
let views = new Map<number, View>();
let places: Map<number, Place> | undefined;
let sendToReact: (handle: unknown, event: string, facts: object) => void;
let onDrawn = () => {};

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

export const whenDrawn = (listener: () => void) => {
  onDrawn = listener;
};

function show(drawn: View[]) {
  roots = drawn;
  places = undefined;
  views = new Map();
  for (const root of roots) register(root);
  soon(inThisLife(onDrawn));
}

export function clearScreen() {
  show([]);
  onDrawn();
}

function register(view: View, parent?: View) {
  view.parent = parent;
  views.set(view.tag, view);
  for (const child of view.children) register(child, view);
}

/** What React sends as null is unset. */
const withProps = (former: Props, change: Props | null) =>
  Object.fromEntries(Object.entries({ ...former, ...change }).filter(([, value]) => value !== null));

const emptyPlace: Place = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };

const measuring = {
  measure(view: View, give: (...numbers: number[]) => void) {
    const { x, y, width, height, pageX, pageY } = placeOf(view) ?? emptyPlace;
    give(x, y, width, height, pageX, pageY);
  },
  measureInWindow(view: View, give: (...numbers: number[]) => void) {
    const { width, height, pageX, pageY } = placeOf(view) ?? emptyPlace;
    give(pageX, pageY, width, height);
  },
  measureLayout(view: View, other: View, fail: () => void, give: (...numbers: number[]) => void) {
    const [place, from] = [placeOf(view), placeOf(other)];
    if (place && from) give(place.pageX - from.pageX, place.pageY - from.pageY, place.width, place.height);
    else fail();
  },
  setNativeProps(view: View, props: Props) {
    Object.assign(latest(view)?.props ?? {}, props);
  },
};

/** React Native's native renderer. It never changes a view that it has shown, but makes another in its place. */
export const nativeFabricUIManager = {
  ...measuring,
  createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown): View => ({
    tag,
    name,
    props: withProps({}, props),
    children: [],
    handle,
  }),
  cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children: [...children] }),
  cloneNodeWithNewProps: (view: View, change: Props): View => ({ ...view, props: withProps(view.props, change) }),
  cloneNodeWithNewChildrenAndProps: (view: View, ...given: [Props] | [View[], Props]): View => {
    const [children, change] = given.length === 2 ? given : [[], given[0]];
    return { ...view, children: [...children], props: withProps(view.props, change) };
  },
  appendChild(view: View, child: View) {
    view.children.push(child);
    return view;
  },
  createChildSet: (): View[] => [],
  appendChildToSet: (children: View[], child: View) => void children.push(child),
  completeRoot(_root: number, children: View[]) {
    show(children);
  },
  registerEventHandler(handler: typeof sendToReact) {
    sendToReact = handler;
  },
  dispatchCommand(view: View, command: string) {
    if (command === 'focus') tellView(view, 'topFocus');
    if (command === 'blur') tellView(view, 'topBlur');
  },
  sendAccessibilityEvent() {},
  setIsJSResponder() {},
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => 0,
};

/** The native side of what a `ref` gives. */
export const NativeDOMCxx = { ...measuring, linkRootNode: () => ({ tag: 0, children: [] }) };
