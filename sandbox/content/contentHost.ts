/*
 * Registers the routes of the content host: style sheets and fonts from folders, HTML fragments,
 * category content, the nutrition PDF, and the data and picture of the promotions. Fragments come
 * from one table, so a new one needs an entry there and an HTML file of that name in the fragments
 * folder. The same address gives either the bare fragment or a whole page around it, depending on
 * who asks.
 */
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { NUTRITION_PATH, nutritionPdf } from '../cafe/nutrition';
import { serveFolder } from '../folder';
import { readHtml } from '../html';
import { moorWeekend } from '../pictures/moorWeekend';
import { render } from '../pictures/render';
import { ports } from '../ports';
import { addCategoryContent } from './categories';
import { sweepstakes } from './sweepstakes';
import { upsell } from './upsell';

/** Pieces of HTML that the app draws among its own content, by path. */
const fragments: Record<string, string> = {
  '/content/ccr/h/modal/html/2017/1/free-shipping.use.html': 'freeShipping',
  '/content/ccr/h/help/terms-of-use-2023-jan-01.use.html': 'termsOfUse',
  '/content/ccr/h/gifts/walking-notebook.use.html': 'walkingNotebook',
  '/content/ccr/h/sweepstakes/moor-weekend.use.html': 'moorWeekend',
  '/content/ccr/h/events/signing-evening.use.html': 'signingEvening',
  '/content/ccr/h/browse/reading-hour.use.html': 'readingHour',
};

/**
 * Both paths get the same answer from the same handler.
 */
const SWEEPSTAKES_PATHS = [
  '/content/ccr/web/pdp/sweepstakes/2023/8/sweepstakes-pdp-prod.caas.json',
  '/content/ccr/web/stores/sweepstakes/sweepstakes/2023/7/pdp-sweepstakes1.caas.json',
];

/** The host of managed content, which the shop's editors change without a new build. */
export function addContent(host: FastifyInstance) {
  serveFolder(host, '/etc/designs/ccr/static/html/css/', join(__dirname, 'css'));
  serveFolder(host, '/fonts/', join(__dirname, '../../assets/fonts'));
  for (const [path, name] of Object.entries(fragments)) {
    host.get(path, ({ headers }, reply) => {
      // Read within the handler, so a missing file shows up when its path is requested and not at
      // the start.
      const fragment = readHtml(join(__dirname, 'fragments', `${name}.html`));
      const isOpenedAsPage = headers.accept?.includes('text/html');
      return reply.type('text/html; charset=utf-8').send(isOpenedAsPage ? asPage(fragment) : fragment);
    });
  }
  addCategoryContent(host);
  host.get(NUTRITION_PATH, (_, reply) => reply.type('application/pdf').send(nutritionPdf()));
  // The function itself is the handler, so it runs anew for each request and its dates keep up
  // with the day.
  for (const path of SWEEPSTAKES_PATHS) host.get(path, sweepstakes);
  host.get('/content/ccr/zarer/zarer-upsell-data/2025/1/zarer-upsell-data-cq.caas.json', upsell);
  // The picture is drawn on request and sent as image/png, whatever the ending of the path says.
  host.get('/content/dam/sweepstakes/moor-weekend.jpg', async (_, reply) =>
    reply.type('image/png').send(await render('moor weekend', 's1200x630', moorWeekend)),
  );
}

/** The app's sheets show some of the pieces by their address. */
const asPage = (fragment: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Quillfield</title>
<link rel="stylesheet" href="/etc/designs/ccr/static/html/css/qfappcq.css">
</head>
<body class="qfappcq">
${fragment}
<script src="http://localhost:${ports.site}/assets/bridge.js"></script>
</body>
</html>`;
