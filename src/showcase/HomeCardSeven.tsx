/*
 * Shows categories as pictures with a label below, standing on a common base line in a sideways
 * row. The pictures are measured first, and their proportions decide between two fixed heights.
 * Tiles, addresses, sizes and heights are parallel arrays joined by position, so none of them may
 * be filtered or sorted alone. A press is reported together with the page it happened on and then
 * opens the category.
 */
import { StyleSheet, View } from 'react-native';
import {
  LL_ATT_CATEGORY,
  LL_ATT_MODULE_TITLE,
  LL_ATT_PAGE_TITLE,
  LL_ATT_URL,
  LL_BROWSER_FEATURE_CATEGORIES,
} from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { withScheme } from '#/ui/book/bookAddresses';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import { CardHeader } from './CardHeader';
import { openPageOrProduct } from './openBrowsePage';
import { useMeasuredCount, usePictureSizes } from './pictureSizes';
import type { BrowseCardProps, CardRecord } from './records';
import { SidewaysRow } from './SidewaysRow';

type Tile = CardRecord<'TypeSeven'>['items'][number];

const WIDTH = 132;
const PORTRAIT_HEIGHT = 196;

/** Categories, each with a picture. */
export function HomeCardSeven({ content, isLatestItem, pageTitle, browseUrl }: BrowseCardProps<'TypeSeven'>) {
  const { name } = content;
  // Categories without a picture are dropped before measuring, otherwise the measured count would
  // have to account for addresses that don't exist.
  const tiles = content.items
    .filter(({ imageUrl }) => imageUrl)
    .map((tile) => ({ ...tile, address: withScheme(tile.imageUrl) }));
  const addresses = tiles.map(({ address }) => address);
  // True once the count of measured addresses reaches the number of tiles. Heights and gaps are
  // settled in one go then, not picture by picture.
  const areMeasured = useMeasuredCount(addresses) === tiles.length;
  const sizes = usePictureSizes(addresses);
  // Only a picture taller than wide gets the greater height: 200 by 300 gives 196, while 300 by
  // 200 or a square gives 132. A picture without a size counts as 132 and so can't raise the row.
  // If no picture is upright, the row shrinks from 196 to 132 once all are measured. Without tiles
  // Math.max would return -Infinity, but the row that uses it isn't drawn then.
  const heights = sizes.map((size) => (areMeasured && size && size.width < size.height ? PORTRAIT_HEIGHT : WIDTH));
  // Until the pictures are measured the row has room for any, so that what follows stays in its place.
  const rowHeight = areMeasured ? Math.max(...heights) : PORTRAIT_HEIGHT;

  function open({ text, seeAllBrowseUrl }: Tile) {
    report(LL_BROWSER_FEATURE_CATEGORIES, {
      [LL_ATT_PAGE_TITLE]: pageTitle,
      [LL_ATT_URL]: browseUrl,
      [LL_ATT_MODULE_TITLE]: name,
      [LL_ATT_CATEGORY]: text,
    });
    openPageOrProduct(seeAllBrowseUrl);
  }

  // With neither a name nor a picture the card has no content to set apart, so it takes no
  // margins.
  const isShown = content.items.length > 0 && (name !== '' || tiles.length > 0);
  return (
    <BackgroundLineBottom isLatestItem={isLatestItem} style={isShown && styles.card}>
      {name !== '' && <CardHeader lines={3} testID={`homeCardSeven_contentName_${testIdOf(name)}`} title={name} />}
      {tiles.length > 0 && (
        <SidewaysRow gap={12}>
          {tiles.map((tile, position) => {
            // Returning null here, instead of filtering earlier, keeps position in step with sizes
            // and heights for the tiles that follow.
            const id = testIdOf(tile.text);
            // A picture that can't be had leaves the row with the others' measuring.
            if (areMeasured && !sizes[position]) return null;
            return (
              <Touchable
                accessibilityLabel={tile.text}
                // biome-ignore lint/suspicious/noArrayIndexKey: several may have the same name
                key={`${tile.text} ${position}`}
                onPress={() => open(tile)}
                style={styles.tile}
                testID={`homeCardSeven_categoryContainer_${id}`}
              >
                <View style={[styles.pictureArea, { height: rowHeight }]}>
                  <FastImage
                    contentFit="contain"
                    source={{ uri: tile.address }}
                    style={{ width: WIDTH, height: heights[position] }}
                    testID={`homeCardSeven_image_${tile.imageUrl}`}
                  />
                </View>
                <Text numberOfLines={3} style={styles.label} testID={`homeCardSeven_categoryText_${id}`}>
                  {tile.text}
                </Text>
              </Touchable>
            );
          })}
        </SidewaysRow>
      )}
    </BackgroundLineBottom>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  tile: { width: WIDTH },
  pictureArea: { justifyContent: 'flex-end' },
  label: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1, textAlign: 'center', marginTop: spacing(1) },
});
