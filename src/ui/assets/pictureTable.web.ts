import type { ImageURISource } from 'react-native';

/** Keeps the table's keys known to the compiler, and gives each picture the file that suits the screen's density. */
export function pictureTable<Key extends string>(pictures: Record<Key, ImageURISource>) {
  const density = Math.min(Math.ceil(devicePixelRatio), 3);
  // For the browser the bundler names only the coarsest file; the finer ones lie beside it.
  if (density > 1) {
    for (const key in pictures) {
      const uri = pictures[key].uri?.replace(/\.png$/, `@${density}x.png`);
      pictures[key] = { ...pictures[key], uri };
    }
  }
  return pictures;
}
