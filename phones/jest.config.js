const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { moduleNameMapper } = require('../jest.config');

const rootDir = path.join(__dirname, '..');
const { assetRegistryPath } = getDefaultConfig(rootDir).transformer;

/** Takes the files that a phone's bundle has. Jest's own presets would put stand-ins in the place of React Native's. */
function phone(system) {
  const { haste, moduleFileExtensions, transform } = require(`jest-expo/${system}/jest-preset`);
  const [babelJest, options] = transform['\\.[jt]sx?$'];
  return {
    displayName: system,
    rootDir,
    testMatch: ['<rootDir>/phones/*.test.ts'],
    testEnvironment: '<rootDir>/phones/native/environment.ts',
    setupFiles: ['<rootDir>/phones/native/setup.ts'],
    haste,
    moduleFileExtensions,
    moduleNameMapper,
    resolver: '<rootDir>/phones/bundle/resolver.js',
    transform: {
      '\\.(png|jpg|gif|webp|svg|ttf|otf|html)$': ['<rootDir>/phones/bundle/asset.js', { assetRegistryPath }],
      // As for a phone: with the React Compiler (`app.config.ts`), which leaves the packages as they are.
      '^(?!.*/node_modules/).*\\.[jt]sx?$': [
        babelJest,
        { ...options, caller: { ...options.caller, engine: 'hermes', supportsReactCompiler: true } },
      ],
      ...transform,
    },
    // Babel's own helpers, and what runs outside the phone.
    transformIgnorePatterns: ['/node_modules/(@babel|@react-native/babel-preset|yoga-layout)/'],
  };
}

// On a first run the packages are translated while a journey waits for them, and the machine may be busy.
module.exports = { projects: [phone('ios'), phone('android')], testTimeout: 400_000 };
