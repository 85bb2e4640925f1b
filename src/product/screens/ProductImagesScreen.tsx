import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PicturePager } from '#/product/sections/header/PicturePager';
import { ProductPicture } from '#/product/sections/header/ProductPicture';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

/** A product's pictures, as large as the screen allows. */
export function ProductImagesScreen() {
  const { params } = useRoute<RouteProp<{ screen: { urlList: string[] } }>>();
  const { width } = useResponsiveDimensions();
  const pageWidth = width - 16;
  return (
    <ScreenContainer>
      <ScrollContainer withoutHorizontalPadding>
        <PicturePager
          addresses={params.urlList}
          pageWidth={pageWidth}
          renderPage={(address, position) => (
            <View
              accessibilityLabel={`picture ${position + 1} of ${params.urlList.length}`}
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

const styles = StyleSheet.create({
  pager: { alignSelf: 'center' },
  card: { margin: 8, borderRadius: 2, ...theme.boxShadow.container, backgroundColor: theme.palette.white },
  picture: { height: 490 },
});
