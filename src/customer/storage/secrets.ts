import { logDanger } from '#/core/log/console';
import { secureStore } from '#/platform/secureStore';

/** What the phone's secure store holds, as far as somebody has asked for it. */
const known = new Map<string, Promise<string | null>>();

/**
 * The phone's secure store with a memory: every request needs several of these texts, and the phone takes its time for
 * each.
 */
export const secrets = {
  /** Null when there is none. Raises when the phone doesn't say. */
  get(key: string): Promise<string | null> {
    const text: Promise<string | null> =
      known.get(key) ??
      secureStore.get(key).catch((error) => {
        // A phone that was locked may give it the next time. Meanwhile there may be a newer one.
        if (known.get(key) === text) known.delete(key);
        throw error;
      });
    known.set(key, text);
    return text;
  },

  /** What the phone refuses to store lasts as long as the app runs: the next start finds nothing. */
  async set(key: string, text: string) {
    known.set(key, Promise.resolve(text));
    await secureStore.set(key, text).catch((error) => logDanger(`${key} can't be stored: ${error}`));
  },

  /** Gone at once for the running app, whatever the phone does. */
  async remove(key: string) {
    known.set(key, Promise.resolve(null));
    await secureStore.remove(key);
  },
};
