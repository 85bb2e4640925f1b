import { Logger } from './logger';

let mockFile = '';

jest.mock('#/platform/files', () => ({
  fileOutsideBackups: () => 'log-log.txt',
  appendText: (_path: string, text: string) => {
    mockFile += text;
  },
  readText: async () => mockFile,
}));

test('lines follow the banner in the order in which they were logged, without secrets', async () => {
  const logger = Logger.getInstance();
  logger.info('before the file is ready');
  await logger.getLogs();
  logger.warn('refused with Bearer abc.def');
  logger.error('last\nof all');

  const log = await logger.getLogs();
  const [banner, ...lines] = log.split(/(?<=hash: '\w{8}'\n)/);
  expect(banner).toMatch(/^\n\n-{36}\n\nNew app start /);
  expect(lines.join().replace(/^\S+Z/gm, 'time')).toBe(
    'time - INFO - before the file is ready\ntime - WARNING - refused with Bearer ***\ntime - ERROR - last\nof all\n',
  );
});
