type Listener = (uid: string) => void;

const listeners = new Set<Listener>();

/** Tells all who show a member's photo that there is a new one. */
export const ProfileImageEventEmitter = {
  emit(uid: string) {
    for (const listener of [...listeners]) listener(uid);
  },
  /** Gives a function that takes away this listener, and no other. */
  listen(listener: Listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
