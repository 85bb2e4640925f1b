import type Yoga from 'yoga-layout';
import type { startSandbox } from '../../sandbox/server';
import type { takePicture } from '../look/camera';
import type { Clock } from './clock';
import type { baselineOf, measureText } from './measureText';

/** What the phone has from the world around it: `environment.ts` hands it in before the first journey. */
export type Outside = {
  clock: Clock;
  /** The services, and where each of their hosts really is. */
  sandbox: Awaited<ReturnType<typeof startSandbox>>;
  /** The phones' own layout engine. */
  Yoga: typeof Yoga;
  /** How much room a text takes, by the app's own fonts. */
  measureText: typeof measureText;
  baselineOf: typeof baselineOf;
  /** Draws what a phone shows. */
  takePicture: typeof takePicture;
  /** Parts of the names of those that `npm run look` asks for. */
  pictures?: string[];
};

declare global {
  var outside: Outside;
}
