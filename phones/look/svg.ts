import type { Props, View } from '../native/screen/views';
import { colorOf } from './style';

/** The names by which `react-native-svg` draws. */
const SHAPES: Record<string, string> = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGLine: 'line',
};
const PLACES = /^(d|x|y|x1|x2|y1|y2|cx|cy|r|rx|ry|width|height)$/;
const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];

export function svgOf({ props, children }: View) {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align = 'xMidYMid' } = props;
  const viewBox = vbWidth ? `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  return `<svg width="100%" height="100%" preserveAspectRatio="${align}" ${viewBox}>${children.map(shapeOf).join('')}</svg>`;
}

function shapeOf({ name, props, children }: View): string {
  const tag = SHAPES[name];
  if (!tag) return '';
  const facts = Object.entries({ ...placeIn(props), ...paintOf(props) }).map(([key, value]) => `${key}="${value}"`);
  return `<${tag} ${facts.join(' ')}>${children.map(shapeOf).join('')}</${tag}>`;
}

const placeIn = (props: Props) => ({
  ...Object.fromEntries(Object.entries(props).filter(([name]) => PLACES.test(name))),
  ...(props.matrix ? { transform: `matrix(${props.matrix})` } : {}),
});

/** `propList` names what a shape sets itself. The rest it has from those around it. */
function paintOf({ propList = [], fill, stroke, strokeWidth, strokeLinecap, strokeLinejoin }: Props) {
  const paint = {
    fill: colorOf(fill) ?? 'none',
    stroke: colorOf(stroke) ?? 'none',
    strokeWidth: [strokeWidth].flat()[0],
    strokeLinecap: CAPS[Number(strokeLinecap)],
    strokeLinejoin: JOINS[Number(strokeLinejoin)],
  };
  const own = Object.entries(paint).filter(([name]) => (propList as string[]).includes(name));
  return Object.fromEntries(
    own.map(([name, value]) => [name.replace(/[A-Z]/, (letter) => `-${letter.toLowerCase()}`), value]),
  );
}
