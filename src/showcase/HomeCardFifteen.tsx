/*
 * Shows a single ranking cut into pages that stand side by side, under one heading with an
 * optional link to the full list. The pages come ready-made in the content, and the rank of a
 * page's first product is worked out from the page's position. Opening a product hands the page's
 * name and position to the analytics along with the product and its rank.
 */
import { StyleSheet, View } from 'react-native';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import { CardHeader } from './CardHeader';
import { RANKED_GAP, RankedProducts, useRankedWidth } from './RankedProducts';
import type { CardProps } from './records';
import { reportRanked } from './reportRanked';
import { SidewaysRow } from './SidewaysRow';

/**
 * Ranks run on from page to page: the pages start at 1, 4 and 7. This holds only while the pages
 * before the last have exactly this many products, since the items themselves are not counted.
 */
const PAGE_SIZE = 3;

/** One list of the best, in pages side by side. */
export function HomeCardFifteen({ content }: CardProps<'TypeFifteen'>) {
  const { name = '', url, contents } = content;
  const width = useRankedWidth(contents.length);
  // An empty or absent url makes this falsy, and the header then gets undefined in its place. The
  // link lives in the header, so a list without a name shows no link even if it has a url.
  const link = url && {
    label: `See All (${name})`,
    onPress: () => navigateToUrl(url),
    testID: `homecardFifteen_seeAllButton_${testIdOf(name)}`,
  };
  return (
    <BackgroundLineBottom style={styles.card}>
      {name !== '' && (
        <CardHeader
          lines={2}
          link={link || undefined}
          testID={`homecardFifteen_headerText_${testIdOf(name)}`}
          title={name}
        />
      )}
      <SidewaysRow gap={RANKED_GAP} step={width + RANKED_GAP}>
        {contents.map((page, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is nothing but its place
          <View key={position} style={{ width }}>
            <RankedProducts
              firstRank={position * PAGE_SIZE + 1}
              items={page.items}
              onOpen={(product, rank) => reportRanked({ name: page.name, position }, product, rank)}
              testIdsOf={({ ean }) => ({
                button: `homecardFifteen_bookImageButton_${ean}`,
                rank: `homecardFifteen_countText_${ean}`,
                title: `homecardFifteen_titleText_${ean}`,
                contributor: `homecardFifteen_authorText_${ean}`,
              })}
            />
          </View>
        ))}
      </SidewaysRow>
    </BackgroundLineBottom>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });
