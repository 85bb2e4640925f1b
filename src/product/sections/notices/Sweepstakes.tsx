import type { SweepstakesEntry } from '#/product/api/sweepstakes';

export type SweepstakesProps = { response: SweepstakesEntry };

export function Sweepstakes(_: SweepstakesProps) {
  return null;
}
