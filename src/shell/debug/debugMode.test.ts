import { config } from '#/core/config/config';
import { useHomeContext } from '#/home/HomeContext';
import { type AlertButton, showAlert } from '#/platform/alerts';
import { keyValue } from '#/platform/keyValue';
import { checkForDebugModeCodes, confirmDisableDebugMode, isDebugModeEnabled } from './debugMode';
import { useRecordedRequests } from './networkLogging';

jest.mock('#/platform/alerts', () => ({ showAlert: jest.fn() }));
const code = config.debugModeKey;

const settled = () => new Promise((resolve) => setTimeout(resolve, 10));
const pressInAlert = (label: string) => {
  const buttons: AlertButton[] = jest.mocked(showAlert).mock.lastCall?.[2] ?? [];
  buttons.find(({ text }) => text === label)?.onPress?.();
};

// Node has no such class, and these tests need none that works.
Object.assign(globalThis, { XMLHttpRequest: class {} });

beforeEach(() => keyValue.clear());

test('the access code switches debug mode on, and typed again off', async () => {
  expect(checkForDebugModeCodes(`${code.toLowerCase()}reader@example.com`)).toBe(true);
  await settled();
  expect(await isDebugModeEnabled()).toBe(true);
  expect(useHomeContext.getState().debugMode).toBe(true);

  checkForDebugModeCodes(code);
  await settled();
  expect(await isDebugModeEnabled()).toBe(false);
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual([
    'Debug Mode Enabled',
    'Debug Mode Disabled',
  ]);
});

test.each([
  ['an e-mail address', code, 'reader@example.com'],
  ['a blank before the code', code, ` ${code}`],
  ['half the code', code, code.slice(0, 6)],
  ['any text in a build without a code', '', 'reader@example.com'],
])('%s signs in as usual', async (_, configuredCode, typed) => {
  jest.replaceProperty(config as { debugModeKey: string }, 'debugModeKey', configuredCode);
  expect(checkForDebugModeCodes(typed)).toBe(false);
  jest.restoreAllMocks();
});

test('debug mode ends only for a tester who is sure', async () => {
  checkForDebugModeCodes(code);
  await settled();
  const staying = confirmDisableDebugMode();
  pressInAlert('No');
  expect(await staying).toBe(false);
  expect(await isDebugModeEnabled()).toBe(true);

  const leaving = confirmDisableDebugMode();
  pressInAlert('Yes');
  expect(await leaving).toBe(true);
  expect(await isDebugModeEnabled()).toBe(false);
});

test('requests are recorded with their replies and without their secrets', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"token":"secret"}', { status: 201 }));
  checkForDebugModeCodes(code);
  await settled();
  const headers = { Authorization: 'Bearer secret' };
  await fetch('https://shop.example/login?pin=secret', { method: 'POST', headers, body: '{"password":"secret"}' });
  await settled();
  const [request] = useRecordedRequests.getState().requests;
  expect(request).toMatchObject({ method: 'POST', reply: { status: 201 } });
  expect(JSON.stringify(request)).not.toContain('secret');
});
