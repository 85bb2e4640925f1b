import { useEffect } from 'react';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { userAgent } from '#/core/http/clients';
import { type PictureSize, pictureSize } from '#/platform/pictureSize';

/** By address; null for a picture that can't be had. Once measured, a picture has its place from the start. */
const useSizes = create<Record<string, PictureSize | null>>(() => ({}));

const underWay = new Set<string>();

async function measure(address: string) {
  if (useSizes.getState()[address] || underWay.has(address)) return;
  underWay.add(address);
  const size = await pictureSize(address, userAgent()).catch(() => null);
  underWay.delete(address);
  useSizes.setState({ [address]: size });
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
