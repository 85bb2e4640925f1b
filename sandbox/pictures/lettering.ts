import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Font, parse } from 'opentype.js';

const PROJECT = join(__dirname, '../..');

const files = {
  serif: 'assets/fonts/PoynterOSDisp-Bold.ttf',
  serifItalic: 'assets/fonts/PoynterOSDisp-BoldItalic.ttf',
  sans: 'assets/fonts/Lato-Regular.ttf',
  sansBold: 'assets/fonts/Lato-Heavy.ttf',
  fat: 'node_modules/@expo-google-fonts/abril-fatface/400Regular/AbrilFatface_400Regular.ttf',
  tall: 'node_modules/@expo-google-fonts/league-gothic/400Regular/LeagueGothic_400Regular.ttf',
  old: 'node_modules/@expo-google-fonts/im-fell-dw-pica/400Regular/IMFellDWPica_400Regular.ttf',
  oldItalic: 'node_modules/@expo-google-fonts/im-fell-dw-pica/400Regular_Italic/IMFellDWPica_400Regular_Italic.ttf',
  geometric: 'node_modules/@expo-google-fonts/josefin-sans/600SemiBold/JosefinSans_600SemiBold.ttf',
  thin: 'node_modules/@expo-google-fonts/josefin-sans/300Light/JosefinSans_300Light.ttf',
  brush: 'node_modules/@expo-google-fonts/caveat-brush/400Regular/CaveatBrush_400Regular.ttf',
  soft: 'node_modules/@expo-google-fonts/yeseva-one/400Regular/YesevaOne_400Regular.ttf',
};

export type Face = keyof typeof files;

const faces = new Map<Face, Font>();

function fontOf(face: Face) {
  const font = faces.get(face) ?? parse(new Uint8Array(readFileSync(join(PROJECT, files[face]))).buffer);
  faces.set(face, font);
  return font;
}

export type Lettering = {
  face: Face;
  color: string;
  /** Where the block stands: the middle or the left edge of its lines, and the top of the first capital. */
  x: number;
  y: number;
  /** The widest and the highest that it may become; the letters shrink until they fit. */
  width: number;
  height?: number;
  size: number;
  lines?: number;
  align?: 'middle' | 'left';
  /** Between letters, as a share of their size. */
  spacing?: number;
  /** Between base lines, as a share of the size. */
  leading?: number;
};

/** Sets a longer text from the left edge, at the size asked for. */
export function setParagraph(text: string, { face, color, x, y, width, size, leading = 1.4 }: Lettering) {
  const font = fontOf(face);
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1) ?? ''} ${word}`.trim();
    if (lines.length > 0 && font.getAdvanceWidth(longer, size) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  const paths = lines.map((line, index) =>
    font.getPath(line, x, y + size * (0.7 + index * leading), size).toPathData(1),
  );
  return { svg: `<path fill="${color}" d="${paths.join('')}"/>`, height: size * (0.7 + (lines.length - 1) * leading) };
}

/** Draws a text as outlines, as large as it fits, in lines of even length. */
export function letter(text: string, lettering: Lettering) {
  const { face, color, x, y, width, height = Number.POSITIVE_INFINITY, lines: mostLines = 1 } = lettering;
  const { align = 'middle', spacing = 0, leading = 1.1 } = lettering;
  const font = fontOf(face);
  const capital = (font.tables.os2?.sCapHeight || font.unitsPerEm * 0.7) / font.unitsPerEm;
  const widthOf = (line: string, size: number) =>
    font.getAdvanceWidth(line, size) + spacing * size * Math.max(0, line.length - 1);
  const heightAt = (count: number, size: number) => size * (capital + (count - 1) * leading);

  const fittingLines = (size: number) => {
    const lines = breakEvenly(text, mostLines, (line) => widthOf(line, size), width);
    return lines && heightAt(lines.length, size) <= height ? lines : null;
  };
  let size = lettering.size;
  let lines = fittingLines(size);
  while (!lines) {
    size *= 0.96;
    lines = fittingLines(size);
  }

  const paths = lines.map((line, index) => {
    const left = align === 'middle' ? x - widthOf(line, size) / 2 : x;
    const base = y + size * (capital + index * leading);
    return font.getPath(line, left, base, size, { letterSpacing: spacing }).toPathData(1);
  });
  return `<path fill="${color}" d="${paths.join('')}"/>`;
}

/** The fewest lines that are no wider than allowed, as even as they can be; null when it takes too many. */
function breakEvenly(text: string, mostLines: number, widthOf: (line: string) => number, widest: number) {
  const words = text.split(' ');
  for (let count = 1; count <= Math.min(mostLines, words.length); count++) {
    const [best] = waysToBreak(words, count)
      .map((lines) => ({ lines, width: Math.max(...lines.map(widthOf)) }))
      .toSorted((a, b) => a.width - b.width);
    if (best && best.width <= widest) return best.lines;
  }
  return null;
}

function waysToBreak(words: string[], count: number): string[][] {
  if (count === 1) return [[words.join(' ')]];
  return words
    .slice(0, words.length - count + 1)
    .flatMap((_, index) =>
      waysToBreak(words.slice(index + 1), count - 1).map((rest) => [words.slice(0, index + 1).join(' '), ...rest]),
    );
}
