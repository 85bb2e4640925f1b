import { NativeModules } from 'react-native';
import { appendText } from './files';

/** Appends to one file, in the order in which it is given texts. Nobody waits for it. */
export type LogWriter = {
  start(filename: string): Promise<void> | void;
  write(text: string): void;
  /** Hands everything over that is still on its way to the file. */
  flush(): void;
  end(): void;
};

const GATHERING_MS = 100;

/** Gathers texts for a moment, so that a busy screen doesn't touch the file for every line. */
function makeFileWriter(): LogWriter {
  let filename = '';
  let gathered = '';
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (gathered === '') return;
    const text = gathered;
    gathered = '';
    try {
      appendText(filename, text);
    } catch {
      // A full phone loses lines of its log, nothing else.
    }
  }

  return {
    start(name) {
      filename = name;
    },
    write(text) {
      gathered += text;
      timer ??= setTimeout(flush, GATHERING_MS);
    },
    flush,
    end: flush,
  };
}

/** The phone's own writer where the app has one. */
export const makeLogWriter = (): LogWriter => NativeModules.RNQFLogger ?? makeFileWriter();
