import type { Node } from 'yoga-layout';
import { isField, isText, isWindow, textOf } from './kinds';
import type { View } from './views';

/** Where a view stands: in the one around it, and on the page. */
export type Place = { x: number; y: number; width: number; height: number; pageX: number; pageY: number };

export const SCREEN = { width: 390, height: 844 };

/** Lays the app out as phones do, by the same engine. Only how much room a text takes is a guess. */
export function layOut(roots: View[]) {
  const { Yoga } = outside;
  const places = new Map<number, Place>();
  for (const root of roots) {
    const box = boxOf(root);
    box.calculateLayout(SCREEN.width, SCREEN.height, Yoga.DIRECTION_LTR);
    read(root, box, { pageX: 0, pageY: 0 });
    box.freeRecursive();
  }
  return places;

  function read(view: View, box: Node, around: Pick<Place, 'pageX' | 'pageY'>) {
    const { left: x, top: y, width, height } = box.getComputedLayout();
    const { pageX, pageY } = isWindow(view) ? { pageX: 0, pageY: 0 } : around;
    const place = { x, y, width, height, pageX: pageX + x, pageY: pageY + y };
    places.set(view.tag, place);
    for (let index = 0; index < box.getChildCount(); index++) {
      const child = view.children[index];
      if (child) read(child, box.getChild(index), place);
    }
  }
}

function boxOf(view: View) {
  const box = outside.Yoga.Node.create();
  applyStyle(box, isWindow(view) ? { position: 'absolute', ...SCREEN } : view.props);
  if (isText(view)) box.setMeasureFunc((width) => roomFor(view, width));
  else if (isField(view)) box.setMeasureFunc((width) => ({ width: width || 0, height: LINE }));
  else view.children.forEach((child, index) => void box.insertChild(boxOf(child), index));
  return box;
}

const LETTER = 7;
const LINE = 18;

function roomFor(view: View, limit: number) {
  const lengths = textOf(view)
    .split('\n')
    .map((line) => line.length * LETTER);
  // Without a limit, it isn't a number.
  const width = Math.min(...[Math.max(...lengths), limit].filter(Number.isFinite));
  const lines = lengths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / Math.max(width, 1))), 0);
  return { width, height: Math.min(lines, Number(view.props.numberOfLines) || lines) * LINE };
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
