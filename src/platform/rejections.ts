/** Whoever has started two things may come to the second when the first has got its reply. */
const PATIENCE_MS = 60_000;

/** Tells what promises have raised, unless somebody takes it up after all. Each promise goes by whatever stands for it. */
export function makeRejections<Promised>(listener: (reason: unknown) => void) {
  const waiting = new Map<Promised, ReturnType<typeof setTimeout>>();
  return {
    raise(promise: Promised, reason: unknown) {
      const tell = () => {
        waiting.delete(promise);
        listener(reason);
      };
      waiting.set(promise, setTimeout(tell, PATIENCE_MS));
    },
    handle(promise: Promised) {
      clearTimeout(waiting.get(promise));
      waiting.delete(promise);
    },
  };
}
