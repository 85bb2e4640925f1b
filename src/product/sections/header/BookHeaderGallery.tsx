import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { PicturePager } from './PicturePager';
import { ProductPicture } from './ProductPicture';
import { fittedSize } from './productPictures';

type BookHeaderGalleryProps = { urlList: readonly string[]; name: string; onPress: () => void };

/** A product's pictures, from edge to edge of the screen. */
export function BookHeaderGallery({ urlList, name, onPress }: BookHeaderGalleryProps) {
  const { width } = useResponsiveDimensions();
  return (
    <PicturePager
      addresses={urlList}
      pageWidth={width}
      renderPage={(address, position) => (
        <Touchable
          accessibilityLabel={`${name}, picture ${position + 1} of ${urlList.length}`}
          accessibilityRole="imagebutton"
          onPress={onPress}
          style={styles.page}
        >
          <Picture address={address} width={width - 32} />
        </Touchable>
      )}
      style={{ marginHorizontal: -CONTENT_HORIZONTAL_PADDING(width) }}
    />
  );
}

const PICTURE_HEIGHT = 240;

/** Takes up its room from the start and shows itself when it has loaded. */
function Picture({ address, width }: { address: string; width: number }) {
  const box = { width, height: PICTURE_HEIGHT };
  const [natural, setNatural] = useState<typeof box>();
  return (
    <ProductPicture
      address={address}
      // Android tells the size anew each time when it has changed with the view's.
      onLoad={({ source }) => setNatural(natural ?? { width: source.width, height: source.height })}
      style={natural ? [styles.picture, fittedSize(natural, box)] : [styles.loading, box]}
    />
  );
}

const styles = StyleSheet.create({
  page: { height: 248, alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 2, backgroundColor: theme.palette.white },
  loading: { opacity: 0 },
});
