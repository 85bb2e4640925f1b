import { config } from '#/core/config/config';
import type { DeveloperFlag } from '#/core/config/developerFlags';
import { redact } from './redact';

const areColorsOn = config.developerFlags.logColors.enabled;

/** A line on the developer's console, in the terminal colour of that number. Release builds stay silent. */
function print(text: string, color: number) {
  if (!__DEV__) return;
  const line = redact(text);
  console.info(areColorsOn ? `\x1b[${color};1m${line}\x1b[0m` : line);
}

export const logDanger = (text: string) => print(text, 31);
export const logSuccess = (text: string) => print(text, 32);
export const logWarning = (text: string) => print(text, 33);
export const logInfo = (text: string) => print(text, 34);

type FlagCallbacks<Result> = {
  flag: DeveloperFlag;
  whenEnabled?: () => Result;
  whenVerbose?: () => Result;
  whenDisabled?: () => Result;
};

/** Runs the callback that fits the state of a developer flag, and gives its result. */
export function handleDeveloperFlag<Result>({ flag, whenEnabled, whenVerbose, whenDisabled }: FlagCallbacks<Result>) {
  if (!flag.enabled) return whenDisabled?.();
  return flag.verbose ? whenVerbose?.() : whenEnabled?.();
}
