/*
 * Lets the reader page through the pictures of a product. The addresses come with the route, so
 * nothing about them is loaded here. PicturePager asks renderPage for each page, which wraps the
 * picture in a card that a screen reader announces by its place.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { PicturePager } from '#/product/sections/header/PicturePager';
import { ProductPicture } from '#/product/sections/header/ProductPicture';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__PRODUCT_IMAGES]: { urlList: string[]; productName?: string };
  }
}

/** A product's pictures, as large as the screen allows. */
export function ProductImagesScreen() {
  const { urlList } = useParams(Routes.PDP__PRODUCT_IMAGES);
  const { width } = useResponsiveDimensions();
  // A window 400 wide gives pages of 384, and the centred pager leaves 8 on either side. The
  // pager's own style must have the same width as its pages, hence the one value for both.
  const pageWidth = width - 16;
  return (
    <ScreenContainer>
      <ScrollContainer withoutHorizontalPadding>
        <PicturePager
          addresses={urlList}
          pageWidth={pageWidth}
          renderPage={(address, position) => (
            <View
              accessibilityLabel={`picture ${position + 1} of ${urlList.length}`}
              accessibilityRole="image"
              accessible
              style={styles.card}
            >
              <ProductPicture address={address} style={styles.picture} />
            </View>
          )}
          style={[styles.pager, { width: pageWidth }]}
        />
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * The picture has a fixed height; its width follows from the page.
 */
const styles = StyleSheet.create({
  pager: { alignSelf: 'center' },
  card: { margin: 8, borderRadius: 2, ...theme.boxShadow.container, backgroundColor: theme.palette.white },
  picture: { height: 490 },
});
