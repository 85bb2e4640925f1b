/*
 * Shows promotions as pictures with a name above, in a sideways row. A single promotion may use
 * the width of the content, while several are kept narrower so that the edge of the next one stays
 * in sight. A press is reported to analytics and then follows the promotion's address, if it has
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { LL_ATT_POSITION, LL_ATT_PROMO_TITLE, LL_HOME_PROMO_CAROUSEL } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_WIDTH, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import type { BrowseCardProps, CardRecord } from './records';
import { SidewaysRow } from './SidewaysRow';

const WIDTH = 320;
/** Of a promotion that stands alone. */
const MOST_WIDTH = 480;
/**
 * Used both between the promotions and in the row's step, which has to cover a promotion and the
 * gap after it.
 */
const GAP = 16;
/** What a small phone still shows of the next promotion, with the margins. */
const ROOM_BESIDE = 56;

/** Promotions, each with a picture. */
export function HomeCardOne({ content, isLatestItem }: BrowseCardProps<'TypeOne'>) {
  const window = useResponsiveDimensions().width;
  const isAlone = content.items.length === 1;
  // With several promotions a window of 360 gives min(320, 304) = 304, and from 376 upwards the
  // width stays at 320. One that stands alone takes the content's width up to 480, so its picture
  // doesn't grow without limit on a tablet.
  const width = isAlone ? Math.min(MOST_WIDTH, CONTENT_WIDTH(window)) : Math.min(WIDTH, window - ROOM_BESIDE);
  // A promotion may be nothing but a picture. Its label then falls back to its place, such as
  // "Promotion 2", so that a screen reader has something to say; || makes this work for an empty
  // name too.
  return (
    <BackgroundLineBottom isLatestItem={isLatestItem} style={styles.card}>
      <SidewaysRow gap={GAP} step={width + GAP}>
        {content.items.map((promotion, position) => (
          <Touchable
            accessibilityLabel={promotion.name || `Promotion ${position + 1}`}
            // biome-ignore lint/suspicious/noArrayIndexKey: several may consist of a picture alone
            key={`${promotion.name} ${position}`}
            onPress={() => open(promotion, position)}
            style={{ width }}
          >
            <View style={styles.heading}>
              <Text numberOfLines={3} style={styles.name} testID={`homeCardOne_itemName_${testIdOf(promotion.name)}`}>
                {promotion.name}
              </Text>
            </View>
            <FastImage
              source={{ uri: promotion.imageSource }}
              style={styles.picture}
              testID={`homeCardOne_itemImage_${testIdOf(promotion.name)}`}
              transition={200}
            />
          </Touchable>
        ))}
      </SidewaysRow>
    </BackgroundLineBottom>
  );
}

/**
 * The press is reported even if the promotion has no url and nothing opens. Positions are reported
 * from 1.
 */
function open({ name, url }: CardRecord<'TypeOne'>['items'][number], position: number) {
  report(LL_HOME_PROMO_CAROUSEL, { [LL_ATT_PROMO_TITLE]: name, [LL_ATT_POSITION]: position + 1 });
  if (url) navigateToUrl(url);
}

const { palette, spacing, typography } = theme;

/**
 * The picture's height follows from its width by the ratio of 4 to 3: a width of 304 gives 228,
 * and 480 gives 360.
 */
const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  // The pictures stand in one line, whatever the names above them take.
  heading: { flexGrow: 1, marginBottom: spacing(1) },
  name: { ...typography.heading3, color: palette.grey1 },
  picture: { width: '100%', aspectRatio: 4 / 3, backgroundColor: palette.lightDisabledGrey },
});
