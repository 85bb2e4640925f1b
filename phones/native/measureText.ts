import { readdirSync, readFileSync } from 'node:fs';
import { join, parse as parsePath } from 'node:path';
import { type Font, parse } from 'opentype.js';

/** A piece of a text with one look. */
export type Run = { text: string; fontFamily?: string; fontSize: number; letterSpacing: number; lineHeight?: number };

type Face = { font: Font; widths: Map<string, number> };

const folder = join(__dirname, '../../assets/fonts');
const faces = new Map<string | undefined, Face>(
  readdirSync(folder).map((file) => [
    parsePath(file).name,
    { font: parse(new Uint8Array(readFileSync(join(folder, file))).buffer), widths: new Map() },
  ]),
);
/** A phone's own font is another on each system. This is the app's, for what names none. */
const usual = faces.get('Lato-Regular') as Face;
const faceOf = ({ fontFamily }: Run) => faces.get(fontFamily) ?? usual;

/** Marks for the direction of writing take no room. */
const UNSEEN = /[\u200b\u200e\u200f]/g;

function widthOf(run: Run, text: string) {
  const { font, widths } = faceOf(run);
  const seen = text.replace(UNSEEN, '');
  const width = widths.get(seen) ?? font.getAdvanceWidth(seen, 1);
  widths.set(seen, width);
  return width * run.fontSize + seen.length * run.letterSpacing;
}

/** How much of a line stands above the letters' foot, and how high it is. */
function lineOf(run: Run) {
  const { ascender, descender, unitsPerEm } = faceOf(run).font;
  const [above, below] = [ascender, -descender].map((part) => (part / unitsPerEm) * run.fontSize) as [number, number];
  const height = run.lineHeight ?? above + below;
  return { height, baseline: above + (height - above - below) / 2 };
}

/** Where the letters of a text's first line stand, from its upper edge. */
export const baselineOf = (runs: Run[]) => Math.max(0, ...runs.slice(0, 1).map((run) => lineOf(run).baseline));

/** A line end, some blanks, or a word. */
const PIECE = /\n|[^\S\n]+|\S+/g;

/**
 * How much room a text takes that may be so wide, and have so many lines. It breaks between words, and within those that
 * are too long. An empty one is as high as a line.
 */
export function measureText(runs: Run[], { limit = Number.NaN, maxLines = Number.POSITIVE_INFINITY }) {
  const room = Number.isNaN(limit) ? Number.POSITIVE_INFINITY : Math.max(limit, 1);
  const heights: number[] = [];
  /** The widest line, if only the text itself ended any. */
  let natural = 0;
  let paragraph = 0;
  let line = 0;
  let blank = 0;
  let height = 0;
  const endLine = () => {
    heights.push(height);
    [line, blank] = [0, 0];
  };
  for (const run of runs) {
    height = Math.max(height, lineOf(run).height);
    for (const piece of run.text.match(PIECE) ?? []) {
      const width = piece === '\n' ? 0 : widthOf(run, piece);
      paragraph = piece === '\n' ? 0 : paragraph + width;
      natural = Math.max(natural, paragraph);
      if (piece === '\n') endLine();
      else if (!piece.trim()) blank += width;
      else {
        // Rounding must not break a line.
        if (line > 0 && line + blank + width > room + 0.01) endLine();
        line += blank + width;
        blank = 0;
        for (; line > room + 0.01; line -= room) heights.push(height);
      }
    }
  }
  endLine();
  return { width: natural, height: heights.slice(0, maxLines).reduce((sum, one) => sum + one, 0) };
}
