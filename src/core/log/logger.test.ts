/*
 * Drives the shared `Logger` through its queue, its file and a change of customer. Both tests get
 * the same instance, so the second continues the log that the first has left.
 */
import { Logger } from './logger';

test('lines follow the banner in the order in which they were logged, without secrets', async () => {
  const logger = Logger.getInstance();
  // Preparation begins with a pause, so this line waits in the queue and is written behind the
  // banner.
  logger.info('before the file is ready');
  await logger.getLogs();
  logger.warn('refused with Bearer abc.def');
  logger.error('last\nof all');

  const log = await logger.getLogs();
  // Splits behind the banner's last line, which ends in a hash of eight characters. A second
  // banner would leave more pieces and break the comparison below.
  const [banner, ...lines] = log.split(/(?<=hash: '\w{8}'\n)/);
  expect(banner).toMatch(/^\n\n-{36}\n\nNew app start /);
  expect(lines.join().replace(/^\S+Z/gm, 'time')).toBe(
    'time - INFO - before the file is ready\ntime - WARNING - refused with Bearer ***\ntime - ERROR - last\nof all\n',
  );
});

test("a log starts anew for another customer, and goes on for the same one and for a guest's", async () => {
  const logger = Logger.getInstance();
  logger.info('seen as a guest');
  await logger.belongTo('ada');
  logger.info('seen by Ada');
  // The same id gives the same owner line, so nothing is cleared.
  await logger.belongTo('ada');
  expect(await logger.getLogs()).toMatch(/guest.*Ada/s);

  // Ada's owner line differs from this one, so the file is emptied and gets a new banner before
  // Miles is entered.
  await logger.belongTo('miles');
  logger.info('seen by Miles');
  const log = await logger.getLogs();
  expect(log).toMatch(/New app start.*Miles/s);
  expect(log).not.toMatch(/guest|Ada/);
});
