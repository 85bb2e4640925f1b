import { secureStore } from '#/platform/secureStore';

/** What the phone's secure store holds, as far as somebody has asked for it. */
const known = new Map<string, Promise<string | null>>();

/**
 * The phone's secure store with a memory: every request needs several of these texts, and the phone takes its time for
 * each. Only writing can fail.
 */
export const secrets = {
  get(key: string): Promise<string | null> {
    const text =
      known.get(key) ??
      secureStore.get(key).catch(() => {
        // A phone that was locked may give it the next time.
        known.delete(key);
        return null;
      });
    known.set(key, text);
    return text;
  },

  async set(key: string, text: string) {
    try {
      await secureStore.set(key, text);
      known.set(key, Promise.resolve(text));
    } catch (error) {
      known.delete(key);
      throw error;
    }
  },

  /** Gone at once for the running app, whatever the phone does. */
  async remove(key: string) {
    known.set(key, Promise.resolve(null));
    await secureStore.remove(key);
  },
};
