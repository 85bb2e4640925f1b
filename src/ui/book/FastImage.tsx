import { Image, type ImageProps, type ImageSource } from 'expo-image';
import { withHttps } from '#/core/links/https';

export type FastImageProps = Omit<ImageProps, 'source'> & {
  /** A picture of the app's own, or the address of a remote one. */
  source: number | ImageSource;
};

/**
 * A picture that shows at once, and that the phone keeps after it has loaded. One without a text beside it needs an `alt`;
 * a screen reader skips the others.
 */
export function FastImage({ source, alt = '', ...props }: FastImageProps) {
  // In a browser the picture takes its `alt` from here alone.
  return (
    <Image accessibilityLabel={alt} cachePolicy="memory-disk" loading="eager" {...props} source={overHttps(source)} />
  );
}

/** Has the phone fetch pictures that may be wanted next. Whether it can is no matter yet. */
export const fetchPicturesAhead = (addresses: string[]) => {
  Image.prefetch(addresses.map(withHttps)).catch(() => {});
};

const overHttps = (source: FastImageProps['source']) =>
  typeof source === 'object' && source.uri ? { ...source, uri: withHttps(source.uri) } : source;
