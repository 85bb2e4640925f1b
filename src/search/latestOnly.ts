/** Tells the newest of several loads from those that it has overtaken, whose replies come too late. */
export function makeLatest() {
  let latest = {};
  return {
    /** Begins a load, and gives the question whether it is still the newest. */
    begin() {
      const mine = {};
      latest = mine;
      return () => latest === mine;
    },
    /** Nobody waits any more. */
    drop() {
      latest = {};
    },
  };
}
