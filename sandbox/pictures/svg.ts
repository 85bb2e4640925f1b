/** A drawing without its frame: shapes on a surface of a known size. */
export type Drawing = { width: number; height: number; shapes: string };

export type Point = [x: number, y: number];

export const document = ({ width, height, shapes }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

type Style = Record<string, string | number>;

const attributes = (style: Style) =>
  Object.entries(style)
    .map(([name, value]) => `${name}="${typeof value === 'number' ? Number(value.toFixed(1)) : value}"`)
    .join(' ');

export const rect = (x: number, y: number, width: number, height: number, fill: string, style: Style = {}) =>
  `<rect ${attributes({ x, y, width, height, fill, ...style })}/>`;

export const circle = (cx: number, cy: number, r: number, fill: string, style: Style = {}) =>
  `<circle ${attributes({ cx, cy, r, fill, ...style })}/>`;

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string, style: Style = {}) =>
  `<ellipse ${attributes({ cx, cy, rx, ry, fill, ...style })}/>`;

export const path = (d: string, fill: string, style: Style = {}) => `<path ${attributes({ d, fill, ...style })}/>`;

/** An open line with round ends. */
export const line = (d: string, stroke: string, width: number, style: Style = {}) =>
  path(d, 'none', { stroke, 'stroke-width': width, 'stroke-linecap': 'round', 'stroke-linejoin': 'round', ...style });

/** Corners as points, or written as "10,20 30,40 50,60". */
export const polygon = (corners: Point[] | string, fill: string, style: Style = {}) => {
  const points =
    typeof corners === 'string' ? corners : corners.map((point) => point.map((n) => n.toFixed(1))).join(' ');
  return `<polygon ${attributes({ points, fill, ...style })}/>`;
};

export const moved = (shapes: string, x: number, y: number, { turned = 0, scaled = 1 } = {}) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turned}) scale(${scaled})">${shapes}</g>`;

/** A colour that changes from top to bottom, for use as "url(#id)". Stops are spread evenly. */
export const fade = (id: string, ...colors: string[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops(colors)}</linearGradient>`;

/** A colour that changes from the middle outwards. */
export const glow = (id: string, ...colors: string[]) => `<radialGradient id="${id}">${stops(colors)}</radialGradient>`;

/** "#rrggbbaa" fades out, too. */
const stops = (colors: string[]) =>
  colors
    .map((color, index) => {
      const opacity = color.length === 9 ? Number.parseInt(color.slice(7), 16) / 255 : 1;
      return `<stop offset="${index / (colors.length - 1)}" stop-color="${color.slice(0, 7)}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** The same shapes for many numbers, from 0 on. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Numbers from 0 to 1 that look like chance and are the same at each start. */
export function chance(seed: number) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** The point so far from a middle in a direction; 0 degrees is up. */
export const around = ([x, y]: Point, degrees: number, distance: number): Point => [
  x + distance * Math.sin((degrees * Math.PI) / 180),
  y - distance * Math.cos((degrees * Math.PI) / 180),
];
