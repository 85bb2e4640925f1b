import Fastify, { type FastifyInstance } from 'fastify';
import { addAddressEcho } from './addressEcho';
import { nameHostsAsCalled } from './callersHost';
import { addConfigurationBackend } from './configuration/configurationBackend';
import { addContent } from './content/contentHost';
import { addFaultControl, misbehaveWhenTold } from './faults';
import { addGateway } from './gateway/gateway';
import { forgetEverything } from './memory';
import { addOutbox } from './outbox';
import { addCardProcessor } from './payment/cardProcessor';
import { addPictures } from './pictures/pictureHost';
import { ports } from './ports';
import { addReviewsService } from './reviews/reviewsService';
import { addTokenControl } from './session/tokens';
import { addSite } from './site/siteHost';
import { addStoreServices } from './stores/storeServices';
import { addControl, watchTraffic } from './traffic';

/** Starts every service's stand-in and gives the address of the services; `close` ends them all. */
export async function startSandbox() {
  const listen = (host: FastifyInstance, port: number) => host.listen({ port, host: '0.0.0.0' });
  const [address] = await Promise.all([
    listen(services(), ports.services),
    listen(hostOf(addSite), ports.site),
    listen(hostOf(addContent), ports.content),
    listen(hostOf(addPictures), ports.pictures),
  ]);
  return address;
}

function hostOf(addCalls: (host: FastifyInstance) => void) {
  const host = newHost();
  addCalls(host);
  return host;
}

/** All services that share one host, each under a path prefix of its own. */
export function services(): FastifyInstance {
  const host = newHost();
  addControl(host, forgetEverything);
  addFaultControl(host);
  addTokenControl(host);
  addConfigurationBackend(host);
  addGateway(host);
  addReviewsService(host);
  addStoreServices(host);
  addCardProcessor(host);
  addAddressEcho(host);
  addOutbox(host);
  return host;
}

function newHost(): FastifyInstance {
  const host = Fastify({ forceCloseConnections: true });
  readJsonLeniently(host);
  watchTraffic(host);
  misbehaveWhenTold(host);
  nameHostsAsCalled(host);
  reportMistakes(host);
  return host;
}

/** Tells on the console what the app got wrong, or the sandbox. */
function reportMistakes(host: FastifyInstance) {
  host.addHook('onError', async ({ method, url }, _, error) => console.error(`${method} ${url}`, error));
  host.setNotFoundHandler(({ method, url }, reply) => {
    console.warn(`Nobody answers ${method} ${url}`);
    return reply.code(404).send({ message: 'Not found' });
  });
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
