import { makeRejections } from './rejections';

/** The phones' engine follows promises as the package "promise" does, in releases, too. */
type Engine = {
  enablePromiseRejectionTracker?: (tracker: {
    /** Or else only of errors that a programmer has made. */
    allRejections: true;
    onUnhandled: (id: number, reason: unknown) => void;
    onHandled: (id: number) => void;
  }) => void;
};

/** Hears of every error that nobody caught, also inside promises, before the app's framework deals with it. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const handleNext = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal?: boolean) => {
    listener(error);
    handleNext(error, isFatal);
  });
  // The engine tells only whoever has asked last. During development that is React Native, which shows them.
  if (__DEV__) return;
  const engine: Engine | null = HermesInternal;
  const { raise, handle } = makeRejections(listener);
  engine?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled: raise, onHandled: handle });
}
