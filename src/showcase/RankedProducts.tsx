/*
 * Shows a column of pressable products, numbered from a rank that the caller gives. Placeholder
 * texts are blanked by `givenText` before they are shown, read aloud or used for navigation. A
 * press first tells the caller through `onOpen` and then opens the product's page. The column sets
 * no width itself; `useRankedWidth` works one out from the screen and the number of columns.
 */
import { StyleSheet, View } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { CONTENT_WIDTH, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { givenText, type RankedProduct } from './records';

type RankedProductsProps = {
  items: RankedProduct[];
  /** Of the first product. */
  firstRank: number;
  /** Called before the page of a product opens. */
  onOpen: (product: RankedProduct, position: number) => void;
  /**
   * The ids come from the caller, so lists on different cards can name the same parts differently.
   */
  testIdsOf: (product: RankedProduct) => { button: string; rank: string; title: string; contributor: string };
};

const MOST_WIDTH = 360;
export const RANKED_GAP = 16;

/** So wide that the next column looks in from the side; one that stands alone has the whole width. */
export function useRankedWidth(columnCount: number) {
  // A screen 400 wide gives columns of 320 and leaves 80 for the gap and the start of the next
  // column. From a width of 450 on, `MOST_WIDTH` holds them at 360.
  const { width } = useResponsiveDimensions();
  return columnCount === 1 ? CONTENT_WIDTH(width) : Math.min(0.8 * width, MOST_WIDTH);
}

/** Products with their places in a list of the best, one below the other. */
export function RankedProducts({ items, firstRank, onOpen, testIdsOf }: RankedProductsProps) {
  return (
    <View style={styles.column}>
      {items.map((product, position) => {
        // A placeholder becomes an empty string, and that decides the rest: without an EAN the row
        // gets no `onPress`, so it can't open a page that doesn't exist.
        const ean = givenText(product.ean);
        const title = givenText(product.title);
        const contributor = givenText(product.contributor);
        // With a first rank of 4, the second product has position 1 and rank 5. The rank is also
        // the key, as it is unique within the column even when an EAN is missing or repeated.
        const rank = firstRank + position;
        const ids = testIdsOf(product);

        // `onOpen` receives the record as it came, placeholders included, and a position that
        // counts from 0 within this column, not the rank.
        function open() {
          onOpen(product, position);
          navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
        }

        // The label joins what is known, such as "5, Book 5" for a product without a contributor.
        // Empty parts are filtered out so that no stray comma is read.
        return (
          <Touchable
            accessibilityLabel={[`${rank}`, title, contributor].filter(Boolean).join(', ')}
            key={rank}
            onPress={ean ? open : undefined}
            style={styles.product}
            testID={ids.button}
          >
            <BookImage
              bookOrEan={ean}
              imageUrl={product.itemImageUrl}
              isTopXModule
              resizeMode="contain"
              size="medium"
              style={styles.cover}
            />
            <Text style={styles.rank} testID={ids.rank}>
              {rank}
            </Text>
            <View style={styles.texts}>
              <Text numberOfLines={3} style={styles.title} testID={ids.title}>
                {title}
              </Text>
              <Text numberOfLines={1} style={styles.contributor} testID={ids.contributor}>
                {contributor}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The least width of the rank keeps the titles of narrow numbers in line with one another.
 */
const styles = StyleSheet.create({
  column: { gap: spacing(2) },
  product: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  cover: { alignItems: 'flex-start' },
  rank: { ...typography.heading1, color: palette.grey1, minWidth: 24, textAlign: 'center' },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  contributor: { ...typography.body2, color: palette.grey3 },
});
