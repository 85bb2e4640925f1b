import type { FastifyInstance } from 'fastify';
import { addOrderSubmission } from '../cafe/orderSubmission';
import { engagementId } from '../customers/pushSettings';
import { keys } from '../keys';
import { addHandshake } from './handshake';
import { addProfileCalls } from './profileCalls';
import { remoteConfiguration } from './remoteConfiguration';
import { addSignIn } from './signIn';
import { addWalletPasses } from './walletPasses';

/** The app configuration and profile backend. */
export function addConfigurationBackend(app: FastifyInstance) {
  app.register(
    async (backend) => {
      backend.addHook('preHandler', async ({ headers }, reply) => {
        if (headers['api-key'] !== keys.configuration) return reply.code(401).send({ message: 'Unknown Api-Key' });
      });
      // A body that can't be read is the caller's mistake.
      backend.setErrorHandler((error: Error, _request, reply) => reply.code(400).send({ message: error.message }));

      backend.get('/config', () => remoteConfiguration);
      backend.get<{ Params: { userId: string } }>('/h/:userId', ({ params }) => ({
        hash: engagementId(params.userId),
      }));
      // Asked for by one of the app's debug screens alone, which shows the whole answer.
      backend.post(`/${keys.cafeAccountPath}`, () => ({ cafeAccount: 'none' }));
      addHandshake(backend);
      addSignIn(backend);
      addWalletPasses(backend);
      addProfileCalls(backend);
      addOrderSubmission(backend);
    },
    { prefix: '/node' },
  );
}
