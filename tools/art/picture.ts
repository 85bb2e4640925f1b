import { readFileSync } from 'node:fs';

/** A drawing: its size in points, and what stands inside its `svg` element. */
export type Picture = { width: number; height: number; content: string };

/** Drawings by their file. */
export type Pictures = Record<string, Picture>;

export function drawing(width: number, height: number, ...content: string[]): Picture {
  return { width, height, content: content.join('') };
}

export function asSvg({ width, height, content }: Picture) {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;
}

/** Moves, turns and scales a part of a drawing. */
export function placed(part: string, x: number, y: number, { turn = 0, scale = 1 } = {}) {
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${part}</g>`;
}

/** A shape in one colour. */
export const area = (path: string, colour: string, opacity = 1) =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/** A line with round ends. */
export const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Every line of every icon is this wide, whatever the icon's size. */
const strokeWidth = 1.75;

type IconOptions = { colour?: string; size?: number; fill?: string; stroke?: number };

/** Lines on a grid of 24 x 24, in one colour; black ones are tinted by the screens. */
export function icon(
  lines: string,
  { colour = '#000000', size = 24, fill = 'none', stroke = strokeWidth }: IconOptions = {},
) {
  const scale = size / 24;
  return drawing(
    size,
    size,
    `<g transform="scale(${scale})" fill="${fill}" color="${colour}" stroke="${colour}" stroke-width="${stroke / scale}" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );
}

/** The lines of a glyph of the Lucide set. */
export function glyph(name: string) {
  const source = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
  return source
    .slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.lastIndexOf('</svg>'))
    .replace(/\s+/g, ' ');
}
