import type { DeveloperFlag } from '#/core/config/developerFlags';

export const logDanger = (text: string) => console.log(text);
export const logInfo = (text: string) => console.log(text);
export const logSuccess = (text: string) => console.log(text);
export const logWarning = (text: string) => console.log(text);

type FlagCallbacks<Result> = {
  flag: DeveloperFlag;
  whenEnabled?: () => Result;
  whenVerbose?: () => Result;
  whenDisabled?: () => Result;
};

/** Runs the callback that fits the state of a developer flag and gives its result. */
export function handleDeveloperFlag<Result>({ flag, whenEnabled, whenVerbose, whenDisabled }: FlagCallbacks<Result>) {
  if (!flag.enabled) return whenDisabled?.();
  return flag.verbose ? whenVerbose?.() : whenEnabled?.();
}
