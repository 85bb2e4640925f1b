/*
 * Shows a row of category tiles that scrolls sideways under a one-line header. Each tile has its
 * name on top, then a picture that opens the whole category, and beside it a column of links to
 * narrower pages. The picture and the links all lead on through openBrowsePage. Tiles without a
 * picture address are left out, and without any items the card takes no vertical margin.
 */
import { StyleSheet, View } from 'react-native';
import { withScheme } from '#/ui/book/bookAddresses';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { CardHeader } from './CardHeader';
import { openBrowsePage } from './openBrowsePage';
import type { CardProps, CardRecord } from './records';
import { SidewaysRow } from './SidewaysRow';

/** Categories, each with links to parts of it. */
export const HomeCardEight = ({ content }: CardProps<'TypeEight'>) => (
  <View style={content.items.length > 0 && styles.card}>
    <CardHeader lines={1} testID={`homeCardEight_headerText_${testIdOf(content.name)}`} title={content.name} />
    <SidewaysRow gap={16}>
      {content.items
        .filter(({ imageUrl }) => imageUrl)
        .map((tile) => (
          <CategoryTile key={tile.text} {...tile} />
        ))}
    </SidewaysRow>
  </View>
);

/**
 * The type is taken from the items of the "TypeEight" record, so a change to that record shows up
 * here when types are checked. Without sublinks the column is left out altogether, and the tile is
 * only as wide as its name and picture need.
 */
function CategoryTile({ text, imageUrl, seeAllBrowseUrl, sublinks }: CardRecord<'TypeEight'>['items'][number]) {
  // Made from the name, which also serves as the tile's key in the row, so two tiles of a card
  // must not share a name.
  const id = testIdOf(text);
  return (
    <View>
      <Text numberOfLines={2} style={styles.name} testID={`homeCardEight_categoryText_${id}`}>
        {text}
      </Text>
      <View style={styles.content}>
        <Touchable
          accessibilityLabel={text}
          onPress={() => openBrowsePage(seeAllBrowseUrl)}
          testID={`homeCardEight_touchableContainer_${id}`}
        >
          <FastImage
            contentFit="contain"
            contentPosition="left"
            priority="high"
            source={{ uri: withScheme(imageUrl) }}
            style={styles.picture}
            testID={`homeCardEight_itemImage_${imageUrl}`}
          />
        </Touchable>
        {sublinks.length > 0 && (
          <View style={styles.links}>
            {sublinks.map((link, position) => (
              <Touchable
                accessibilityRole="link"
                key={link.url}
                onPress={() => openBrowsePage(link.url)}
                style={[styles.link, position < sublinks.length - 1 && styles.line]}
              >
                <Text style={styles.linkText} testID={`homeCardEight_subText_${testIdOf(link.text)}`}>
                  {link.text}
                </Text>
              </Touchable>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The line is drawn under each link but the last: with three links, positions 0 and 1 get it and
 * position 2 doesn't. The fixed widths of picture and links keep a long link text from stretching
 * the column, so it wraps instead.
 */
const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  name: { ...typography.subTitle1, color: palette.grey1, marginBottom: spacing(1) },
  content: { flexDirection: 'row', gap: spacing(1) },
  picture: { width: 112, height: 122 },
  links: { width: 132 },
  link: { paddingVertical: spacing(2) },
  line: { borderBottomWidth: 1, borderBottomColor: palette.grey4 },
  linkText: { ...typography.body2, color: palette.linkGreen, textTransform: 'uppercase' },
});
