import { complain } from '../console';
import { expoModules } from './expo';
import { packageModules } from './packages';
import { reactNativeModules } from './reactNative';

const known: Record<string, object | undefined> = { ...reactNativeModules, ...packageModules, ...expoModules };

/** Modules that the app asks for and can do without. */
const OPTIONAL = new Set([
  // Of the other system.
  'AccessibilityInfo',
  'AccessibilityManager',
  'ActionSheetManager',
  'BackgroundTime',
  'BackupExclusion',
  'ExpoTrackingTransparency',
  'IntentAndroid',
  'LinkingManager',
  'PushPermission',
  'ShareModule',
  'SoundManager',
  'WalletPass',
  // Of former versions, and of packages that the app doesn't have.
  'ModalManager',
  'NativeModulesProxy',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNEdgeToEdge',
  'RNC_AsyncSQLiteDBStorage',
  'RNQFLogger',
  // For developers and measurements.
  'DevLoadingView',
  'EXDevLauncher',
  'ExpoGo',
  'ExpoModulesCoreJSLogger',
  'ExpoObserve',
  'ExpoUpdates',
  'FrameRateLogger',
  'LogBox',
  // What runs on threads of its own moves at once here.
  'ReanimatedModule',
  // Their values are the defaults.
  'NativeReactNativeFeatureFlagsCxx',
]);

/** Gives each native module by its name, and says so when nobody knows it. */
export const modules = new Proxy(known, {
  get(_, name: string) {
    if (!(name in known) && !OPTIONAL.has(name)) complain(`No native module "${name}": see phones/README.md`);
    return known[name];
  },
});
