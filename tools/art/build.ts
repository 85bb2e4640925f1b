import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { appIcons } from './appIcons';
import { pictures } from './manifest';
import { asSvg, type Picture } from './picture';
import { animations } from './welcome/animations';
import { wordMark } from './wordMark';

const root = `${__dirname}/../..`;

/** All files, or only those whose name holds the text given on the command line. */
const wanted = process.argv[2] ?? '';

/** Writes one file for each density of screen, the first without a mark in its name. */
async function draw(file: string, picture: Picture, densities: number[]) {
  mkdirSync(dirname(file), { recursive: true });
  for (const density of densities) {
    const pixels = sharp(new Resvg(asSvg(picture), { fitTo: { mode: 'zoom', value: density } }).render().asPng());
    if (file.endsWith('.jpg')) {
      await pixels.jpeg({ quality: 84, mozjpeg: true, chromaSubsampling: '4:4:4' }).toFile(file);
    } else {
      const name = density === 1 ? file : file.replace(/\.png$/, `@${density}x.png`);
      // Few colours make a small file, but a gradient would fall into dots.
      const hasGradient = picture.content.includes('Gradient');
      await pixels.png(hasGradient ? { compressionLevel: 9 } : { palette: true, quality: 95, effort: 10 }).toFile(name);
    }
  }
}

/** The word mark is also drawn by code, which takes its outlines from here. */
function writeWordMark() {
  const { letters, ampersand } = wordMark();
  writeFileSync(
    `${root}/src/ui/assets/wordMark.ts`,
    `/** The outlines of the word mark "QUILL & FIELD" in a box of 500 x 42.096, drawn by tools/art. */
export const wordMark = {
  letters:
    '${letters}',
  ampersand:
    '${ampersand}',
};
`,
  );
}

function writeAnimations() {
  for (const [name, animation] of Object.entries(animations)) {
    writeFileSync(`${root}/assets/animations/${name}.json`, `${JSON.stringify(animation)}\n`);
  }
}

async function build() {
  writeWordMark();
  writeAnimations();
  for (const [name, picture] of Object.entries(pictures)) {
    const file = `assets/images/${name}`;
    if (file.includes(wanted)) await draw(`${root}/${file}`, picture, name.endsWith('.jpg') ? [1] : [1, 2, 3]);
  }
  for (const [name, picture] of Object.entries(appIcons)) {
    const file = `assets/app/${name}`;
    if (file.includes(wanted)) await draw(`${root}/${file}`, picture, [1]);
  }
}

build();
