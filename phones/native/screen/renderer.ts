import { soon } from '../engine';
import { phone } from '../phone';
import { around, spokenNameOf } from './kinds';
import type { Place } from './layout';
import { allViews, latest, type Props, placeOf, sendEventsTo, show, tellView, type View } from './views';
import { runScript } from './webViews';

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

/** The one that has started last covers the others. */
let rootInFront = 0;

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
  completeRoot(root: number, children: View[]) {
    if (root < rootInFront) return;
    rootInFront = root;
    show(children);
  },
  registerEventHandler: sendEventsTo,
  dispatchCommand(view: View, command: string, [value]: unknown[]) {
    if (command === 'focus') soon(() => tellView(view, 'topFocus'));
    if (command === 'blur') soon(() => tellView(view, 'topBlur'));
    if (command === 'injectJavaScript') runScript(view, String(value));
  },
  sendAccessibilityEvent(view: View) {
    phone.said += `${spokenNameOf(latest(view) ?? view)}\n`;
  },
  setIsJSResponder() {},
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => 0,
};

/** The native side of what a `ref` gives. */
export const NativeDOMCxx = {
  ...measuring,
  linkRootNode: () => ({ tag: 0, children: [] }),
  isConnected: (view: View) => latest(view) !== undefined,
  getParentNode: (view: View) => latest(view)?.parent?.handle ?? null,
  /** In the bits of the DOM: whether the other is inside (16) or around (8), and comes later (4) or earlier (2). */
  compareDocumentPosition(view: View, other: View) {
    const [one, two] = [latest(view), latest(other)];
    if (!one || !two) return 1;
    if (around(two).includes(one)) return 16 + 4;
    if (around(one).includes(two)) return 8 + 2;
    return allViews().indexOf(two) > allViews().indexOf(one) ? 4 : 2;
  },
};
