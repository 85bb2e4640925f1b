import { useEffect } from 'react';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { userAgent } from '#/core/http/clients';
import { PATIENCE_MS, pause } from '#/core/pause';
import { type PictureSize, pictureSize } from '#/platform/pictureSize';

/** By address; null for a picture that can't be had. Once measured, a picture has its place from the start. */
const useSizes = create<Record<string, PictureSize | null>>(() => ({}));

const underWay = new Set<string>();

/** Gives a slow picture the place of a book, so that those after it need not wait any longer. */
export const usualSize: PictureSize = { width: 2, height: 3 };

async function measure(address: string) {
  if (useSizes.getState()[address] || underWay.has(address)) return;
  underWay.add(address);
  const measuring = pictureSize(address, userAgent()).catch(() => null);
  const size = await Promise.race([measuring, pause(PATIENCE_MS).then(() => usualSize)]);
  useSizes.setState({ [address]: size });
  // It keeps that place, whatever its size. Only one that can't be had is still replaced.
  if ((await measuring) === null) useSizes.setState({ [address]: null });
  underWay.delete(address);
}

/** Measures pictures, and tells how many of them are done, counted from the first up to one that isn't. */
export function useMeasuredCount(addresses: readonly string[]) {
  const list = addresses.join('\n');
  useEffect(() => {
    for (const address of list.split('\n')) if (address) measure(address);
  }, [list]);
  return useSizes((sizes) => {
    const next = addresses.findIndex((address) => sizes[address] === undefined);
    return next < 0 ? addresses.length : next;
  });
}

/** In pixels: undefined while a size isn't known, null for a picture that can't be had. */
export const usePictureSizes = (addresses: readonly string[]) =>
  useSizes(useShallow((sizes) => addresses.map((address) => sizes[address])));
