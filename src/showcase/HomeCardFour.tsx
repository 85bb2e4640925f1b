/*
 * Shows several independent rankings side by side, each with its own heading, optional link and
 * products ranked from 1. One width, worked out from the number of lists, is shared by the columns
 * and by the row's step, so both have to come from the same value. Opening a product reports it
 * with its list's name and position as well as its rank.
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

/** Lists of the best, side by side. */
export function HomeCardFour({ content }: CardProps<'TypeFour'>) {
  const width = useRankedWidth(content.contents.length);
  // The step is one column and the gap after it, the distance from the start of one list to the
  // start of the next.
  return (
    <BackgroundLineBottom style={styles.card}>
      <SidewaysRow gap={RANKED_GAP} step={width + RANKED_GAP}>
        {content.contents.map(({ name = '', url, items }, position) => {
          // The button and rank ids are built from the list's name and so are shared by its
          // products, while the title and contributor ids differ with the product's own texts.
          const id = testIdOf(name);
          // The link is passed only through the header, so a list without a name has none,
          // whatever its url. A falsy url becomes undefined there.
          const link = url && {
            label: `See All (${name})`,
            onPress: () => navigateToUrl(url),
            testID: `homecardFour_seeAllButton_${id}`,
          };
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: lists may have the same name
            <View key={`${name} ${position}`} style={{ width }}>
              {name !== '' && (
                <CardHeader lines={2} link={link || undefined} testID={`homecardFour_headerText_${id}`} title={name} />
              )}
              <RankedProducts
                firstRank={1}
                items={items}
                onOpen={(product, rank) => reportRanked({ name, position }, product, rank)}
                testIdsOf={({ title, contributor }) => ({
                  button: `homecardFour_bookImageButton_${id}`,
                  rank: `homecardFour_countText_${id}`,
                  title: `homecardFour_titleText_${testIdOf(title)}`,
                  contributor: `homecardFour_contributorText_${testIdOf(contributor)}`,
                })}
              />
            </View>
          );
        })}
      </SidewaysRow>
    </BackgroundLineBottom>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });
