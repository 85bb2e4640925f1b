/*
 * Answers the calls about a signed-in customer's profile, notification settings and e-books. A
 * hook turns the token in the atgjwtoken header into a customer and ends the request with 401 if
 * there is none, so the handlers can rely on request.customer. The hook holds for what is
 * registered in the same scope, which is why the library calls are added inside it.
 */
import type { FastifyInstance } from 'fastify';
import { products } from '../catalogue/products';
import { customerById } from '../customers/customers';
import { pushSettingsOf } from '../customers/pushSettings';
import { shopperIdOf } from '../session/tokens';
import { addLibraryCalls } from './libraryCalls';

/** The customer's record beside the commerce account. */
export function addProfileCalls(backend: FastifyInstance) {
  backend.register(async (profiles) => {
    profiles.decorateRequest('customer');
    profiles.addHook('preHandler', async (request, reply) => {
      // A missing header becomes the text "undefined" and is looked up like any other token.
      // Without a shopper id, the empty one is tried.
      const customer = customerById(shopperIdOf(String(request.headers.atgjwtoken)) ?? '');
      if (!customer) return reply.code(401).send({ message: 'Nobody is signed in.' });
      request.customer = customer;
    });

    profiles.get('/v1/profiles', () => ({ cafeEnabled: true }));

    profiles.get('/v1/profiles/setting/notifications', ({ customer }) => ({
      notifications: pushSettingsOf(customer.id),
    }));

    profiles.get('/v1/profiles/pagelyn', ({ customer }) => ({
      books: Object.fromEntries(customer.ownedEbooks.map((ean) => [ean, lockerRecord(ean)])),
      syncDate: new Date().toISOString(),
    }));

    addLibraryCalls(profiles);
  });
}

function lockerRecord(ean: string) {
  // An EAN that isn't in the catalogue still gets a record: its name, type and work id are
  // undefined, so they drop out of the JSON, and contributors is empty.
  const { work, skuType } = products[ean] ?? {};
  const contributors = (work?.credits.Author ?? []).map((name) => ({ name }));
  const authors = { directors: [], cast: [], contributors, narrators: [] };
  return {
    bookModel: { ean, name: work?.title, skuType, workId: work?.id, authors },
    type: skuType,
    addedDate: '2026-03-01T12:00:00Z',
    changeDate: '2026-03-01T12:00:00Z',
    status: null,
  };
}
