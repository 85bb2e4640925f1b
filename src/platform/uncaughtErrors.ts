/** Hears of every error that nobody caught, before the app's framework deals with it. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const handleNext = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal?: boolean) => {
    listener(error);
    handleNext(error, isFatal);
  });
}
