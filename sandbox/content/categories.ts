import { dirname, join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { collectionPage } from '../catalogue/addresses';
import { serveFolder } from '../folder';

const ICONS = join(dirname(require.resolve('lucide-static/package.json')), 'icons');

/** Entries stand under keys of their own, in no list. */
const favorites = {
  title: 'Customer Favorites',
  'content-node': {
    'customer-favorites-par': {
      category: entry('Staff Picks', collectionPage('Staff Picks'), 'star'),
      category_2041: entry('Bestsellers', '/b/books/_/N-1fZ29Z8q8', 'trophy'),
      category_877: entry('Membership Terms', '/h/membership-terms-conditions', 'badge-check'),
    },
  },
};

function entry(title: string, url: string, icon: string) {
  return { title, url, fileReference: `/content/dam/ccr/icons/${icon}.svg` };
}

/** What the page of the shop's departments shows beside them, and the icons of all. */
export function addCategoryContent(host: FastifyInstance) {
  host.get('/content/ccr/zarer/customer-favorites/2022/1/highlights.caas.json', () => favorites);
  serveFolder(host, '/content/dam/ccr/icons/', ICONS);
}
