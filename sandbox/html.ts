import { readFileSync } from 'node:fs';
import { collectionPage, pictureAddress } from './catalogue/addresses';
import { ports } from './ports';

/** An HTML file with its addresses filled in: "{{site}}", "{{picture:2100000420308}}", "{{collection:Staff Picks}}". */
export const readHtml = (file: string) =>
  readFileSync(file, 'utf8')
    .replaceAll('{{site}}', `http://localhost:${ports.site}`)
    .replace(/\{\{picture:(\d+)\}\}/g, (_, ean) => pictureAddress(ean))
    .replace(/\{\{collection:(.+?)\}\}/g, (_, name) => collectionPage(name));
