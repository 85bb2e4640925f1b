import { readFileSync } from 'node:fs';
import { type Font, parse } from 'opentype.js';

const faces = {
  serif: 'SourceSerif4-SemiBold',
  serifItalic: 'SourceSerif4-BoldItalic',
  sansBold: 'Lato-Bold',
  sansHeavy: 'Lato-Heavy',
};
type Face = keyof typeof faces;

const loaded = new Map<Face, Font>();
function font(face: Face) {
  const known = loaded.get(face);
  if (known) return known;
  const { buffer } = new Uint8Array(readFileSync(`${__dirname}/../fonts/originals/${faces[face]}.ttf`));
  const parsed = parse(buffer);
  loaded.set(face, parsed);
  return parsed;
}

type Lettering = {
  face?: Face;
  size: number;
  x?: number;
  /** The line that the letters stand on. */
  y?: number;
  /** Between letters, in pixels. */
  spacing?: number;
  align?: 'left' | 'centre';
};

/** A text as outlines: the path, the same as path data, the box that its ink fills, and its advance. */
export function letters(text: string, { face = 'serif', size, x = 0, y = 0, spacing = 0, align = 'left' }: Lettering) {
  const options = { kerning: true, letterSpacing: spacing / size };
  const width = font(face).getAdvanceWidth(text, size, options) - spacing;
  const start = align === 'centre' ? x - width / 2 : x;
  const path = font(face).getPath(text, start, y, size, options);
  return { path, d: path.toPathData(2), box: path.getBoundingBox(), width };
}

/** A line of text in one colour. */
export function text(content: string, colour: string, lettering: Lettering) {
  return `<path d="${letters(content, lettering).d}" fill="${colour}"/>`;
}
