/*
 * Has the browser load and decode the picture, then reads its natural size; a failed decoding
 * rejects.
 */
import type { PictureSize } from './pictureSize';

export type { PictureSize };

export async function pictureSize(address: string): Promise<PictureSize> {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return { width: picture.naturalWidth, height: picture.naturalHeight };
}
