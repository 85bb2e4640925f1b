import { StyleSheet, View } from 'react-native';
import { noImageUrl } from '#/ui/book/bookAddresses';
import { FastImage } from '#/ui/book/FastImage';
import { theme } from '#/ui/theme/theme';
import { usePictureSizes, usualSize } from './pictureSizes';

type BookImageProps = {
  address: string;
  /** As high as two rows of covers. */
  featured?: boolean;
};

export const ROW_HEIGHT = 132;
export const ROW_GAP = 12;
export const FEATURED_HEIGHT = 2 * ROW_HEIGHT + ROW_GAP;
const FEATURED_BOOK_WIDTH = 195;
/** Width divided by height. */
const BOOK_ASPECT = 2 / 3;

/** A cover as wide as its picture asks for. One that can't be had gives way to the "no image" picture. */
export function BookImage({ address, featured = false }: BookImageProps) {
  const [size] = usePictureSizes([address]);
  const isMeasured = size && size !== usualSize;
  const aspect = size ? size.width / size.height : BOOK_ASPECT;
  const widest = aspect < 1 ? FEATURED_BOOK_WIDTH : FEATURED_HEIGHT;
  const box = featured
    ? { height: FEATURED_HEIGHT, width: Math.min(widest, FEATURED_HEIGHT * aspect) }
    : { height: ROW_HEIGHT, width: ROW_HEIGHT * aspect };
  return (
    <View style={[box, !isMeasured && styles.ground]} testID={`bookImage_${featured ? '' : 'container_'}${address}`}>
      <FastImage
        contentFit={featured || !isMeasured ? 'contain' : 'cover'}
        source={{ uri: size === null ? noImageUrl : address }}
        style={styles.picture}
        testID={`bookImage_image_${address}`}
        transition={200}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  ground: { backgroundColor: theme.palette.lightDisabledGrey },
});
