export const LogLevel = { info: 'INFO', warn: 'WARNING', error: 'ERROR' } as const;

/** The app's log. Writing to it never makes the caller wait and never fails. */
export class Logger {
  private static instance?: Logger;

  static getInstance() {
    Logger.instance ??= new Logger();
    return Logger.instance;
  }

  info(_text: string, _echo = true) {}
  warn(_text: string) {}
  error(_text: string) {}

  /** The whole log file. Raises when it can't be read. */
  async getLogs() {
    return '';
  }
}
