import { randomFillSync } from 'node:crypto';
import { join } from 'node:path';
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { version } from '../../../package.json';
import { openForm, openInBrowser } from '../elsewhere';
import { cover } from '../foreground';
import { type Call, type Reply, send } from '../internet';
import { isIos, phone } from '../phone';
import { answerTo, ask } from '../questions';
import { type Source, sizeOf } from '../screen/pictures';
import { ExpoLocation } from './location';
import { silent } from './reactNative';

installExpoGlobalPolyfill();
const { NativeModule, SharedObject } = globalThis.expo;

/** A package's own stand-in for its native side. */
const standIn = (name: string, module: string) =>
  require(join(require.resolve(`${name}/package.json`), '../mocks', module));
const files = standIn('expo-file-system', 'FileSystem');

const done = async () => {};

/** What the owner of the phone is recognised by. */
async function recognise() {
  if (phone.isFaceOrFingerLocked) return { success: false, error: 'lockout' };
  if (isIos) await cover();
  return { success: true };
}

/** What the phone keeps in its safe. */
export const secrets = new Map<string, string>();
export const forgetFiles: () => void = files.__resetMockFileSystem;

/** What `fetch` drives. */
class NativeResponse extends SharedObject {
  reply: Reply & { url: string } = { url: '', status: 0, headers: {}, bytes: Buffer.alloc(0) };
  get url() {
    return this.reply.url;
  }
  get status() {
    return this.reply.status;
  }
  get _rawHeaders() {
    return Object.entries(this.reply.headers);
  }
  startStreaming = async () => new Uint8Array(this.reply.bytes);
  text = async () => this.reply.bytes.toString();
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  start = (url: string, { method, headers }: Pick<Call, 'method' | 'headers'>, body: Uint8Array | null) =>
    new Promise<void>((resolve, reject) => {
      const answer = (reply: Reply) => {
        this.response.reply = { ...reply, url };
        resolve();
      };
      send({ method, url, headers, body: Buffer.from(body ?? []) }, answer, reject);
    });
}

const manifest = { extra: { hasAndroidMap: true } };

const iosModules = {
  BackgroundTime: { begin: async () => 1, end: done },
  BackupExclusion: { exclude: silent },
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => answerTo('tracking'),
    requestPermissionsAsync: () => ask('tracking'),
  },
  PushPermission: { request: () => ask('push') },
  WalletPass: { canAddPasses: () => true, addPass: async () => void openForm('wallet') },
};

const modules = {
  AppLinks: { open: async () => false, openInBrowser },
  ExpoApplication: {
    applicationName: 'Q&F',
    applicationId: 'com.quillfield.zarer',
    nativeApplicationVersion: version,
    nativeBuildVersion: '1',
    getIosIdForVendorAsync: async () => '00000000-0000-0000-0000-000000000001',
    androidId: '0000000000000001',
  },
  ExpoAsset: {},
  ExpoCalendar: {
    async createEventInCalendarAsync() {
      await openForm('calendar');
      return { action: 'done', id: null };
    },
    getCalendarPermissionsAsync: async () => answerTo('calendar'),
    requestCalendarPermissionsAsync: () => ask('calendar'),
  },
  ExpoCamera: {
    getCameraPermissionsAsync: async () => answerTo('camera'),
    requestCameraPermissionsAsync: () => ask('camera'),
  },
  ExpoClipboard: {},
  ExpoCrypto: { getRandomValues: randomFillSync },
  ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
  ExpoDevice: {
    isDevice: true,
    osVersion: isIos ? '18.5' : '15',
    platformApiLevel: isIos ? null : 35,
    modelId: isIos ? 'iPhone15,2' : null,
    modelName: isIos ? 'iPhone 14 Pro' : 'Pixel 9',
    deviceType: 1,
    // No header may carry it as it is.
    deviceName: 'Ann’s phone 📱',
  },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoHaptics: { notificationAsync: done },
  ExpoImage: {
    Image: SharedObject,
    loadAsync: async (source: Source) => ({ ...sizeOf(source), release: silent }),
    prefetch: async () => true,
  },
  ExpoKeepAwake: {},
  ExpoLocalAuthentication: {
    hasHardwareAsync: async () => phone.hasFaceOrFinger,
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [isIos ? 2 : 1],
    authenticateAsync: recognise,
  },
  ExpoLocalization: standIn('expo-localization', 'ExpoLocalization'),
  ExpoLocation,
  ExpoMailComposer: {},
  ExpoSecureStore: {
    async getValueWithKeyAsync(key: string) {
      if (!phone.canReadSecrets) throw new Error('Could not decrypt the value');
      return secrets.get(key) ?? null;
    },
    async setValueWithKeyAsync(text: string, key: string) {
      if (!phone.canWriteSecrets) throw new Error('Could not encrypt the value');
      secrets.set(key, text);
    },
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExponentConstants: { manifest: isIos ? manifest : JSON.stringify(manifest) },
  FileSystem: files,
  ...(isIos && iosModules),
};

/** Native views by their modules: the properties that they take, and what they tell. */
const views: Record<string, { takes: string[]; tells: string[] }> = {
  ExpoImage: { takes: ['source', 'contentFit'], tells: ['onLoad', 'onError'] },
  ExpoCamera: { takes: ['barcodeScannerSettings'], tells: ['onBarcodeScanned'] },
};

globalThis.expo.getViewConfig = (name) => {
  const { takes, tells } = views[name] ?? { takes: [], tells: [] };
  return {
    validAttributes: Object.fromEntries([...takes, ...tells].map((property) => [property, true])),
    directEventTypes: Object.fromEntries(tells.map((event) => [event, { registrationName: event }])),
  };
};

export const expoModules = Object.fromEntries(
  Object.entries(modules).map(([name, members]) => [name, Object.assign(new NativeModule(), members)]),
);
