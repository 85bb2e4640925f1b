import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { encode } from 'html-entities';
import { pageAt } from '../catalogue/pages';
import { products } from '../catalogue/products';
import { search } from '../catalogue/search';
import { publicWishList } from '../customers/wishLists';
import { serveFolder } from '../folder';
import { readHtml } from '../html';
import { addDocuments } from './documents';
import { framed } from './frame';
import { productContent, shelfContent } from './shopPages';

const WRITTEN_PAGES = join(__dirname, 'pages');

/** The web store's site: the pages that the app shows in a web view, and those that they link to. */
export function addSite(site: FastifyInstance) {
  serveFolder(site, '/assets/', join(__dirname, 'assets'));
  serveFolder(site, '/fonts/', join(__dirname, '../../assets/fonts'));
  serveFolder(site, '/static/redesign/release/css/', join(__dirname, 'css'));

  site.get<{ Querystring: { ean?: string } }>('/w/*', ({ query }, reply) => {
    const product = products[query.ean ?? ''];
    return product ? sendPage(reply, product.work.title, productContent(product)) : sendMissingPage(reply);
  });
  site.get<{ Params: { '*': string } }>('/s/*', ({ params }, reply) => {
    const query = params['*'].replaceAll('+', ' ');
    const heading = `“${encode(query)}”`;
    return sendPage(reply, heading, shelfContent(heading, search(query)));
  });
  site.get<{ Querystring: { giftlistId?: string } }>('/account/wishlist.jsp', ({ query }, reply) => {
    const list = publicWishList(query.giftlistId ?? '');
    if (!list) return sendMissingPage(reply);
    const name = encode(list.name);
    return sendPage(
      reply,
      name,
      shelfContent(
        name,
        list.entries.flatMap(({ ean }) => products[ean] ?? []),
      ),
    );
  });
  addDocuments(site);
  site.get<{ Params: { '*': string } }>('/*', ({ params }, reply) => {
    const path = `/${params['*']}`;
    const shelf = pageAt(path);
    if (shelf) return sendPage(reply, shelf.title, shelfContent(shelf.title, shelf.products));
    const content = writtenPage(path);
    return content ? sendPage(reply, headingIn(content), content) : sendMissingPage(reply);
  });
}

const sendPage = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(framed(title, content));

function sendMissingPage(reply: FastifyReply) {
  reply.code(404);
  return sendPage(
    reply,
    'Page not found',
    '<h1>This page is out of print</h1><p>Try the <a href="/">front door</a>.</p>',
  );
}

/** The page that is kept as a file under its path. */
function writtenPage(path: string) {
  const name = path.replace(/^\/|\/$/g, '') || 'home';
  const file = join(WRITTEN_PAGES, `${name}.html`);
  return file.startsWith(WRITTEN_PAGES) && existsSync(file) ? readHtml(file) : null;
}

const headingIn = (content: string) => content.match(/<h1>(.*?)<\/h1>/)?.[1] ?? 'Quillfield';
