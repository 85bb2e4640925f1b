/*
 * Checks what reaches the crash reporter's records from uncaught errors and from promises that
 * nobody handles. The setup imitates a release build on the phones' engine, with fake timers in
 * place before the reporter installs its handlers. Those handlers stay for both tests, while the
 * records are emptied before each.
 */
import { crashReporter } from './crashReporter';
import { forgetRecords } from './recorder';

// The phones' engine has its promises from this package, with all that follows them.
const EnginePromise: PromiseConstructor = require('promise/setimmediate/es6-extensions');
const { enable } = require('promise/setimmediate/rejection-tracking');

/**
 * Records of another kind show up as false, so an unexpected one fails the comparison too.
 */
const errors = () => crashReporter.records.map((record) => record.kind === 'error' && record.message);

beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { __DEV__: false, HermesInternal: { enablePromiseRejectionTracker: enable } });
  ErrorUtils.setGlobalHandler(() => {});
  crashReporter.installGlobalHandler();
  // As new screens do on Android.
  crashReporter.installGlobalHandler();
});
beforeEach(forgetRecords);
afterAll(() => Object.assign(globalThis, { __DEV__: true }));

// Comparing the whole list also proves that the second installation added no second handler: the
// error is recorded once.
test('an error that nobody caught is told with its place in the code, and without secrets', () => {
  ErrorUtils.getGlobalHandler()(new TypeError('refused with Bearer abc.def'), true);
  expect(crashReporter.records).toEqual([
    {
      kind: 'error',
      label: 'Uncaught error',
      message: 'refused with Bearer ***',
      stack: expect.stringMatching(/^TypeError: refused with Bearer \*\*\*\n.*crashReporter\.test\.ts:\d+:\d+/),
      attributes: {},
    },
  ]);
});

// After 30 seconds both rejections are still unreported, and one gets its handler just then. By 90
// seconds only the other has been recorded.
test('an error inside a promise is told, unless somebody takes it up later', () => {
  EnginePromise.reject(new Error('nobody looks'));
  const awaitedLater = EnginePromise.reject(new TypeError('the first reply came late'));
  jest.advanceTimersByTime(30_000);
  awaitedLater.catch(() => {});
  expect(errors()).toEqual([]);
  jest.advanceTimersByTime(60_000);
  expect(errors()).toEqual(['nobody looks']);
});
