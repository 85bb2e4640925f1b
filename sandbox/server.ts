import Fastify, { type FastifyInstance } from 'fastify';
import { addAddressEcho } from './addressEcho';
import { addConfigurationBackend } from './configuration/configurationBackend';
import { addGateway } from './gateway/gateway';
import { forgetEverything } from './memory';
import { addOutbox } from './outbox';
import { ports } from './ports';
import { addControl, watchTraffic } from './traffic';

/** Starts every service's stand-in and gives the address of the services; `close` ends them all. */
export async function startSandbox() {
  return services().listen({ port: ports.services, host: '0.0.0.0' });
}

/** All services that share one host, each under a path prefix of its own. */
export function services(): FastifyInstance {
  const host = newHost();
  addControl(host, forgetEverything);
  addConfigurationBackend(host);
  addGateway(host);
  addAddressEcho(host);
  addOutbox(host);
  return host;
}

function newHost(): FastifyInstance {
  const host = Fastify({ forceCloseConnections: true });
  readJsonLeniently(host);
  watchTraffic(host);
  return host;
}

/** Many calls announce JSON and then send nothing; their handlers see an empty record. */
function readJsonLeniently(host: FastifyInstance) {
  const parse = host.getDefaultJsonParser('error', 'ignore');
  host.addContentTypeParser('application/json', { parseAs: 'string' }, (request, text, done) =>
    text === '' ? done(null, {}) : parse(request, String(text), done),
  );
  host.addHook('preValidation', async (request) => {
    request.body ??= {};
  });
}
