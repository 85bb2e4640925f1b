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

function pixels(picture: Picture, scale: number) {
  return sharp(new Resvg(asSvg(picture), { fitTo: { mode: 'zoom', value: scale } }).render().asPng());
}

async function draw(file: string, picture: Picture) {
  mkdirSync(dirname(file), { recursive: true });
  if (file.endsWith('.jpg')) {
    await pixels(picture, 1).jpeg({ quality: 84, mozjpeg: true, chromaSubsampling: '4:4:4' }).toFile(file);
  } else if (picture.isPhoto) {
    await pixels(picture, 1).png({ effort: 10, compressionLevel: 9 }).toFile(file);
  } else {
    for (const scale of [1, 2, 3]) {
      const scaled = scale === 1 ? file : file.replace(/\.png$/, `@${scale}x.png`);
      await pixels(picture, scale).png({ palette: true, quality: 95, effort: 10 }).toFile(scaled);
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
  const files = [
    ...Object.entries(pictures).map(([name, picture]) => ({ file: `assets/images/${name}`, picture })),
    ...Object.entries(appIcons).map(([name, picture]) => ({ file: `assets/app/${name}`, picture })),
  ];
  for (const { file, picture } of files) {
    if (file.includes(wanted)) await draw(`${root}/${file}`, picture);
  }
}

build();
