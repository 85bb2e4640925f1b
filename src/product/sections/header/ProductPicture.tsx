import { useState } from 'react';
import { noImageUrl } from '#/ui/book/bookAddresses';
import { FastImage, type FastImageProps } from '#/ui/book/FastImage';
import { largestPicture } from './productPictures';

type ProductPictureProps = Omit<FastImageProps, 'source'> & { address: string };

/** A picture of a product, as large as the picture host has it. One that can't be loaded gives way to the stand-in. */
export function ProductPicture({ address, ...props }: ProductPictureProps) {
  const [isMissing, setIsMissing] = useState(false);
  return (
    <FastImage
      {...props}
      contentFit="contain"
      onError={() => setIsMissing(true)}
      source={{ uri: isMissing ? noImageUrl : largestPicture(address) }}
    />
  );
}
