/** How far the clocks of the phone and of the services are ahead of ours. */
export type Clock = { aheadMs: number };

/** A `Date` that goes by such a clock. */
export function dateBy(clock: Clock, OwnDate = Date) {
  const now = () => OwnDate.now() + clock.aheadMs;
  return class extends OwnDate {
    constructor(...values: [] | [number | string | Date]) {
      super(...((values.length === 0 ? [now()] : values) as [number]));
    }
    static override now = now;
    static override [Symbol.hasInstance] = (value: unknown) => value instanceof OwnDate;
  };
}
