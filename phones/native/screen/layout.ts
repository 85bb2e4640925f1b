import type { Config, Node } from 'yoga-layout';
import { density, isIos } from '../phone';
import { around, isField, isSwitch, isText, isWindow } from './kinds';
import { roomFor, runsOf } from './text';
import type { View } from './views';

/** Where a view stands: in the one around it, and on the page. */
export type Place = { x: number; y: number; width: number; height: number; pageX: number; pageY: number };

const upright = {
  /** The iPhone is an ordinary one, the Android phone a small one: whatever fits both fits most. */
  screen: isIos ? { width: 390, height: 844 } : { width: 360, height: 640 },
  /** Where the phone's own bars lie over the app. */
  insets: { top: isIos ? 47 : 24, right: 0, bottom: isIos ? 34 : 24, left: 0 },
};
/** The camera of an iPhone is at its side then, and so are the three buttons of an Android phone. */
const sideways = {
  screen: { width: upright.screen.height, height: upright.screen.width },
  insets: isIos ? { top: 0, right: 47, bottom: 21, left: 47 } : { top: 24, right: 48, bottom: 0, left: 0 },
};

/** As the phone is held now. */
export const SCREEN = { ...upright.screen };
export const INSETS = { ...upright.insets };

export function hold(isSideways: boolean) {
  const { screen, insets } = isSideways ? sideways : upright;
  Object.assign(SCREEN, screen);
  Object.assign(INSETS, insets);
}

/**
 * The room that the app has, and the bars that lie over it. An Android phone keeps it beside the three buttons, and only
 * windows reach below them (`EdgeToEdgeReactViewGroup.kt`).
 */
export function safeArea() {
  const { left, right } = INSETS;
  const frame = { x: 0, y: 0, ...SCREEN };
  if (isIos) return { insets: { ...INSETS }, frame };
  return { insets: { ...INSETS, left: 0, right: 0 }, frame: { ...frame, width: frame.width - left - right } };
}

/** The size of the screen, as React Native hears of it. */
export function dimensions() {
  const scales = { scale: density, fontScale: 1 };
  const points = { ...SCREEN, ...scales };
  if (isIos) return { window: points, screen: points };
  const pixels = {
    width: density * SCREEN.width,
    height: density * SCREEN.height,
    densityDpi: 160 * density,
    ...scales,
  };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

/**
 * React Native keeps old faults of its layout engine, because apps rely on them (`YGErrataAll` in
 * `YogaLayoutableShadowNode.cpp`). A browser has none.
 */
export type Rules = 'phone' | 'browser';

const configs: Partial<Record<Rules, Config>> = {};

function makeConfig(rules: Rules) {
  const { Yoga } = outside;
  const config = Yoga.Config.create();
  config.setErrata(rules === 'phone' ? Yoga.ERRATA_ALL : Yoga.ERRATA_NONE);
  config.setPointScaleFactor(density);
  return config;
}

/** Lays the app out by the phones' own engine. */
export function layOut(roots: View[], rules: Rules = 'phone') {
  configs[rules] ??= makeConfig(rules);
  const config = configs[rules];
  const places = new Map<number, Place>();
  for (const root of roots) {
    const box = boxOf(root, config);
    const { width, height } = safeArea().frame;
    box.calculateLayout(width, height, outside.Yoga.DIRECTION_LTR);
    read(root, box, { pageX: 0, pageY: 0 });
    box.freeRecursive();
  }
  return places;

  function read(view: View, box: Node, around: Pick<Place, 'pageX' | 'pageY'>) {
    const { left: x, top: y, width, height } = box.getComputedLayout();
    const { pageX, pageY } = isWindow(view) ? { pageX: 0, pageY: 0 } : around;
    const place = { x, y, width, height, pageX: pageX + x, pageY: pageY + y };
    places.set(view.tag, place);
    if (isLeaf(view)) return;
    for (const [index, child] of view.children.entries()) read(child, box.getChild(index), place);
  }
}

const SWITCH = isIos ? { width: 53, height: 31 } : { width: 47, height: 27 };

/** What the layout doesn't look into. */
const isLeaf = (view: View) => isText(view) || isField(view) || isSwitch(view);

function boxOf(view: View, config: Config) {
  const box = outside.Yoga.Node.createWithConfig(config);
  applyStyle(box, isWindow(view) ? { position: 'absolute', left: 0, top: 0, ...SCREEN } : view.props);
  if (view.name === 'RNCSafeAreaView') keepClearOfBars(box, view);
  if (isText(view) || isField(view)) fillWithText(box, view);
  else if (isSwitch(view)) box.setMeasureFunc(() => SWITCH);
  else view.children.forEach((child, index) => void box.insertChild(boxOf(child, config), index));
  return box;
}

function keepClearOfBars(box: Node, view: View) {
  const { props } = view;
  const edges = props.edges as Record<keyof typeof INSETS, string>;
  const insets = around(view).some(isWindow) ? INSETS : safeArea().insets;
  for (const [edge, room] of Object.entries(insets)) {
    const name = `padding${edge.charAt(0).toUpperCase()}${edge.slice(1)}`;
    if (edges[edge as keyof typeof INSETS] !== 'off') applyStyle(box, { [name]: room + Number(props[name] ?? 0) });
  }
}

/** What stands beside a text may align to its letters. An empty box that is as high as they stand tells where that is. */
function fillWithText(box: Node, view: View) {
  const { Yoga, baselineOf } = outside;
  const foot = Yoga.Node.create();
  const letters = Yoga.Node.create();
  applyStyle(box, { flexDirection: 'row', alignItems: 'flex-start' });
  applyStyle(foot, { height: baselineOf(runsOf(view)) });
  applyStyle(letters, { flexShrink: 1 });
  letters.setMeasureFunc((width) => roomFor(view, width));
  box.insertChild(foot, 0);
  box.insertChild(letters, 1);
}

const PLAIN = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
];
const EDGES = ['', 'Top', 'Right', 'Bottom', 'Left', 'Start', 'End', 'Horizontal', 'Vertical'];

type Setter = (box: Node, value: unknown) => void;
let setters: Record<string, Setter> | undefined;

function applyStyle(box: Node, style: Record<string, unknown>) {
  setters ??= makeSetters();
  for (const name in style) {
    const value = style[name];
    // Some views have properties of the same name that say something else.
    if (typeof value === 'number' || typeof value === 'string') setters[name]?.(box, value);
  }
}

/** One for each property that moves something; the others are left out. */
function makeSetters() {
  const constants = outside.Yoga as unknown as Record<string, number>;
  const set =
    (method: string, ...which: unknown[]): Setter =>
    (box, value) =>
      (box as unknown as Record<string, (...values: unknown[]) => void>)[`set${method}`]?.(...which, value);
  const keyword =
    (method: string, group: string): Setter =>
    (box, value) => {
      const name = String(value).replace('nowrap', 'no-wrap').replace('-', '_').toUpperCase();
      const constant = constants[`${group}_${name}`];
      if (constant !== undefined) set(method)(box, constant);
    };
  const table: Record<string, Setter> = {
    alignContent: keyword('AlignContent', 'ALIGN'),
    alignItems: keyword('AlignItems', 'ALIGN'),
    alignSelf: keyword('AlignSelf', 'ALIGN'),
    display: keyword('Display', 'DISPLAY'),
    flexDirection: keyword('FlexDirection', 'FLEX_DIRECTION'),
    flexWrap: keyword('FlexWrap', 'WRAP'),
    justifyContent: keyword('JustifyContent', 'JUSTIFY'),
    overflow: keyword('Overflow', 'OVERFLOW'),
    position: keyword('PositionType', 'POSITION_TYPE'),
    gap: set('Gap', constants.GUTTER_ALL),
    rowGap: set('Gap', constants.GUTTER_ROW),
    columnGap: set('Gap', constants.GUTTER_COLUMN),
  };
  for (const name of PLAIN) table[name] = set(name.charAt(0).toUpperCase() + name.slice(1));
  for (const edge of EDGES) {
    const constant = constants[`EDGE_${edge.toUpperCase() || 'ALL'}`];
    table[`margin${edge}`] = set('Margin', constant);
    table[`padding${edge}`] = set('Padding', constant);
    table[`border${edge}Width`] = set('Border', constant);
    table[edge.toLowerCase() || 'inset'] = set('Position', constant);
  }
  return table;
}
