import Fastify, { type FastifyInstance } from 'fastify';
import { addConfigurationBackend } from './configurationBackend';
import { ports } from './ports';
import { addControl, watchTraffic } from './traffic';

/** Starts every service's stand-in and gives the address of the services; `close` ends them all. */
export async function startSandbox() {
  const services = newHost();
  addControl(services, () => {});
  addConfigurationBackend(services);
  return services.listen({ port: ports.services, host: '0.0.0.0' });
}

function newHost(): FastifyInstance {
  const host = Fastify({ forceCloseConnections: true });
  watchTraffic(host);
  return host;
}
