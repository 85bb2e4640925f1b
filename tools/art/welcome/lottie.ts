/*
 * Turns plain numbers, colours and font outlines into the nested objects of a Lottie document.
 * Shapes go into groups or straight into a layer, and layers into an animation; values that may
 * move pass through property, which writes them as still or as keyframes. Times count in frames,
 * thirty to the second.
 */
import type { Path } from 'opentype.js';

/** Builders for the parts of a Lottie document. Its short names are the format's own. */

export type Point = [x: number, y: number];
/** A closed (`c`) or open curve: its corners, and the handles before and after each, relative to it. */
export type Curve = { v: Point[]; i: Point[]; o: Point[]; c: boolean };
/**
 * Values are lists even on one axis, since easing needs their length: a fade over one second is
 * [[0, [0]], [30, [100]]].
 */
export type Frames = [time: number, value: number[]][];
type Animated = number | number[] | Frames;

const framesPerSecond = 30;

/**
 * The first entry decides: [100, 100] begins with a number and stands still, while a list of
 * frames begins with a list. An empty list counts as still.
 */
const isFrames = (value: Animated): value is Frames => Array.isArray(value) && Array.isArray(value[0]);

/** Starts and ends gently, on each of the axes. */
export const easing = (axes: number) => ({
  i: { x: Array(axes).fill(0.6), y: Array(axes).fill(1) },
  o: { x: Array(axes).fill(0.4), y: Array(axes).fill(0) },
});

/** A property that stands still or eases from one value to the next. */
function property(value: Animated) {
  if (!isFrames(value)) return { a: 0, k: value };
  return { a: 1, k: value.map(([t, s]) => ({ t, s, ...easing(s.length) })) };
}

type Placing = { at?: Animated; scale?: Animated; turn?: Animated; opacity?: Animated };

/**
 * The anchor stays on 0, 0, so shapes turn and grow about their own origin; draw them around it to
 * have them spin in place.
 */
export const transform = ({ at = [0, 0], scale = [100, 100], turn = 0, opacity = 100 }: Placing) => ({
  p: property(at),
  a: property([0, 0]),
  s: property(scale),
  r: property(turn),
  o: property(opacity),
});

function colour(hex: string) {
  // Needs a # and six digits: '#ff8000' gives 1, 0.502 and 0. A short form such as '#fff' would
  // end in NaN.
  const channels = [1, 3, 5].map((start) =>
    Number((Number.parseInt(hex.slice(start, start + 2), 16) / 255).toFixed(3)),
  );
  return { a: 0, k: [...channels, 1] };
}

/**
 * Rule 1 is non-zero winding: the hole in a letter stays open only if its contour runs against the
 * outer one.
 */
export const fill = (hex: string, opacity = 100) => ({ ty: 'fl', c: colour(hex), o: property(opacity), r: 1 });
export const stroke = (hex: string, width: number) => ({
  ty: 'st',
  c: colour(hex),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});
/**
 * The transform has to close the list. A fill or stroke colours the shapes that come before it in
 * the group.
 */
export const group = (...shapes: object[]) => ({ ty: 'gr', it: [...shapes, { ty: 'tr', ...transform({}) }] });
export const curve = (shape: Curve) => ({ ty: 'sh', ks: { a: 0, k: shape } });
export const box = (width: number, height: number, radius: number, at: number[] = [0, 0]) => ({
  ty: 'rc',
  s: property([width, height]),
  p: property(at),
  r: property(radius),
});
export const circle = (size: number, at: number[]) => ({ ty: 'el', s: property([size, size]), p: property(at) });

/** The outlines of a letter as curves. */
export function outlines(path: Path) {
  const curves: Curve[] = [];
  const round = (value: number) => Number(value.toFixed(1));
  for (const command of path.commands) {
    if (command.type === 'M') curves.push({ v: [], i: [], o: [], c: true });
    const current = curves.at(-1);
    if (!current || command.type === 'Z') continue;
    const point: Point = [round(command.x), round(command.y)];
    const previous = current.v.at(-1);
    let arriving: Point = [0, 0];
    if (previous && (command.type === 'Q' || command.type === 'C')) {
      const isCubic = command.type === 'C';
      const first: Point = [command.x1, command.y1];
      const second: Point = isCubic ? [command.x2, command.y2] : first;
      // A quadratic curve has one control point, but Lottie wants two handles; two thirds of the
      // way to that point gives the same curve. From 0, 0 to 30, 0 by way of 15, 30 the handles
      // are 10, 20 and -10, 20.
      const reach = isCubic ? 1 : 2 / 3;
      // This handle belongs to the corner before, which was stored with 0, 0; a straight line
      // leaves it so.
      current.o[current.o.length - 1] = [
        round((first[0] - previous[0]) * reach),
        round((first[1] - previous[1]) * reach),
      ];
      arriving = [round((second[0] - point[0]) * reach), round((second[1] - point[1]) * reach)];
    }
    current.v.push(point);
    current.i.push(arriving);
    current.o.push([0, 0]);
  }
  return curves.filter(({ v }) => v.length > 2).map(curve);
}

/** The last shape of a layer lies at the bottom. */
export const layer = (name: string, length: number, placing: Placing, shapes: object[]) => ({
  ty: 4,
  nm: name,
  ip: 0,
  op: length,
  st: 0,
  sr: 1,
  ks: transform(placing),
  shapes,
});

/**
 * The first layer lies on top, and numbering starts at 1.
 */
export const animation = (name: string, length: number, layers: object[]) => ({
  v: '5.7.0',
  nm: name,
  fr: framesPerSecond,
  ip: 0,
  op: length,
  w: 960,
  h: 1440,
  ddd: 0,
  assets: [],
  layers: layers.map((content, index) => ({ ind: index + 1, ...content })),
});
