import { runInNewContext } from 'node:vm';
import { TestEnvironment } from 'jest-environment-node';
import { startSandbox } from '../../sandbox/server';
import { closeCamera, takePicture } from '../look/camera';
import { dateBy } from './clock';
import { baselineOf, measureText } from './measureText';
import type { Outside } from './outside';

/** What a phone's engine has besides the language itself. React Native and Expo bring the rest. */
const ENGINE = /^(console|performance|atob|btoa|TextEncoder|queueMicrotask|(set|clear)(Timeout|Interval|Immediate))$/;
/** Of the language, Node knows more than the phones' engine. */
const UNKNOWN_OF_ARRAY = ['toReversed', 'toSorted', 'toSpliced'];
const KNOWN_OF_INTL = /^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/;
/** What Jest needs. */
const JEST = /^(global|process|Buffer)$/;

const OwnDate = globalThis.Date;

/** A phone on a desk of its own: each file of journeys has one, and a sandbox at free ports. */
export default class Desk extends TestEnvironment {
  override customExportConditions = ['require', 'react-native'];
  private sandbox?: Awaited<ReturnType<typeof startSandbox>>;

  constructor(...settings: ConstructorParameters<typeof TestEnvironment>) {
    super(...settings);
    const language: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
    for (const name of Object.getOwnPropertyNames(this.global)) {
      if (!language.includes(name) && !ENGINE.test(name) && !JEST.test(name)) delete this.global[name];
    }
    const { Array: NodeArray, Intl: NodeIntl } = this.global;
    for (const name of UNKNOWN_OF_ARRAY) Reflect.deleteProperty(NodeArray.prototype, name);
    for (const name of Object.getOwnPropertyNames(NodeIntl)) {
      if (!KNOWN_OF_INTL.test(name)) Reflect.deleteProperty(NodeIntl, name);
    }

    const clock = { aheadMs: 0 };
    // The services run out here, and go by the same time as the phone, which reads it before all else.
    Object.assign(globalThis, { Date: dateBy(clock, OwnDate) });
    this.global.outside = { clock } as Outside;
  }

  override async setup() {
    await super.setup();
    const [sandbox, { default: Yoga }] = await Promise.all([
      startSandbox({ atFreePorts: true }),
      import('yoga-layout'),
    ]);
    this.sandbox = sandbox;
    Object.assign(this.global.outside, {
      sandbox,
      Yoga,
      baselineOf,
      measureText,
      takePicture,
      pictures: process.env.PICTURES?.split(' '),
    } satisfies Omit<Outside, 'clock'>);
  }

  override async teardown() {
    await Promise.all([this.sandbox?.close(), closeCamera()]);
    globalThis.Date = OwnDate;
    await super.teardown();
  }
}
