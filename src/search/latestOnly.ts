/** A browser's own reason would hold on to the dropped call, and with it to what the customer has searched for. */
const DROPPED = 'Nobody waits any more.';

/** Lets the newest of several loads go on alone. */
export function makeLatest() {
  let latest = new AbortController();
  return {
    /** Begins a load and drops the one before. The signal tells when this one is dropped in turn. */
    begin() {
      latest.abort(DROPPED);
      latest = new AbortController();
      return latest.signal;
    },
    /** The signal of the load that has begun last, for what continues it. */
    current: () => latest.signal,
    /** Nobody waits any more. */
    drop: () => latest.abort(DROPPED),
  };
}
