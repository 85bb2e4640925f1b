import '@react-native/js-polyfills/error-guard';
import { engine } from './engine';
import { modules } from './modules/modules';
import { follow as mockFollow } from './screen/keyboard';
import './screen/moments';
import { nativeFabricUIManager } from './screen/renderer';

Object.assign(globalThis, engine, {
  window: globalThis,
  self: globalThis,
  nativeFabricUIManager,
  nativeModuleProxy: modules,
});

globalThis.expo.modules = modules;

// The bundler puts it before the app's code.
require('expo/virtual/streams');

// What phones run on threads of their own, and what developers have besides the app.
jest.mock('react-native-worklets', () => ({
  ...require('react-native-worklets/src/mock'),
  scheduleOnRN: (action: (...values: unknown[]) => void, ...values: unknown[]) => action(...values),
}));
jest.mock('react-native-reanimated/src/WorkletEventHandler.ts', () => {
  const handlers = jest.requireActual('react-native-reanimated/src/WorkletEventHandler.ts');
  Object.assign(handlers.WorkletEventHandler.prototype, mockFollow());
  return handlers;
});
for (const tool of [
  'react-native/Libraries/Core/setUpReactDevTools',
  'react-native/Libraries/Core/setUpDeveloperTools',
  'react-native/Libraries/LogBox/LogBoxNotificationContainer',
  'expo/build/async-require/messageSocket.native',
]) {
  jest.doMock(tool, () => ({ __esModule: true, default: () => null }));
}
