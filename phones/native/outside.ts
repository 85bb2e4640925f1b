import type Yoga from 'yoga-layout';
import type { startSandbox } from '../../sandbox/server';

/** What the phone has from the world around it: `environment.ts` hands it in before the first journey. */
export type Outside = {
  /** The services, and where each of their hosts really is. */
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
  /** The phones' own layout engine. */
  Yoga: typeof Yoga;
};

declare global {
  var outside: Outside;
}
