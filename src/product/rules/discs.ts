import type { Track } from '#/product/records';

const isNumbered = (disc?: number) => Number.isInteger(disc) && Number(disc) >= 0;

/** The tracks of each disc: numbered discs first, in their order, the others as they come. */
export function discsOf(tracks: readonly Track[]): Track[][] {
  const discs = new Map<number | undefined, Track[]>();
  for (const track of tracks) discs.set(track.discNumber, [...(discs.get(track.discNumber) ?? []), track]);
  const numbers = [...discs.keys()];
  const inOrder = [
    ...numbers.filter(isNumbered).sort((a, b) => Number(a) - Number(b)),
    ...numbers.filter((disc) => !isNumbered(disc)),
  ];
  return inOrder.map((disc) => discs.get(disc) ?? []);
}
