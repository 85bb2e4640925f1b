/*
 * Builds three Lottie documents as plain objects when the module loads. Small helpers each make
 * one piece of the format: shapes go into groups, groups into layers, and layers into an
 * animation. Times are frame numbers at 30 a second, so 240 frames last eight seconds. Still and
 * moving values take the same way through `property`, which writes the form that the format wants
 * for each. Each motion is timed to fit its document's length, so that the end meets the
 * beginning.
 */
import type { Path } from 'opentype.js';
import { letters } from './letters';
import { green, ink, lightGold, mix, navy, tan, white } from './palette';

/**
 * The three animations of the welcome screen, as Lottie documents on the board of its backgrounds (960 x 1440), so that
 * both cover the window alike: books that fly up from the open one, steam over the cup, and a member card that turns.
 */
type Point = [x: number, y: number];
/** A closed or open curve: its corners, and the handles before and after each, relative to it. */
type Curve = { v: Point[]; i: Point[]; o: Point[]; c: boolean };
/**
 * A single number is wrapped in an array too, as in `[start, [0]]`: `isFrames` and the easing rely
 * on it.
 */
type Frames = [time: number, value: number[]][];
type Animated = number | number[] | Frames;

const framesPerSecond = 30;

/**
 * Looks at the first element only: `[100, 100]` is one still value, `[[0, [0]], [60, [100]]]` is a
 * list of frames.
 */
const isFrames = (value: Animated): value is Frames => Array.isArray(value) && Array.isArray(value[0]);

/** Starts and ends gently, on each of the axes. */
const easing = (axes: number) => ({
  i: { x: Array(axes).fill(0.6), y: Array(axes).fill(1) },
  o: { x: Array(axes).fill(0.4), y: Array(axes).fill(0) },
});

/** A property that stands still or eases from one value to the next. */
function property(value: Animated) {
  if (!isFrames(value)) return { a: 0, k: value };
  return { a: 1, k: value.map(([t, s]) => ({ t, s, ...easing(s.length) })) };
}

type Placing = { at?: Animated; scale?: Animated; turn?: Animated; opacity?: Animated; anchor?: number[] };

/**
 * The defaults change nothing; scale and opacity are percentages, so 100 is full.
 */
const transform = ({ at = [0, 0], scale = [100, 100], turn = 0, opacity = 100, anchor = [0, 0] }: Placing) => ({
  p: property(at),
  a: property(anchor),
  s: property(scale),
  r: property(turn),
  o: property(opacity),
});

/**
 * Lottie wants channels from 0 to 1: `80` is 128 / 255, rounded to 0.502. The hex needs all six
 * digits; a short form such as `#fff` would end in NaN.
 */
function colour(hex: string) {
  const channels = [1, 3, 5].map((start) =>
    Number((Number.parseInt(hex.slice(start, start + 2), 16) / 255).toFixed(3)),
  );
  return { a: 0, k: [...channels, 1] };
}

const fill = (hex: string, opacity = 100) => ({ ty: 'fl', c: colour(hex), o: property(opacity), r: 1 });
const stroke = (hex: string, width: number) => ({
  ty: 'st',
  c: colour(hex),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});
/**
 * Fills and strokes colour only the shapes of their own group. The format expects the group's
 * transform as its last item.
 */
const group = (...shapes: object[]) => ({ ty: 'gr', it: [...shapes, { ty: 'tr', ...transform({}) }] });
const curve = (shape: Curve) => ({ ty: 'sh', ks: { a: 0, k: shape } });
/**
 * Placed by its centre, as circles are, not by a corner.
 */
const box = (width: number, height: number, radius: number, at: number[] = [0, 0]) => ({
  ty: 'rc',
  s: property([width, height]),
  p: property(at),
  r: property(radius),
});
const circle = (size: number, at: number[]) => ({ ty: 'el', s: property([size, size]), p: property(at) });

/**
 * Handles of zero length make straight edges. The three lists must stay equally long, since they
 * are matched by index.
 */
const corners = (points: Point[], closed = true): Curve => ({
  v: points,
  i: points.map((): Point => [0, 0]),
  o: points.map((): Point => [0, 0]),
  c: closed,
});

/** The outlines of a letter as curves. */
function outlines(path: Path) {
  const curves: Curve[] = [];
  const round = (value: number) => Number(value.toFixed(1));
  for (const command of path.commands) {
    // Each move starts a new curve, so a letter with holes gives several. Closing needs no point
    // of its own, because `corners` marks the curve as closed.
    if (command.type === 'M') curves.push(corners([]));
    const current = curves.at(-1);
    if (!current || command.type === 'Z') continue;
    const point: Point = [round(command.x), round(command.y)];
    const previous = current.v.at(-1);
    let arriving: Point = [0, 0];
    if (previous && (command.type === 'Q' || command.type === 'C')) {
      const isCubic = command.type === 'C';
      const first: Point = [command.x1, command.y1];
      const second: Point = isCubic ? [command.x2, command.y2] : first;
      // A quadratic curve has one control point, and the equal cubic has handles two thirds of the
      // way to it. From (0, 0) over (30, 60) to (60, 0), the handles are (20, 40) at the start and
      // (-20, 40) at the end.
      const reach = isCubic ? 1 : 2 / 3;
      // The outgoing handle belongs to the previous corner, which was stored with a zero handle
      // before this command was known.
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
const layer = (name: string, length: number, placing: Placing, shapes: object[]) => ({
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
 * Layers are numbered from 1 in the order given, and the first lies on top.
 */
const animation = (name: string, length: number, layers: object[]) => ({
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

/** How long a book is on the wing, and one beat of its pages. */
const flight = 130;
const beat = 14;

/** An open book that beats its pages like wings, on one wide curve from the gutter into the sky. */
function flyingBook(length: number, start: number, to: Point, bend: number, size: number) {
  // `side` is -1 or 1 and mirrors the wing, while the edge at x = 0 stays put so that both meet in
  // the gutter. As y grows downwards, a lift of 34 raises the outer edge and -8 lowers it.
  const wing = (side: number, lift: number): Curve => ({
    v: [
      [0, 0],
      [side * 62, -lift],
      [side * 62, 34 - lift],
      [0, 34],
    ],
    i: [
      [0, 0],
      [side * -22, -12],
      [0, 0],
      [side * 20, -14],
    ],
    o: [
      [side * 18, -16],
      [0, 0],
      [side * -22, -12],
      [0, 0],
    ],
    c: true,
  });
  // Eleven keyframes, 14 apart, reach 140 frames after the start, so the wings still beat when the
  // flight ends at 130.
  const beating = (side: number) => ({
    ty: 'sh',
    ks: {
      a: 1,
      k: Array.from({ length: Math.ceil(flight / beat) + 1 }, (_, index) => ({
        t: start + index * beat,
        s: [wing(side, index % 2 ? -8 : 34)],
        ...easing(1),
      })),
    },
  });
  const from: Point = [480, 880];
  // With no opacity at either end, the book is unseen before and after its flight. The last one
  // starts at 96 and is gone by 226, before the 240 frames are over.
  const placing = transform({
    scale: [
      [start, [size * 20, size * 20]],
      [start + flight, [size * 100, size * 100]],
    ],
    turn: [
      [start, [-12]],
      [start + flight, [10]],
    ],
    opacity: [
      [start, [0]],
      [start + 16, [100]],
      [start + flight - 24, [100]],
      [start + flight, [0]],
    ],
  });
  // Handles of the flight path, relative to its start and its end. A negative bend swings the path
  // to the left: -170 puts the first handle at (310, 750).
  const curved = { to: [bend, -130], ti: [bend, 130] };
  const position = {
    a: 1,
    k: [
      { t: start, s: from, ...curved, ...easing(1) },
      { t: start + flight, s: to },
    ],
  };
  const pages = [-1, 1].map((side) =>
    group(beating(side), fill(side < 0 ? white : mix(tan, white, 0.6)), stroke(green, 5)),
  );
  // The later `ks` replaces the layer's own transform, because `property` can't carry the handles
  // of a curved path.
  return { ...layer('book', length, {}, pages), ks: { ...placing, p: position } };
}

/** A curl of warm air that rises and fades. */
function steam(length: number, start: number, x: number) {
  const curl: Curve = {
    v: [
      [0, 0],
      [0, -34],
      [0, -68],
    ],
    i: [
      [0, 0],
      [-14, 12],
      [14, 12],
    ],
    o: [
      [-14, -12],
      [14, -12],
      [0, 0],
    ],
    c: false,
  };
  // A curl lives for 60 frames. The last of the cup's three starts at 54 and has faded by 114,
  // within the document's 120.
  return layer(
    'steam',
    length,
    {
      at: [
        [start, [x, 872]],
        [start + 60, [x, 838]],
      ],
      opacity: [
        [start, [0]],
        [start + 22, [85]],
        [start + 60, [0]],
      ],
    },
    [group(curve(curl), stroke(white, 5))],
  );
}

const cardWidth = 300;
const cardHeight = 190;
const sun = circle(76, [78, -30]);
const ampersand = outlines(letters('&', { face: 'serifItalic', size: 62, x: 76, y: -10, align: 'centre' }).path);
/**
 * Its sides and foot repeat half the card's size, 150 and 95, so they have to change with
 * `cardWidth` and `cardHeight`.
 */
const hill: Curve = {
  v: [
    [-150, 30],
    [150, 12],
    [150, 83],
    [138, 95],
    [-138, 95],
    [-150, 83],
  ],
  i: [
    [0, 0],
    [-90, -24],
    [0, 0],
    [7, 0],
    [0, 0],
    [0, 7],
  ],
  o: [
    [90, -40],
    [0, 0],
    [0, 7],
    [0, 0],
    [-7, 0],
    [0, 0],
  ],
  c: true,
};
/**
 * The positions run from 0 to 186, and taking off 93 centres them on the card. Every third bar is
 * 5 wide, the others 3.
 */
const bars = [0, 9, 15, 27, 33, 45, 57, 63, 72, 84, 90, 102, 111, 120, 129, 138, 150, 156, 168, 177, 186].map(
  (x, index) => box(index % 3 === 0 ? 5 : 3, 56, 0, [x - 93, 30]),
);

/** The card's two sides, each shown while it faces the viewer. */
function turningCard(length: number) {
  const half = length / 2;
  const turn = 13;
  const width = (from: number, to: number, at: number): Frames => [
    [at, [from, 100]],
    [at + turn, [to, 100]],
  ];
  // Ends where it starts, so the card doesn't jump when the animation repeats.
  const floating: Frames = [
    [0, [480, 610]],
    [half, [480, 590]],
    [length, [480, 610]],
  ];
  // Adds the card's shadow as the last and so lowest shape: the same outline, 9 further down, in
  // ink at 14 percent.
  const card = (name: string, scale: Frames, opacity: Frames, shapes: object[]) =>
    layer(name, length, { at: floating, scale, opacity }, [
      ...shapes,
      group(box(cardWidth, cardHeight, 14, [0, 9]), fill(ink, 14)),
    ]);
  // A turn is a width squeezed to 0 and opened again on the other side. With 180 frames, the front
  // closes from 77 to 90 and the back opens from 90 to 103; the back closes from 154 to 167 and
  // the front opens from 167 to 180. Opacity switches within one frame, at 90 and 167, when both
  // widths are 0.
  return [
    card(
      'front',
      [...width(100, 0, half - turn), ...width(0, 100, length - turn)],
      [
        [0, [100]],
        [half - 1, [100]],
        [half, [0]],
        [length - turn - 1, [0]],
        [length - turn, [100]],
      ],
      [
        group(curve(hill), fill(mix(navy, ink, 0.2))),
        group(...ampersand, fill(navy)),
        group(sun, fill(lightGold)),
        group(box(cardWidth, cardHeight, 14), fill(navy)),
      ],
    ),
    card(
      'back',
      [...width(0, 100, half), ...width(100, 0, length - 2 * turn)],
      [
        [0, [0]],
        [half - 1, [0]],
        [half, [100]],
        [length - turn - 1, [100]],
        [length - turn, [0]],
      ],
      [
        group(...bars, fill(ink)),
        group(box(236, 84, 8, [0, 30]), fill(white)),
        group(box(110, 9, 4.5, [-63, -56]), fill(lightGold)),
        group(box(70, 7, 3.5, [-83, -36]), fill(mix(navy, white, 0.5))),
        group(box(cardWidth, cardHeight, 14), fill(navy)),
      ],
    ),
  ];
}

/** By their file under assets/animations/. */
export const animations = {
  shopping: animation('Books rise from the open one', 240, [
    flyingBook(240, 0, [470, 440], -170, 0.95),
    flyingBook(240, 46, [680, 470], 120, 0.8),
    flyingBook(240, 96, [270, 470], -60, 0.75),
  ]),
  cafe: animation('Steam over the cup', 120, [steam(120, 0, 343), steam(120, 26, 355), steam(120, 54, 366)]),
  member: animation('A member card turns', 180, turningCard(180)),
};
