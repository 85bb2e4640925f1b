/*
 * Serves product pictures and portraits over HTTP and prepares front covers before anybody asks.
 * An address is taken apart, checked against the products and sizes, and turned into a drawing
 * function for render, whose buffer is sent with an hour of caching.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { Product } from '../catalogue/product';
import { products, titles } from '../catalogue/products';
import { coverOf } from './covers/coverOf';
import { missingCover } from './missingCover';
import { portraitOf } from './portraits';
import { addPromotions } from './promotions/promotions';
import { render, type Size, sizes } from './render';

const ADDRESS = /^(\d{13})(?:_p(\d))?(?:_(s\d+x\d+)\.jpg)?$/;

/** The host of product pictures: "<ean>_s550x406.jpg" is the front, "<ean>_p2_s550x406.jpg" the second picture. */
export function addPictures(host: FastifyInstance) {
  host.get<{ Params: { name: string } }>('/pimages/:name', async ({ params }, reply) => {
    // Parts left out of the address take their defaults: thirteen digits alone mean picture 1 at
    // s550x406.
    const [, ean = '', number = '1', size = 's550x406'] = params.name.match(ADDRESS) ?? [];
    // A copy is replaced by the product it names, one step only, so both are rendered under the
    // same name.
    const product = products[products[ean]?.copyOf ?? ean];
    if (!product || !isSize(size)) return reply.code(404).send();
    return sendPicture(reply, await pictureOf(product, size, Number(number)));
  });
  host.get('/mimages/0000000000000_s550x406.jpg.jpg', async (_, reply) =>
    sendPicture(reply, await render('missing', 's550x406', missingCover)),
  );
  host.get<{ Params: { name: string } }>('/people/:name.jpg', async ({ params }, reply) => {
    const draw = portraitOf(params.name);
    return draw ? sendPicture(reply, await render(params.name, 's192x300', draw)) : reply.code(404).send();
  });
  addPromotions(host);
}

const isSize = (name: string): name is Size => name in sizes;

const sendPicture = (reply: FastifyReply, picture: Buffer) =>
  reply.header('Cache-Control', 'max-age=3600').type('image/png').send(picture);

const pictureOf = (product: Product, size: Size, number: number) =>
  render(`${product.ean} ${number}`, size, () => coverOf(product, number));

/** Makes the covers that lists show, one by one while nobody waits, so that a full shelf comes at once. */
export async function drawAhead() {
  await sleep(4000);
  for (const product of titles) {
    // Uses the same name and size as a plain request for the front; waiting for each keeps
    // drawings from piling up.
    await pictureOf(product, 's550x406', 1);
    await sleep(20);
  }
}
