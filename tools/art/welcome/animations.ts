/*
 * Describes three Lottie animations: books in flight, steam over a cup and a card that turns. Each
 * is a list of layers whose keys pair a frame with a value, and the staggered starts leave each
 * movement time to end within its animation's length. Places are given in the coordinates of the
 * welcome boards, so a shift in a background has to be repeated here.
 */
import { letters } from '../letters';
import { green, ink, lightGold, mix, navy, tan, white } from '../palette';
import {
  animation,
  box,
  type Curve,
  circle,
  curve,
  easing,
  type Frames,
  fill,
  group,
  layer,
  outlines,
  type Point,
  stroke,
  transform,
} from './lottie';

/** How long a book is on the wing, and one beat of its pages. */
const flight = 130;
/**
 * In frames, from one pose of the pages to the opposite one, so a full flap up and down takes 28.
 */
const beat = 14;

/** An open book that beats its pages like wings, on one wide curve from the gutter into the sky. */
function flyingBook(length: number, start: number, to: Point, bend: number, size: number) {
  // Side mirrors the page, and lift raises its outer edge while the spine stays put. Both poses
  // have the same four points in the same order, which Lottie needs to blend one into the other.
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
  // Rounding up and adding one gives 11 keys, the last at start + 140, so the pages keep beating
  // until the flight ends at 130.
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
  // Tangents relative to the two ends: the book leaves upwards and arrives from below, and the
  // sign of bend decides to which side the path swings.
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
  // The layer gets no movement of its own; its ks is replaced whole, and p comes after the spread
  // so that the curved path wins over the position in placing.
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
  // Rises 34 units in 60 frames and is clear again at the end. The latest curl starts at 54 and is
  // gone by 114 of 120.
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

/**
 * The hill writes out half of these sizes, 150 and 95, as its edges, so it has to change with
 * them.
 */
const cardWidth = 300;
const cardHeight = 190;
const sun = circle(76, [78, -30]);
const ampersand = outlines(letters('&', { face: 'serifItalic', size: 62, x: 76, y: -10, align: 'centre' }).path);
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
 * The offsets run from 0 to 186, and taking off 93 centres them on the label.
 */
const bars = [0, 9, 15, 27, 33, 45, 57, 63, 72, 84, 90, 102, 111, 120, 129, 138, 150, 156, 168, 177, 186].map(
  (x, index) => box(index % 3 === 0 ? 5 : 3, 56, 0, [x - 93, 30]),
);

/** The card's two sides, each shown while it faces the viewer. */
function turningCard(length: number) {
  const half = length / 2;
  const turn = 13;
  // Squeezing the width alone imitates a turn about the upright axis. With a length of 180 the
  // front closes from 77 to 90 and the back opens until 103; the back closes from 154 to 167 and
  // the front opens until 180. Opacity swaps the sides at 90 and 167, when both have no width.
  const width = (from: number, to: number, at: number): Frames => [
    [at, [from, 100]],
    [at + turn, [to, 100]],
  ];
  // The first and last keys are equal, so a repeat starts without a jump.
  const floating: Frames = [
    [0, [480, 610]],
    [half, [480, 590]],
    [length, [480, 610]],
  ];
  // Lottie paints earlier shapes over later ones, so the shadow comes last, 9 units lower.
  const card = (name: string, scale: Frames, opacity: Frames, shapes: object[]) =>
    layer(name, length, { at: floating, scale, opacity }, [
      ...shapes,
      group(box(cardWidth, cardHeight, 14, [0, 9]), fill(ink, 14)),
    ]);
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

/**
 * The animations lie over the welcome screen's backgrounds and cover the window as those do. Each is a file of
 * assets/animations/ with the name of its background.
 */
export const animations = {
  shopping: animation('Books rise from the open one', 240, [
    flyingBook(240, 0, [470, 440], -170, 0.95),
    flyingBook(240, 46, [680, 470], 120, 0.8),
    flyingBook(240, 96, [270, 470], -60, 0.75),
  ]),
  cafe: animation('Steam over the cup', 120, [steam(120, 0, 343), steam(120, 26, 355), steam(120, 54, 366)]),
  member: animation('A member card turns', 180, turningCard(180)),
};
