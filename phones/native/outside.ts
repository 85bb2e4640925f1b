import type Yoga from 'yoga-layout';
import type { startSandbox } from '../../sandbox/server';

/** What the phone has from the world around it: `environment.ts` hands it in before the first journey. */
export type Outside = {
  /** Where each host of the services really is. */
  sandbox: Pick<Awaited<ReturnType<typeof startSandbox>>, 'services' | 'site' | 'content' | 'pictures'>;
  /** The phones' own layout engine. */
  Yoga: typeof Yoga;
};

declare global {
  var outside: Outside;
}
