import Fastify, { type FastifyInstance } from 'fastify';
import { addAddressEcho } from './addressEcho';
import { backstageOf } from './backstage';
import { addCafeServices } from './cafe/cafeServices';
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
import { addPurchaseControl } from './session/purchases';
import { addTokenControl } from './session/tokens';
import { addSite } from './site/siteHost';
import { addStoreServices } from './stores/storeServices';
import { addControl, watchTraffic } from './traffic';

/**
 * Starts every service's stand-in and gives the address of each host. Several sandboxes can run side by side at any free
 * ports; their replies name the usual ones all the same.
 */
export async function startSandbox({ atFreePorts = false } = {}) {
  const running: FastifyInstance[] = [];
  function listen(host: FastifyInstance, port: number) {
    running.push(host);
    return host.listen({ port: atFreePorts ? 0 : port, host: '0.0.0.0' });
  }
  const address = await listen(services(), ports.services);
  return {
    ...backstageOf(address),
    services: address,
    site: await listen(hostOf(addSite), ports.site),
    content: await listen(hostOf(addContent), ports.content),
    pictures: await listen(hostOf(addPictures), ports.pictures),
    close: () => Promise.all(running.map((host) => host.close())),
  };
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
  addPurchaseControl(host);
  addConfigurationBackend(host);
  addGateway(host);
  addReviewsService(host);
  addStoreServices(host);
  addCafeServices(host);
  addCardProcessor(host);
  addAddressEcho(host);
  addOutbox(host);
  return host;
}

function newHost(): FastifyInstance {
  const host = Fastify({ forceCloseConnections: true });
  refuseMalformedHost(host);
  readJsonLeniently(host);
  watchTraffic(host);
  misbehaveWhenTold(host);
  nameHostsAsCalled(host);
  reportMistakes(host);
  return host;
}

/** As web servers do when the header has a path in it. */
function refuseMalformedHost(host: FastifyInstance) {
  host.addHook('onRequest', async ({ headers }, reply) => {
    if (headers.host?.includes('/')) return reply.code(400).send({ message: `"${headers.host}" is no host` });
  });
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
