import { File, Paths } from 'expo-file-system';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export type Picture = { address: string; remove(): void };

/** Photographs a view into a passing JPEG file of the given name. Null where there is no camera for views. */
export async function captureView(view: RefObject<ViewInstance | null>, name: string): Promise<Picture | null> {
  const path = await captureRef(view, { format: 'jpg', quality: 0.93, result: 'tmpfile' });
  // iPhones give the bare path, others an address.
  const picture = new File(path.startsWith('file:') ? path : `file://${path}`);
  await picture.move(new File(Paths.cache, name), { overwrite: true });
  return { address: picture.uri, remove: () => picture.delete() };
}
