/*
 * Heads the review form with the screen's title, the product's name and its picture. The texts
 * stand on the left and may shrink, while the picture keeps its fixed size on the right. Publisher
 * and picture are left out, with no gap in their place, when the product comes without them.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { FastImage } from '#/ui/book/FastImage';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What the review is about. */
export function ReviewedProduct({ product, publisher }: { product: BookModel; publisher?: string }) {
  // Undefined when there is no list or an empty one; the texts then have the row to themselves.
  const picture = product.imageList?.[0];
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text accessibilityLabel="Write a Review, Heading" accessibilityRole="header" style={styles.heading}>
          Write a Review
        </Text>
        <Text style={styles.detail}>{product.name}</Text>
        {publisher ? <Text style={styles.detail}>{publisher}</Text> : null}
      </View>
      {picture && <FastImage contentFit="contain" source={{ uri: picture }} style={styles.picture} />}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  texts: { flexShrink: 1, maxWidth: 215, gap: spacing(0.5) },
  heading: { ...typography.heading2, color: palette.grey1, marginBottom: spacing(1) },
  detail: { ...typography.caption, color: palette.grey3, lineHeight: 17 },
  picture: { width: 112, height: 160 },
});
