import { amber, gold, green, ink, lightGold, mix, paper, tan, white } from '../palette';
import { area, placed, stroke } from '../picture';

type Stop = [offset: number, colour: string];

/** A colour that changes from top to bottom, to fill with as `url(#id)`. */
export const gradient = (id: string, ...stops: Stop[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops
    .map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/** Light that fades outwards, to fill a circle with as `url(#id)`. */
export const glow = (id: string, colour: string, strength: number) =>
  `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;

export const circle = (x: number, y: number, radius: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;

/** The sheen of a white wall. */
export const cream = mix(tan, white, 0.62);

/** A tree like an upright quill: a vane in two tones, parted where its barbs have opened. It stands on 0, 0. */
function quillTree(height: number, colour: string, lean = 0) {
  const at = (x: number, y: number) => `${(x * height).toFixed(1)} ${(-y * height).toFixed(1)}`;
  const left = `M${at(0, 0.13)}C${at(-0.075, 0.16)} ${at(-0.125, 0.27)} ${at(-0.128, 0.4)}L${at(-0.05, 0.375)}L${at(-0.128, 0.45)}C${at(-0.12, 0.7)} ${at(-0.06, 0.9)} ${at(0.012, 1)}Z`;
  const right = `M${at(0, 0.13)}C${at(0.06, 0.15)} ${at(0.118, 0.24)} ${at(0.13, 0.36)}C${at(0.138, 0.45)} ${at(0.132, 0.53)} ${at(0.118, 0.6)}L${at(0.045, 0.57)}L${at(0.105, 0.645)}C${at(0.085, 0.8)} ${at(0.05, 0.92)} ${at(0.012, 1)}Z`;
  const shaft = `M0 2C${at(0.006, 0.4)} ${at(0, 0.7)} ${at(0.01, 0.93)}`;
  const tree =
    area(left, mix(colour, lightGold, 0.22)) +
    area(right, colour) +
    stroke(shaft, mix(colour, ink, 0.3), Math.max(1.4, height * 0.014));
  return placed(tree, 0, 0, { turn: lean });
}

export type Place = [x: number, y: number, height: number, lean?: number];

export const trees = (colour: string, places: Place[]) =>
  places.map(([x, y, height, lean]) => placed(quillTree(height, colour, lean), x, y)).join('');

/** A pot with three quill shrubs, standing on 0, 0. */
export const planter = [
  trees(mix(green, paper, 0.12), [
    [-14, -40, 120, -14],
    [14, -40, 120, 14],
  ]),
  trees(green, [[0, -40, 150]]),
  area('M-30 -52H30L24 0H-24Z', mix(gold, tan, 0.45)),
  area('M-34 -58H34V-46H-34Z', mix(gold, tan, 0.25)),
].join('');

const spineColours = [
  green,
  mix(gold, paper, 0.2),
  mix(green, paper, 0.4),
  tan,
  mix(green, ink, 0.3),
  mix(amber, white, 0.3),
];

/** Book backs on a board, between two points of it. The same seed gives the same books; light fades them. */
export function spines(from: number, to: number, board: number, height: number, seed: number, light = 0) {
  const books: string[] = [];
  let x = from;
  for (let index = seed; x < to - 6; index++) {
    const width = Math.min(8 + ((index * 7) % 5) * 2, to - x);
    const tall = height * (0.72 + ((index * 5) % 7) * 0.045);
    const colour = spineColours[(index * 5 + seed) % spineColours.length] ?? green;
    books.push(area(`M${x} ${board}v${-tall}h${width - 1}v${tall}Z`, mix(colour, lightGold, light)));
    if (index % 3 === 0) books.push(area(`M${x} ${board - tall * 0.8}h${width - 1}v2h${1 - width}Z`, lightGold));
    x += index % 9 === 5 ? width + 12 : width;
  }
  return books.join('');
}
