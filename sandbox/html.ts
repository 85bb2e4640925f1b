import { readFileSync } from 'node:fs';
import { collectionPage } from './catalogue/addresses';
import { ports } from './ports';

/** An HTML file with its addresses filled in: "{{site}}" and "{{collection:Staff Picks}}". */
export const readHtml = (file: string) =>
  readFileSync(file, 'utf8')
    .replaceAll('{{site}}', `http://localhost:${ports.site}`)
    .replace(/\{\{collection:(.+?)\}\}/g, (_, name) => collectionPage(name));
