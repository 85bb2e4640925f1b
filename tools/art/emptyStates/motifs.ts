import { gold, green, ink, mix, paper, tan } from '../palette';
import { placed } from '../picture';

/** Softer than ink, so that a drawing stays calm beside black text. */
const pencil = mix(ink, green, 0.45);

/** The one line that all illustrations are drawn with. */
const lineWidth = 1.9;
export const line = `fill="none" stroke="${pencil}" stroke-width="${lineWidth}" stroke-linecap="round" stroke-linejoin="round"`;
export const outlined = (fill: string) =>
  `fill="${fill}" stroke="${pencil}" stroke-width="${lineWidth}" stroke-linecap="round" stroke-linejoin="round"`;

/** A line of dots. */
export const dashed = (path: string) => `<path d="${path}" ${line} stroke-dasharray="0.1 5.5"/>`;

export const sage = mix(green, paper, 0.62);
export const mist = mix(green, paper, 0.86);
const sand = mix(tan, paper, 0.5);
export const honey = mix(gold, paper, 0.45);

/** The window that stands behind every subject, its sill on the line y = 0, centred on x = 0. */
export function arch(width: number, height: number, fill = sand) {
  const radius = width / 2;
  return `<path d="M${-radius} 0V${radius - height}a${radius} ${radius} 0 0 1 ${width} 0V0Z" fill="${fill}"/>`;
}

/** The ground that a subject stands on: a line with a gap, as if drawn by hand. */
export function ground(from: number, to: number, y: number) {
  return `<path d="M${from} ${y}h9M${from + 18} ${y}H${to}" ${line}/>`;
}

/** A closed book lying on its side: back to the left, leaves to the right. Its lower left corner is 0, 0. */
export function lyingBook(width: number, height: number, colour: string) {
  const board = 4.2;
  const bend = height * 0.4;
  const inner = bend - 3;
  const leaves = `M${width - 4} ${-board}H${bend}C${inner} ${-board} ${inner} ${board - height} ${bend} ${board - height}H${width - 4}C${width - 8} ${-height * 0.62} ${width - 8} ${-height * 0.38} ${width - 4} ${-board}Z`;
  const cover = `M${width} 0H${bend}C${-bend * 0.35} 0 ${-bend * 0.35} ${-height} ${bend} ${-height}H${width}V${board - height}H${bend}C${inner} ${board - height} ${inner} ${-board} ${bend} ${-board}H${width}Z`;
  return [
    `<path d="${leaves}" ${outlined(paper)}/>`,
    `<path d="M${bend + 9} ${-height / 2}H${width - 18}" fill="none" stroke="${tan}" stroke-width="${lineWidth}" stroke-linecap="round"/>`,
    `<path d="${cover}" ${outlined(colour)}/>`,
  ].join('');
}

/** A closed book lying on its side, its back to the viewer, with a band at each end. Its lower left corner is 0, 0. */
export function lyingBack(width: number, height: number, colour: string, band = paper) {
  const label = (x: number) =>
    `<path d="M${x} ${lineWidth / 2 - height}v${height - lineWidth}" fill="none" stroke="${band}" stroke-width="4"/>`;
  return [
    `<rect x="0" y="${-height}" width="${width}" height="${height}" rx="3" fill="${colour}"/>`,
    label(12),
    label(width - 12),
    `<rect x="0" y="${-height}" width="${width}" height="${height}" rx="3" ${line}/>`,
  ].join('');
}

/** A closed book standing upright, its back to the viewer. Its lower left corner is 0, 0. */
export function standingBook(width: number, height: number, colour: string, bands = 2) {
  const band = (y: number) => `<path d="M0 ${y}H${width}" ${line}/>`;
  const marks = [band(-height + 8), band(-8), ...(bands > 2 ? [band(-height + 13)] : [])].slice(0, bands).join('');
  return `<rect x="0" y="${-height}" width="${width}" height="${height}" rx="2" ${outlined(colour)}/>${marks}`;
}

type Spine = [width: number, height: number, colour: string, bands?: number];

/** Books side by side on a shelf, from x = 0. */
export function bookRow(spines: Spine[]) {
  let x = 0;
  return spines
    .map(([width, height, colour, bands]) => {
      const book = placed(standingBook(width, height, colour, bands), x, 0);
      x += width;
      return book;
    })
    .join('');
}

/** A twig whose leaves are the barbs of a quill. It grows upwards from 0, 0. */
export function sprig(height: number, colour = green, pairs = 4) {
  const step = height / (pairs + 1.6);
  const blade = (y: number, length: number, side: number) =>
    `<path d="M0 ${y}C${side * length * 0.25} ${y - length * 0.75} ${side * length * 0.8} ${y - length * 0.85} ${side * length * 0.95} ${y - length}C${side * length} ${y - length * 0.45} ${side * length * 0.6} ${y - length * 0.05} 0 ${y}Z"/>`;
  const leaves = Array.from({ length: pairs }, (_, index) => {
    const y = -step * (index + 0.9);
    const length = step * (1.5 - index * 0.13);
    return blade(y, length, 1) + blade(y, length, -1);
  }).join('');
  const top = -step * (pairs + 0.1);
  const tip = `<path d="M0 ${top}C${-step * 0.5} ${top - step * 0.5} ${-step * 0.35} ${top - step} 0 ${-height}C${step * 0.35} ${top - step} ${step * 0.5} ${top - step * 0.5} 0 ${top}Z"/>`;
  return `<g fill="${colour}">${leaves}${tip}</g><path d="M0 0V${top}" fill="none" stroke="${colour}" stroke-width="${lineWidth}" stroke-linecap="round"/>`;
}

/** A cup seen from the side, standing on 0, 0 at its middle. */
export function cup(width: number, height: number, colour = paper) {
  const half = width / 2;
  return [
    `<path d="M${half - 2} ${-height * 0.78}h${width * 0.12}a${height * 0.24} ${height * 0.24} 0 0 1 0 ${height * 0.48}h${-width * 0.18}" ${line}/>`,
    `<path d="M${-half} ${-height}H${half}V${-height * 0.45}C${half} ${-height * 0.1} ${half * 0.6} 0 ${half * 0.35} 0H${-half * 0.35}C${-half * 0.6} 0 ${-half} ${-height * 0.1} ${-half} ${-height * 0.45}Z" ${outlined(colour)}/>`,
  ].join('');
}

/** Warm air: a line that curls upwards from 0, 0. */
export function steam(height: number) {
  const curl = height / 3;
  return `<path d="M0 0c${-curl * 0.5} ${-curl * 0.6} ${-curl * 0.5} ${-curl * 0.9} 0 ${-curl * 1.5}s${curl * 0.5} ${-curl * 0.9} 0 ${-curl * 1.5}" ${line}/>`;
}
