/** A gate that stops whoever waits at it while it is closed. Closing it twice is closing it once. */
export function makeGate() {
  let opened: Promise<void> | null = null;
  let letPass = () => {};

  return {
    isClosed: () => opened !== null,
    close() {
      opened ??= new Promise((resolve) => {
        letPass = resolve;
      });
    },
    open() {
      opened = null;
      letPass();
    },
    /** Settles when the gate opens next; at once while it is open. */
    waitUntilOpen: async () => {
      await opened;
    },
  };
}
