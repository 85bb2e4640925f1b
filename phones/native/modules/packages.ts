import { soon } from '../engine';
import { isIos, network, phone } from '../phone';
import { positionOf } from '../screen/keyboard';
import { safeArea } from '../screen/layout';
import { answerPage } from '../screen/webViews';
import { constants, events, silent } from './reactNative';

/** What the app has stored. It outlasts the app, as on a phone. */
export const storage = new Map<string, string>();

type Tell<Value> = (error: null, value?: Value) => void;
const answer = <Value>(tell: Tell<Value>, value?: Value) => soon(() => tell(null, value));

async function clearWebCookies() {
  phone.hasWebCookies = false;
  return true;
}

/** The native modules of the packages for React Native. */
export const packageModules = {
  CookieManager: {
    // Web views on Android keep theirs with those of the network.
    clearAll: async () => (isIos ? true : clearWebCookies()),
    clearAllStores: clearWebCookies,
  },
  KeyboardController: {
    ...events,
    ...constants({ keyboardBorderRadius: 0 }),
    preload: silent,
    setDefaultMode: silent,
    setInputMode: silent,
    viewPositionInWindow: positionOf,
  },
  RNCAsyncStorage: {
    getAllKeys: (tell: Tell<string[]>) => answer(tell, [...storage.keys()]),
    multiGet: (keys: string[], tell: Tell<[string, string | null][]>) =>
      answer(
        tell,
        keys.map((key) => [key, storage.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell<never>) {
      for (const [key, text] of pairs) storage.set(key, text);
      answer(tell);
    },
    multiRemove(keys: string[], tell: Tell<never>) {
      for (const key of keys) storage.delete(key);
      answer(tell);
    },
  },
  RNCNetInfo: { ...events, configure: silent, getCurrentState: async () => network() },
  RNCSafeAreaContext: constants({ initialWindowMetrics: safeArea() }),
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: answerPage },
  RNGestureHandlerModule: {
    installUIRuntimeBindings: () => true,
    attachGestureHandler: silent,
    configureRelations: silent,
    createGestureHandler: silent,
    dropGestureHandler: silent,
    setGestureHandlerConfig: silent,
    updateGestureHandlerConfig: silent,
    flushOperations: silent,
  },
  RNMapsAirModule: {},
  RNSModule: {},
  RNViewShot: {},
};
