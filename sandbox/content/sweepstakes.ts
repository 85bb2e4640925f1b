/*
 * Builds the sweepstakes entry that contentHost.ts serves. It is a function and not a constant
 * because the dates are counted from the moment of the call, from 20 days back to 25 days ahead,
 * so the entry doesn't run out while the server stays up.
 */
import { inDays, shortDate } from '../catalogue/dates';
import { ports } from '../ports';

const host = `http://localhost:${ports.content}`;

/** The sweepstakes that product pages may show, each for the titles whose work ids it names. */
export const sweepstakes = () => ({
  'content-node': {
    'sweepstakes-par': {
      moor_weekend: {
        workid: ['1204', '1201', '1202', '1203'],
        headerMain: 'Win a Weekend on the Moor',
        fileReference: '/content/dam/sweepstakes/moor-weekend.jpg',
        defaultImagePath: '/content/dam/sweepstakes/moor-weekend.jpg',
        title: 'Two nights, one fireplace, no alibi',
        copy: '<p>Stay where the fog comes from. Answer one question about the great detective and you may be packing for Devon, with a guide, two dinners in the dark and a very good lock on the door.</p>',
        startDate: shortDate(inDays(-20)),
        endDate: shortDate(inDays(25)),
        detailsCta: 'See how to enter',
        detailsUrl: `${host}/content/ccr/h/sweepstakes/moor-weekend.use.html`,
      },
    },
  },
});
