/*
 * Makes pieces of landscape and ornament as SVG strings from the basic shapes. Where something
 * should look irregular, the numbers come from a generator started with a seed, so the same
 * arguments give the same picture each time. The order in which those numbers are taken is
 * therefore part of the result: an added or moved call changes what is drawn after it.
 */
import { around, chance, circle, type Point, path, polygon, times } from './svg';

/** Land from one edge to the other: a gently rolling line with everything under it filled. */
export function hills(y: number, roll: number, seed: number, fill: string, { width = 600, height = 900 } = {}) {
  const next = chance(seed);
  // Faster waves are flatter, so small bumps ride on one broad swell. Together they stray at most
  // about 1.68 times the roll from y: 70 gives up to about 118 up or down.
  const waves = [1, 2.3, 4.1].map((pace) => ({ pace, phase: next() * 6.28, size: roll / pace }));
  const heightAt = (x: number) =>
    y + waves.reduce((sum, { pace, phase, size }) => sum + size * Math.sin((x / width) * pace * 3.14 + phase), 0);
  // 41 points make 40 steps, so both edges are included; at a width of 1200 they are 30 apart.
  const ridge = Array.from({ length: 41 }, (_, index): Point => {
    const x = (index * width) / 40;
    return [x, heightAt(x)];
  });
  return polygon([...ridge, [width, height], [0, height]], fill);
}

export function stars(count: number, seed: number, fill: string, { width = 600, height = 500, size = 2.4 } = {}) {
  const next = chance(seed);
  // Each star takes four numbers: x, y, size and opacity. A higher count therefore adds stars
  // without moving the earlier ones. The radius is 0.4 to 1.4 times the size.
  return times(count, () =>
    circle(next() * width, next() * height, size * (0.4 + next()), fill, { opacity: 0.4 + next() * 0.6 }),
  );
}

/** Rays of a sun, or the pleats of a fan. */
export const rays = (
  middle: Point,
  count: number,
  from: number,
  to: number,
  fill: string,
  { first = 0, span = 360, share = 0.5 } = {},
) =>
  times(count, (index) => {
    // Angles run clockwise from the top. Twelve rays over 360 degrees start every 30, and a share
    // of 0.5 makes each 15 wide, with as much left open.
    const start = first + (index * span) / count;
    const end = start + (span / count) * share;
    return polygon(
      [around(middle, start, from), around(middle, start, to), around(middle, end, to), around(middle, end, from)],
      fill,
    );
  });

/** A tree without leaves, drawn from its foot upwards. */
export function bareTree([x, y]: Point, height: number, fill: string, { seed = 1, lean = 0, spread = 28 } = {}) {
  const next = chance(seed);
  // Draws one tapering piece and then calls itself for the forks at its end. Each level is 0.62
  // times as thick, and below 0.7 it stops: a tree of 300 starts at 10.5 and has six levels, while
  // one under 20 draws nothing.
  const branch = (from: Point, direction: number, length: number, thickness: number): string => {
    if (thickness < 0.7) return '';
    const to = around(from, direction, length);
    const edges = (at: Point, width: number): [Point, Point] => [
      around(at, direction - 90, width),
      around(at, direction + 90, width),
    ];
    const [a, b] = edges(from, thickness);
    const [c, d] = edges(to, thickness * 0.62);
    const forks = next() > 0.25 ? [-1, 1] : [-1, 0.2, 1];
    // The corners go up one side and down the other; in the order a, b, c, d the outline would
    // cross itself. The far end is as wide as the next branch begins, so the joints fit.
    return (
      polygon([a, c, d, b], fill) +
      forks
        .map((fork) =>
          branch(
            to,
            direction + fork * spread * (0.5 + next()) + lean,
            length * (0.66 + next() * 0.2),
            thickness * 0.62,
          ),
        )
        .join('')
    );
  };
  return branch([x, y], lean / 2, height * 0.3, height * 0.035);
}

/** A leaf whose stalk is at the point. */
export function leaf(at: Point, direction: number, length: number, fill: string, breadth = 0.3) {
  const tip = around(at, direction, length);
  // These are control points, and the curve goes only half as far out. The leaf's full width is
  // thus length times breadth: 30 for a length of 100 and a breadth of 0.3.
  const left = around(around(at, direction, length * 0.45), direction - 90, length * breadth);
  const right = around(around(at, direction, length * 0.45), direction + 90, length * breadth);
  const to = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  return path(`M${to(at)}Q${to(left)} ${to(tip)}Q${to(right)} ${to(at)}Z`, fill);
}

/**
 * The point is the foot of the trunk. Four tiers, each lower and wider, overlap because they step
 * by 0.17 of the height but are 0.38 tall. At a height of 100 the lowest tier ends 11 above the
 * foot and the trunk starts at 15, hidden behind no gap.
 */
export const pine = ([x, y]: Point, height: number, fill: string) =>
  times(4, (index) => {
    const top = y - height + index * height * 0.17;
    const half = height * (0.11 + index * 0.05);
    return polygon(
      [
        [x, top],
        [x + half, top + height * 0.38],
        [x - half, top + height * 0.38],
      ],
      fill,
    );
  }) +
  polygon(
    [
      [x - height * 0.02, y - height * 0.15],
      [x + height * 0.02, y - height * 0.15],
      [x + height * 0.02, y],
      [x - height * 0.02, y],
    ],
    fill,
  );
