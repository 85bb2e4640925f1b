import type { Path } from 'opentype.js';
import { letters } from './letters';
import { drawing } from './picture';

/** The box that the word mark fills. */
const wordMarkSize = { width: 500, height: 42.096 };

const baseline = 35.6;

/** Each glyph and the space after it: wider than the face's own, and less beside letters that stand open there. */
const glyphs: [glyph: string, spaceAfter: number][] = [
  ['Q', 13.5],
  ['U', 15],
  ['I', 15],
  ['L', 8.5],
  ['L', 18.5],
  ['&', 20.5],
  ['F', 12.5],
  ['I', 15],
  ['E', 14.5],
  ['L', 9],
  ['D', 0],
];

/** The outlines of "QUILL & FIELD", the letters apart from the ampersand, which has a colour of its own. */
export function wordMark() {
  const outlines = { letters: '', ampersand: '' };
  let x = -2.3;
  for (const [glyph, spaceAfter] of glyphs) {
    const isAmpersand = glyph === '&';
    const { path, width } = isAmpersand
      ? letters(glyph, { face: 'serifItalic', size: 56, x, y: baseline + 1.6 })
      : letters(glyph, { face: 'serif', size: 52, x, y: baseline });
    if (glyph === 'Q') shortenTail(path);
    outlines[isAmpersand ? 'ampersand' : 'letters'] += path.toPathData(2);
    x += width + spaceAfter;
  }
  return outlines;
}

/** The face's own tail hangs so deep that the letters would have to be small. */
function shortenTail(path: Path) {
  const shorten = (y: number) => (y > baseline ? baseline + (y - baseline) * 0.58 : y);
  for (const command of path.commands) {
    if ('y' in command) command.y = shorten(command.y);
    if ('y1' in command) command.y1 = shorten(command.y1);
    if ('y2' in command) command.y2 = shorten(command.y2);
  }
}

/** The word mark as a drawing, as wide as asked. */
export function wordMarkPicture(width: number, colour: string, ampersandColour: string) {
  const outlines = wordMark();
  const scale = width / wordMarkSize.width;
  return drawing(
    width,
    Math.ceil(wordMarkSize.height * scale),
    `<g transform="scale(${scale})"><path d="${outlines.letters}" fill="${colour}"/><path d="${outlines.ampersand}" fill="${ampersandColour}"/></g>`,
  );
}

/** The sign of the house, as high as asked, its middle on 0, 0. */
export function ampersand(height: number, colour: string) {
  const { box } = letters('&', { face: 'serifItalic', size: 100 });
  const scale = height / (box.y2 - box.y1);
  const outline = letters('&', { face: 'serifItalic', size: 100 * scale });
  const x = -(outline.box.x1 + outline.box.x2) / 2;
  const y = -(outline.box.y1 + outline.box.y2) / 2;
  return `<path d="${outline.d}" fill="${colour}" transform="translate(${x} ${y})"/>`;
}
