import type { FastifyInstance } from 'fastify';
import type { Product } from '../catalogue/product';
import { products } from '../catalogue/products';
import { coverOf } from './covers/coverOf';
import { missingCover } from './missingCover';
import { render, type Size, sizes } from './render';

const ADDRESS = /^(\d{13})(?:_p(\d))?(?:_(s\d+x\d+)\.jpg)?$/;

/** The host of product pictures: "<ean>_s550x406.jpg" is the front, "<ean>_p2_s550x406.jpg" the second picture. */
export function addPictures(host: FastifyInstance) {
  host.get<{ Params: { name: string } }>('/pimages/:name', async ({ params }, reply) => {
    const [, ean = '', number = '1', size = 's550x406'] = params.name.match(ADDRESS) ?? [];
    const product = products[ean];
    if (!product || !isSize(size)) return reply.code(404).send();
    return reply.type('image/png').send(await pictureOf(product, size, Number(number)));
  });
  host.get('/mimages/0000000000000_s550x406.jpg.jpg', async (_, reply) =>
    reply.type('image/png').send(await render('missing', 's550x406', missingCover)),
  );
}

const isSize = (name: string): name is Size => name in sizes;

const pictureOf = (product: Product, size: Size, number: number) =>
  render(`${product.ean} ${number}`, size, () => coverOf(product, number));
