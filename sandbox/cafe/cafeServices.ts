import type { FastifyInstance } from 'fastify';
import { ports } from '../ports';
import { orderingService } from './orderingService';
import { paymentService } from './paymentService';
import { cardVault } from './vault';

/** The companies behind the cafés. The order itself goes to the profile backend. */
export function addCafeServices(app: FastifyInstance) {
  app.register(orderingService, { prefix: '/cafe' });
  app.register(paymentService, { prefix: '/till' });
  app.register(cardVault, { prefix: '/vault' });
  app.get('/cafe/terms', (_, reply) => reply.redirect(`http://localhost:${ports.site}/cafe-terms`));
}
