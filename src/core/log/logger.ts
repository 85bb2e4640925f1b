import { deployment } from '#/core/config/config';
import { sha256Hex } from '#/core/digest';
import { pause } from '#/core/pause';
import { device } from '#/platform/device';
import { clearText, fileOutsideBackups, readText } from '#/platform/files';
import { type LogWriter, makeLogWriter } from '#/platform/logWriter';
import { logDanger } from './console';
import { redact } from './redact';

export const LogLevel = { info: 'INFO', warn: 'WARNING', error: 'ERROR' } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

type Entry = { level: LogLevel; text: string; time: Date };

/** Lines that wait for a file that may never be ready. */
const MAX_WAITING_LINES = 2000;
const LANDING_MS = 400;

/** The app's one log file. Writing to it never makes the caller wait and never fails; secrets are masked. */
export class Logger {
  private static instance?: Logger;

  /** Empty until the file is prepared. */
  filename = '';
  readyToWrite = false;
  logQueue: string[] = [];

  private readonly writer: LogWriter = makeLogWriter();
  private readonly prepared = this.prepare();

  static getInstance() {
    Logger.instance ??= new Logger();
    return Logger.instance;
  }

  info(text: string) {
    this.log({ level: LogLevel.info, text, time: new Date() });
  }

  warn(text: string) {
    this.log({ level: LogLevel.warn, text, time: new Date() });
  }

  error(text: string) {
    this.log({ level: LogLevel.error, text, time: new Date() });
  }

  log({ level, text, time }: Entry) {
    const line = `${time.toISOString()} - ${level} - ${redact(text)}\n`;
    if (this.readyToWrite) {
      this.writer.write(line);
      return;
    }
    this.logQueue.push(line);
    if (this.logQueue.length > MAX_WAITING_LINES) this.logQueue.shift();
  }

  /** The whole log. Raises when the file can't be read. */
  async getLogs() {
    await this.prepared;
    this.writer.flush();
    await pause(LANDING_MS);
    return readText(this.filename);
  }

  /** Says whose the log is from now on. It starts anew when another customer's stands there. Never fails. */
  async belongTo(customerId: string) {
    const owner = `Customer: '${saltedHash(customerId)}'\n`;
    try {
      const owners = (await this.getLogs()).match(/^Customer: '\w+'\n/gm) ?? [];
      if (owners.some((former) => former !== owner)) {
        clearText(this.filename);
        this.writer.write(banner());
      }
      this.writer.write(owner);
    } catch (error) {
      logDanger(String(error));
    }
  }

  /** Opens the file behind the back of a starting app; the lines logged meanwhile follow the banner. */
  private async prepare() {
    await pause(0);
    try {
      this.filename = fileOutsideBackups('log', 'log-log.txt');
      await this.writer.start(this.filename);
      this.writer.write(banner());
      this.readyToWrite = true;
      this.writer.write(this.logQueue.join(''));
      this.logQueue = [];
    } catch (error) {
      logDanger(String(error));
    }
  }
}

/** Lets supporters tell persons and devices apart without learning who they are. */
const saltedHash = (text: string) => sha256Hex(text + deployment.loggerSalt).slice(0, 8);

function banner() {
  const { applicationName, nativeVersion, bundleId, deviceId, isEmulator, platform, systemVersion, apiLevel } = device;
  const now = String(new Date()).replace(/ \(.*/, '');
  return [
    `\n\n${'-'.repeat(36)}\n`,
    `New app start ${now}`,
    `App: '${applicationName}' version '${nativeVersion}, bundle ID: '${bundleId}' '`,
    `Platform: '${deviceId}' ${isEmulator ? '(on emu/sim) ' : ''}running ${platform} ${systemVersion} (API ver: '${apiLevel ?? ''}')`,
    `Locale: '${device.locale}', device name hash: '${saltedHash(device.deviceName)}'`,
    '',
  ].join('\n');
}
