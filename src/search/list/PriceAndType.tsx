/*
 * Renders the price line of a product row from a PdpListEntry, with the id used only to build test
 * IDs. A product with no list price, or of a type whose price is kept back, gets its format text
 * alone. Otherwise the current price comes first, then a struck-through old price if it differs,
 * then the format.
 */
import { StyleSheet, View } from 'react-native';
import { isNotShowingPriceForProductType } from '#/catalog/vocabulary';
import { currencyFormatted } from '#/core/text/currency';
import type { PdpListEntry } from '#/search/productRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type PriceAndTypeProps = { result: PdpListEntry; id: string };

/** What a product costs, what it cost before, and in which form it comes. */
export function PriceAndType({ result, id }: PriceAndTypeProps) {
  const { skuType, format, listPrice, originalPrice } = result;
  const formatID = `pdpList_item_formatText_${id}`;
  // The undefined check has to come before the toFixed call below. It doesn't test for falsiness,
  // so a price of 0 still counts as a price.
  if (listPrice === undefined || isNotShowingPriceForProductType(skuType)) {
    return (
      <Text style={styles.format} testID={formatID}>
        {format}
      </Text>
    );
  }
  // With listPrice 12.5 and originalPrice 15, the labels read "12.50 dollars, current price" and
  // "15.00 dollars, old price"; with both at 12.5, the old price is left out.
  return (
    <View style={styles.line}>
      <Text
        accessibilityLabel={`${listPrice.toFixed(2)} dollars, current price`}
        style={styles.price}
        testID={`pdpList_item_listPriceText_${id}`}
      >
        ${currencyFormatted(listPrice)}
      </Text>
      {originalPrice && originalPrice !== listPrice ? (
        <Text
          accessibilityLabel={`${originalPrice.toFixed(2)} dollars, old price`}
          style={styles.oldPrice}
          testID={`pdpList_item_originalPriceText_${id}`}
        >
          ${currencyFormatted(originalPrice)}
        </Text>
      ) : null}
      <Text numberOfLines={2} style={styles.format} testID={formatID}>
        {format}
      </Text>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Prices keep their full width, and only the format gives way when the row is narrow.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(1) },
  price: { ...typography.subTitle1, flexShrink: 0, color: palette.grey1 },
  oldPrice: { ...typography.caption, flexShrink: 0, color: palette.grey3, textDecorationLine: 'line-through' },
  format: { ...typography.body2, flexShrink: 1, color: palette.grey2 },
});
