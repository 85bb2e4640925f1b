/*
 * Answers two calls about stores, both resting on stockOf: a lookup reports the figures, and a
 * reservation goes through only if something is available. A reservation leaves its messages in
 * the outbox, and the handler itself lowers no stock.
 */
import type { FastifyInstance } from 'fastify';
import { products } from '../../catalogue/products';
import { putInOutbox } from '../../outbox';
import { stockOf } from '../../stores/stock';
import { storeById } from '../../stores/stores';

type Lookup = { store_num?: string; item?: { ean?: string } };
type Reservation = { storeId?: number; ean?: string; title?: string; email?: string; sms?: boolean; phone?: string };

/** What the stores have, and what they put aside. These calls have no version segment. */
export function addInventoryCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: Lookup }>('/inventory/lookup/item', ({ body }, reply) => {
    const ean = body.item?.ean ?? '';
    const product = products[ean];
    const store = storeById(body.store_num ?? '');
    // Comes before the stock is worked out, so such a store answers 500 even for a product that
    // the catalogue lacks.
    if (store?.stock === 'unknown') return reply.code(500).send({ message: 'The store does not answer.' });
    const stock = product ? stockOf(product, store) : { eligible: 0, available: 0 };
    return { store_num: body.store_num, item: { ean, ...stock } };
  });
  gateway.post<{ Body: Reservation }>('/ropis/reserve', ({ body }, reply) => {
    const product = products[body.ean ?? ''];
    // The id may arrive as a number here, while the lookup gets text, hence the conversion.
    const store = storeById(String(body.storeId));
    if (!product || !store || !stockOf(product, store).available) {
      return reply.code(400).send({ errorMessage: 'Sorry, this item is no longer available at this store.' });
    }
    const subject = `${body.title} waits for you at ${store.name}`;
    putInOutbox('mail', { to: body.email, subject });
    // The mail goes out in either case; the text message comes on top of it when asked for.
    if (body.sms) putInOutbox('textMessage', { to: body.phone, text: subject });
    return { success: true };
  });
}
