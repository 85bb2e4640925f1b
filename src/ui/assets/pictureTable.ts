import type { ImageRequireSource } from 'react-native';

/** Keeps the table's keys known to the compiler, so that a wrong one doesn't compile. */
export function pictureTable<Key extends string>(pictures: Record<Key, ImageRequireSource>) {
  return pictures;
}
