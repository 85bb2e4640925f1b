import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { NUTRITION_PATH, nutritionPage } from '../cafe/nutrition';
import { readHtml } from '../html';
import { plainPage } from './frame';

const CAFE_TERMS = join(__dirname, '../cafe/terms.html');

const UNKNOWN = '<h1>Document</h1><p>Here the document would be, if this were more than a stand-in.</p>';

/** What other companies show to readers of the shop's and the café's documents. */
export function addDocuments(site: FastifyInstance) {
  // Phones that can't show a PDF see its pages here.
  site.get<{ Querystring: { url?: string } }>('/document-viewer', ({ query }, reply) => {
    const content = query.url?.endsWith(NUTRITION_PATH) ? nutritionPage() : UNKNOWN;
    return reply.type('text/html; charset=utf-8').send(plainPage('Document', `<main>${content}</main>`));
  });
  site.get('/cafe-terms', (_, reply) =>
    reply.type('text/html; charset=utf-8').send(plainPage('Terms of Sale', `<main>${readHtml(CAFE_TERMS)}</main>`)),
  );
}
