import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'opentype.js';
import subsetFont from 'subset-font';
import { type FontNames, renameFont } from './renameFont';

/** The originals of the theme's faces, under the names that the theme gives them. */
const faces = {
  'Lato-Regular': 'Lato-Regular',
  'Lato-Medium': 'Lato-Medium',
  'Lato-Bold': 'Lato-Bold',
  'Lato-Heavy': 'Lato-Heavy',
  'PoynterOSDisp-Semibold': 'SourceSerif4-SemiBold',
  'PoynterOSDisp-Bold': 'SourceSerif4-Bold',
  'PoynterOSDisp-BoldItalic': 'SourceSerif4-BoldItalic',
};

/** Latin letters with their accents, and what stands between words. Anything else shows in a face of the phone's own. */
const characters = [
  [0x20, 0x17f], // most European languages
  [0x218, 0x21b], // Romanian
  [0x1a0, 0x1a1], // Vietnamese
  [0x1af, 0x1b0],
  [0x1e80, 0x1ef9],
  [0x2000, 0x206f], // punctuation
  [0x20a0, 0x20bf], // currencies
  [0x2100, 0x215f], // ™, № and fractions
]
  .flatMap(([first = 0, last = 0]) => Array.from({ length: last - first + 1 }, (_, index) => first + index))
  .map((code) => String.fromCodePoint(code))
  .join('');

const options = {
  targetFormat: 'truetype',
  /** What a text shows without asking for it: letters moved together or joined, accents in their places. */
  keepFeatures: ['kern', 'liga', 'clig', 'calt', 'ccmp', 'locl', 'mark'],
  noHinting: true,
  // It would speak of the original's names.
  dropTables: ['STAT'],
} as const;

async function buildFonts() {
  for (const [name, original] of Object.entries(faces)) {
    const font = readFileSync(join(__dirname, 'originals', `${original}.ttf`));
    const cut = await subsetFont(font, characters, options);
    writeFileSync(join(__dirname, '../../assets/fonts', `${name}.ttf`), renameFont(cut, namesOf(font, name)));
  }
}

/** The licence keeps the original's name for the original. The app's code finds a face by its technical name. */
function namesOf(original: Buffer, name: string): FontNames {
  const font = parse(new Uint8Array(original).buffer);
  const family = `Quill Field ${name.replace('Lato-', 'Sans ').replace('PoynterOSDisp-', 'Serif ')}`;
  return {
    copyright: font.getEnglishName('copyright'),
    family,
    style: 'Regular',
    full: family,
    technical: name,
    licence: font.getEnglishName('license'),
  };
}

buildFonts();
