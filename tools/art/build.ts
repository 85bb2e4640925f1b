import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { pictures } from './manifest';
import { asSvg, type Picture } from './picture';

const folder = `${__dirname}/../../assets/images`;

/** All files, or those whose name holds the text given on the command line. */
const wanted = process.argv[2] ?? '';

async function render(file: string, picture: Picture) {
  const svg = asSvg(picture);
  const pixels = (scale: number) => sharp(new Resvg(svg, { fitTo: { mode: 'zoom', value: scale } }).render().asPng());
  mkdirSync(dirname(`${folder}/${file}`), { recursive: true });
  if (file.endsWith('.jpg')) {
    await pixels(1).jpeg({ quality: 84, mozjpeg: true, chromaSubsampling: '4:4:4' }).toFile(`${folder}/${file}`);
    return;
  }
  for (const scale of [1, 2, 3]) {
    const name = scale === 1 ? file : file.replace(/\.png$/, `@${scale}x.png`);
    await pixels(scale).png({ palette: true, quality: 95, effort: 10 }).toFile(`${folder}/${name}`);
  }
}

async function build() {
  for (const [file, picture] of Object.entries(pictures)) {
    if (file.includes(wanted)) await render(file, picture);
  }
}

build();
