import { newConsole, takeComplaints } from './native/console';
import { endLife, later } from './native/engine';
import { move } from './native/foreground';
import { forgetFiles, secrets } from './native/modules/expo';
import { hangUp } from './native/modules/networking';
import { storage } from './native/modules/packages';
import { isIos, phone, renewPhone } from './native/phone';
import { hold } from './native/screen/layout';
import { clearScreen } from './native/screen/views';
import { appTimers } from './native/timers';

declare global {
  /** React Native's own way to end what stands in a root. */
  var RN$stopSurface: (rootTag: number) => void;
}

/** What a journey does with the sandbox behind the app's back. */
export const { control, outbox, requestsTo } = outside.sandbox;

/** Every journey begins with a new phone and a fresh sandbox, and fails when anything has gone wrong on the way. */
export function newPhones() {
  beforeEach(async () => {
    await control('reset');
    forgetFiles();
    storage.clear();
    secrets.clear();
    renewPhone();
    hold(false);
  });
  afterEach(() => {
    endApp();
    outside.clock.aheadMs = 0;
    expect(takeComplaints()).toEqual([]);
  });
}

/** Starts the app as the system does, by a link if one is given. It finds what it has stored on the phone before. */
export function startApp(link: string | null = null) {
  phone.link = link;
  jest.resetModules();
  Object.assign(globalThis, appTimers, { console: newConsole() });
  // biome-ignore lint/suspicious/noReactNativeDeepImports: the bundler runs it before the app's own code.
  require('react-native/Libraries/Core/InitializeCore');
  require('../index');
  startScreens();
}

let rootTag = 1;

function startScreens() {
  rootTag += 10;
  require('react-native').AppRegistry.runApplication('ZARer', { rootTag });
}

/** On a slow phone. */
const OVERLAP_MS = 200;

/**
 * The customer comes back to the same running code, but its screens start anew: an iPhone has taken the former ones away to
 * save memory. On an Android phone the size of texts has changed, and the former ones go only then.
 */
export function returnToNewScreens() {
  const stopFormer = globalThis.RN$stopSurface.bind(null, rootTag);
  if (isIos) stopFormer();
  startScreens();
  move('active');
  if (!isIos) later(OVERLAP_MS).then(stopFormer);
}

/** Ends it without a word, as a system does that is short of memory. */
export function endApp() {
  endLife();
  hangUp();
  // Where the next one starts.
  phone.place = 'active';
  clearScreen();
  hideUnusedGlobals();
}

/** Jest looks at each global when it forgets the modules, and would load those that wait for their first use. */
function hideUnusedGlobals() {
  for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(globalThis))) {
    if (get) Object.defineProperty(globalThis, name, { enumerable: false });
  }
}
