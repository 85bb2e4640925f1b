import type { FastifyInstance } from 'fastify';
import { products } from '../../catalogue/products';
import { stockOf } from '../../stores/stock';
import { storeById } from '../../stores/stores';

type Lookup = { store_num?: string; item?: { ean?: string } };

/** Whether a store has an article: the one call without the version segment. */
export function addInventoryCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: Lookup }>('/inventory/lookup/item', ({ body }) => {
    const ean = body.item?.ean ?? '';
    const product = products[ean];
    const store = storeById(body.store_num ?? '');
    const stock = product && store ? stockOf(product, store) : { eligible: 0, available: 0 };
    return { store_num: body.store_num, item: { ean, ...stock } };
  });
}
