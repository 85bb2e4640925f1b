/*
 * Gives each drawing a GET route on the Fastify host. A drawing's key is both part of its address
 * and the name that render keeps its picture under, so keys must stay unique.
 */
import type { FastifyInstance } from 'fastify';
import { render } from '../render';
import type { Drawing } from '../svg';
import { foggyStreet } from './foggyStreet';
import { nightTrain } from './nightTrain';
import { whiteWhale } from './whiteWhale';
import { winterEvening } from './winterEvening';

const drawings: Record<string, () => Drawing> = {
  'winter-evening': winterEvening,
  'foggy-street': foggyStreet,
  'night-train': nightTrain,
  'white-whale': whiteWhale,
};

/** The pictures of the shop's promotions. */
export function addPromotions(host: FastifyInstance) {
  for (const [name, draw] of Object.entries(drawings)) {
    // The function is passed uncalled, so render draws only when it has no picture yet. A drawing
    // of 1200 by 900 is limited by the height of the box: 630 * 1200 / 900 makes it 840 wide.
    host.get(`/promotions/${name}.jpg`, async (_, reply) =>
      reply
        .header('Cache-Control', 'max-age=3600')
        .type('image/png')
        .send(await render(name, 's1200x630', draw)),
    );
  }
}
