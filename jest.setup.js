jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  clearAll: async () => true,
  clearAllStores: async () => true,
}));

// The app's own diagnostics would bury the results.
console.info = () => {};

// Tests leave no log file behind.
jest.mock('#/platform/files', () => ({
  fileOutsideBackups: () => '',
  appendText: () => {},
  readText: async () => '',
}));
