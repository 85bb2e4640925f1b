import { bestImageSuffix, normalImageSuffix, thumbImageSuffix } from '#/ui/book/bookAddresses';

/** The largest form in which the picture host has a picture. */
export const largestPicture = (address: string) =>
  address.replace(thumbImageSuffix, bestImageSuffix).replace(normalImageSuffix, bestImageSuffix);

type Size = { width: number; height: number };

/** The size at which a picture fills a box without being cropped. */
export function fittedSize(picture: Size, box: Size): Size {
  const scale = Math.min(box.width / picture.width, box.height / picture.height);
  return { width: Math.floor(picture.width * scale), height: Math.floor(picture.height * scale) };
}
