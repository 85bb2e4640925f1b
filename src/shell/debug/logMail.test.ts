/*
 * Tests the support mail by looking at what `composeMail` was given. Mail, screen capture and
 * navigation are mocked, while the real logger has only its `getLogs` replaced. `mailFrom` sets
 * the route and the log, sends, and returns the newest mail's content.
 */
import type { ViewInstance } from 'react-native';
import { Logger } from '#/core/log/logger';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute } from '#/navigation/service';
import { composeMail } from '#/platform/mail';
import { captureView } from '#/platform/screenCapture';
import { sendMailLogs, setMainComponentRef } from './logMail';

jest.mock('#/platform/mail', () => ({ composeMail: jest.fn().mockResolvedValue(undefined) }));
jest.mock('#/platform/screenCapture', () => ({ captureView: jest.fn() }));
jest.mock('#/navigation/service', () => ({ getCurrentRoute: jest.fn() }));
const getLogs = jest.spyOn(Logger.getInstance(), 'getLogs');

beforeEach(() => {
  // Sending a mail with a picture schedules the picture's removal; with fake timers that never
  // fires after a test has ended.
  jest.useFakeTimers();
  jest.mocked(composeMail).mockClear();
  jest.mocked(captureView).mockResolvedValue({ address: 'file:///screen.jpg', remove: jest.fn() });
  setMainComponentRef({ current: {} as ViewInstance });
});

async function mailFrom(route: string, log = 'log') {
  jest.mocked(getCurrentRoute).mockReturnValue(route);
  getLogs.mockResolvedValue(log);
  await sendMailLogs();
  return jest.mocked(composeMail).mock.lastCall?.[0];
}

test('the mail carries a picture of the screen, but never one of the debug tab', async () => {
  expect((await mailFrom(Routes.HOME__MAIN))?.attachment).toBe('file:///screen.jpg');
  expect((await mailFrom(Routes.DEBUG_TAB))?.attachment).toBeUndefined();
});

test('a long log is cut to its end', async () => {
  // One "a" and 79,999 "b" make exactly 80,000 characters, the longest log that is sent whole. One
  // more character pushes the "a" out and puts the dashed line in front.
  const wholeLog = `a${'b'.repeat(79_999)}`;
  expect((await mailFrom(Routes.HOME__MAIN, wholeLog))?.body).toContain(`-\n\n${wholeLog}\n\n------`);
  expect((await mailFrom(Routes.HOME__MAIN, `${wholeLog}c`))?.body).toContain(
    `\n\n${'-'.repeat(20)}\n\n${'b'.repeat(79_999)}c`,
  );
});

test('without a picture or a log nothing breaks', async () => {
  jest.mocked(captureView).mockRejectedValue(new Error('No view'));
  expect((await mailFrom(Routes.HOME__MAIN))?.attachment).toBeUndefined();
  // `sendMailLogs` is called directly from here on, because `mailFrom` would give `getLogs` a
  // working answer again.
  getLogs.mockRejectedValue(new Error('No file'));
  await expect(sendMailLogs()).resolves.toBeUndefined();
});
