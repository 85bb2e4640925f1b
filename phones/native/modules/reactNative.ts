import { performance } from 'node:perf_hooks';
import { dependencies } from '../../../package.json';
import { complain } from '../console';
import { openAddress, openForm } from '../elsewhere';
import { soon } from '../engine';
import { leave } from '../foreground';
import { isIos, phone } from '../phone';
import { dimensions } from '../screen/layout';
import { NativeDOMCxx } from '../screen/renderer';
import { onNextFrame } from '../timers';
import { Networking } from './networking';

export const silent = () => {};
export const events = { addListener: silent, removeListeners: silent };
export const constants = (values: object) => ({ getConstants: () => values });
/** The phone calls back with its answer, as modules of the older kind do. */
const answer =
  <Value>(value: Value) =>
  (tell: (value: Value) => void) =>
    void soon(() => tell(value));

const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);
const about = { isTesting: false, reactNativeVersion: { major, minor, patch, prerelease: null } };

const links = {
  ...events,
  getInitialURL: async () => phone.link,
  canOpenURL: async () => true,
  openURL: openAddress,
  openSettings: async () => openAddress('settings:'),
};

/** Animations on the phone's own thread: each ends with the next frame. */
const animations = {
  ...events,
  ...Object.fromEntries(
    [
      'startOperationBatch',
      'finishOperationBatch',
      'createAnimatedNode',
      'connectAnimatedNodes',
      'disconnectAnimatedNodes',
      'connectAnimatedNodeToView',
      'disconnectAnimatedNodeFromView',
      'setAnimatedNodeValue',
      'startListeningToAnimatedNodeValue',
      'stopListeningToAnimatedNodeValue',
      'restoreDefaultValues',
      'dropAnimatedNode',
      'addAnimatedEventToView',
      'removeAnimatedEventFromView',
      'stopAnimation',
    ].map((name) => [name, silent]),
  ),
  getValue: (_node: number, tell: (value: number) => void) => tell(0),
  startAnimatingNode(
    _id: number,
    _node: number,
    { toValue = 0, iterations }: { toValue?: number; iterations?: number },
    tell: (end: object) => void,
  ) {
    if (iterations !== -1) onNextFrame(() => tell({ finished: true, value: toValue }));
  },
};

const screenReader = {
  isRunning: (tell: (isRunning: boolean) => void) => answer(phone.hasScreenReader)(tell),
  say(text: string) {
    phone.said += `${text}\n`;
  },
};

const iosModules = {
  AccessibilityManager: {
    getCurrentReduceMotionState: answer(false),
    getCurrentVoiceOverState: screenReader.isRunning,
    announceForAccessibilityWithOptions: screenReader.say,
  },
  ActionSheetManager: {
    async showShareActionSheetWithOptions(_options: object, _fail: unknown, tell: (isShared: boolean) => void) {
      await openForm('share');
      tell(true);
    },
  },
  LinkingManager: links,
  NativeAnimatedTurboModule: animations,
  PlatformConstants: constants({ ...about, systemName: 'iOS', osVersion: '18.5', interfaceIdiom: 'phone' }),
};

const androidModules = {
  AccessibilityInfo: {
    isReduceMotionEnabled: answer(false),
    isTouchExplorationEnabled: screenReader.isRunning,
    announceForAccessibility: screenReader.say,
  },
  IntentAndroid: links,
  NativeAnimatedModule: animations,
  PlatformConstants: {
    getConstants: () => ({ ...about, Version: phone.androidVersion, Release: '15', Brand: 'google', Model: 'Pixel 9' }),
  },
  DeviceEventManager: {
    invokeDefaultBackPressHandler: leave,
  },
  ShareModule: {
    async share() {
      openForm('share');
      return { action: 'sharedAction' };
    },
  },
  SoundManager: { playTouchSound: silent },
};

export const reactNativeModules = {
  ...(isIos ? iosModules : androidModules),
  Appearance: { ...events, getColorScheme: () => 'light' },
  AppState: {
    ...events,
    getConstants: () => ({ initialAppState: phone.place }),
    getCurrentAppState: (tell: (state: object) => void) => soon(() => tell({ app_state: phone.place })),
  },
  BlobModule: { ...constants({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }), addNetworkingHandler: silent },
  DeviceInfo: { getConstants: () => ({ Dimensions: dimensions() }) },
  ExceptionsManager: { reportException: ({ message }: { message: string }) => complain(message) },
  FileReaderModule: {},
  I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
  ImageLoader: {},
  KeyboardObserver: events,
  NativeDOMCxx,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run: (deadline: object) => void) =>
      soon(() => run({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: clearImmediate,
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: {
    now: () => performance.now(),
    timeOrigin: () => performance.timeOrigin,
    reportMark: silent,
    reportMeasure: silent,
  },
  Networking,
  SourceCode: constants({ scriptURL: 'http://localhost:8081/index.bundle' }),
  StatusBarManager: {
    ...constants({ HEIGHT: 47, DEFAULT_BACKGROUND_COLOR: 0 }),
    setStyle: silent,
    setHidden: silent,
    setColor: silent,
    setTranslucent: silent,
    setNetworkActivityIndicatorVisible: silent,
  },
};
