import type { FastifyInstance, FastifyRequest } from 'fastify';
import { products } from '../catalogue/products';
import { customerById } from '../customers/customers';
import { pushSettingsOf } from '../customers/pushSettings';
import { shopperIdOf } from '../session/tokens';

/** The customer's record beside the commerce account. */
export function addProfileCalls(backend: FastifyInstance) {
  backend.register(async (profiles) => {
    const customerOf = ({ headers }: FastifyRequest) => customerById(shopperIdOf(String(headers.atgjwtoken)) ?? '');
    profiles.addHook('preHandler', async (request, reply) => {
      if (!customerOf(request)) return reply.code(401).send({ message: 'Nobody is signed in.' });
    });

    profiles.get('/v1/profiles', () => ({ cafeEnabled: true }));

    profiles.get('/v1/profiles/setting/notifications', (request) => ({
      notifications: pushSettingsOf(customerOf(request)?.id ?? ''),
    }));

    profiles.get('/v1/profiles/pagelyn', (request) => ({
      books: Object.fromEntries((customerOf(request)?.ownedEbooks ?? []).map((ean) => [ean, lockerRecord(ean)])),
      syncDate: new Date().toISOString(),
    }));
  });
}

function lockerRecord(ean: string) {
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
