jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  clearAll: async () => true,
  clearAllStores: async () => true,
}));

// A busy machine may need longer than a second for what a test waits for.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 5000 });
  return library;
});

// The app's own diagnostics would bury the results.
console.info = () => {};

// The log's file stands in memory: tests can read it, and leave none behind.
jest.mock('#/platform/files', () => {
  let log = '';
  return {
    fileOutsideBackups: () => 'log-log.txt',
    appendText: (_, text) => {
      log += text;
    },
    clearText: () => {
      log = '';
    },
    readText: async () => log,
  };
});

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes) => require('node:crypto').webcrypto.getRandomValues(bytes),
}));

jest.mock('expo-secure-store', () => {
  const texts = new Map();
  return {
    getItemAsync: jest.fn(async (key) => texts.get(key) ?? null),
    setItemAsync: jest.fn(async (key, text) => void texts.set(key, text)),
    deleteItemAsync: jest.fn(async (key) => void texts.delete(key)),
  };
});

// Animations end at once, gestures wait for a test to make them.
require('react-native-gesture-handler/jestSetup');
// A test draws a piece of the app, without the root view that gestures have in it.
jest.mock('react-native-gesture-handler/lib/module/v3/detectors/useEnsureGestureHandlerRootView', () => ({
  useEnsureGestureHandlerRootView() {},
}));
jest.mock('react-native-worklets', () => ({
  ...require('react-native-worklets/src/mock'),
  scheduleOnRN: (action, ...values) => action(...values),
}));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

// An iPhone says when a window is there.
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => {
  const { createElement, useEffect } = require('react');
  function ModalHostView({ onShow, ...window }) {
    useEffect(() => {
      if (window.visible) onShow?.();
    }, [window.visible, onShow]);
    return createElement('ModalHostView', window);
  }
  return { __esModule: true, default: ModalHostView };
});

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
