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

/** Yoga's constants begin like this, and go on with the value in capitals. */
const KEYWORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const SIZES = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'];
const NUMBERS = ['flex', 'flexGrow', 'flexShrink', 'aspectRatio'];
const EDGES = ['', 'Top', 'Right', 'Bottom', 'Left', 'Start', 'End', 'Horizontal', 'Vertical'];
const GAPS = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };

function applyStyle(box: Node, style: Record<string, unknown>) {
  const setters = box as unknown as Record<string, (...values: unknown[]) => void>;
  const constants = outside.Yoga as unknown as Record<string, number>;
  const set = (name: string, ...values: unknown[]) => {
    // Some views have properties of the same name that say something else.
    if (values.every((value) => /number|string/.test(typeof value))) setters[`set${name}`]?.(...values);
  };
  for (const [name, group] of Object.entries(KEYWORDS)) {
    const keyword = String(style[name]).replace('nowrap', 'no-wrap').replace('-', '_').toUpperCase();
    set(name === 'position' ? 'PositionType' : capital(name), constants[`${group}_${keyword}`]);
  }
  for (const name of [...SIZES, ...NUMBERS]) set(capital(name), style[name]);
  for (const edge of EDGES) {
    const constant = constants[`EDGE_${edge.toUpperCase() || 'ALL'}`];
    set('Margin', constant, style[`margin${edge}`]);
    set('Padding', constant, style[`padding${edge}`]);
    set('Border', constant, style[`border${edge}Width`]);
    set('Position', constant, style[edge.toLowerCase() || 'inset']);
  }
  for (const [name, gutter] of Object.entries(GAPS)) set('Gap', constants[`GUTTER_${gutter}`], style[name]);
}

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
