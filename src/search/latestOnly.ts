/** Lets the newest of several loads go on alone. */
export function makeLatest() {
  let latest = new AbortController();
  return {
    /** Begins a load and drops the one before. The signal tells when this one is dropped in turn. */
    begin() {
      latest.abort();
      latest = new AbortController();
      return latest.signal;
    },
    /** The signal of the load that has begun last, for what continues it. */
    current: () => latest.signal,
    /** Nobody waits any more. */
    drop: () => latest.abort(),
  };
}
