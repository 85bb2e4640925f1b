/*
 * Sets a row of overlapping covers on a coloured ground that reaches past the content's side
 * padding. The ground is drawn first and positioned absolutely, so it lies behind the carousel and
 * takes no room in the layout. Over its colour lies a faint gradient from white at the top to
 * black at the bottom.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { BookCarouselType } from '#/catalog/bookModel';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import { cardColor } from './backgroundColor';
import type { CardProps } from './records';

/**
 * Further products are cut off, and the first ones in the content's order stay.
 */
const MOST_BOOKS = 6;

/** Covers on a colour of the editors' choice. */
export function HomeCardTen({ content }: CardProps<'TypeTen'>) {
  // Negative insets widen the ground beyond its parent: a padding of 16 gives -16 on both sides,
  // so the ground becomes 32 wider than the content.
  const margin = -CONTENT_HORIZONTAL_PADDING(useResponsiveDimensions().width);
  const { color, isWhite } = cardColor(content.backgroundColor);
  return (
    <BackgroundLineBottom style={styles.card}>
      <View style={[styles.ground, { left: margin, right: margin, backgroundColor: color }]}>
        <Shade />
      </View>
      <BookCarouselHorizontalRow
        coloredBackground={!isWhite}
        description={content.description}
        eans={(content.items ?? []).slice(0, MOST_BOOKS)}
        header={content.name}
        headerTypography="heading2"
        numberOfLinesHeader={4}
        overflowHidden
        overlap
        seeAllLinkUrl={content.seeAllBrowseUrl}
        size="medium"
        sourceCarousel={BookCarouselType.HomeBooksWeLove}
      />
    </BackgroundLineBottom>
  );
}

/** Darkens the colour towards the covers. */
const Shade = () => (
  <Svg height="100%" opacity={0.25} width="100%">
    <Defs>
      <LinearGradient id="shade" x1="0" x2="0" y1="0" y2="1">
        <Stop offset={0} stopColor={theme.palette.white} />
        <Stop offset={1} stopColor={theme.palette.black} />
      </LinearGradient>
    </Defs>
    <Rect fill="url(#shade)" height="100%" width="100%" />
  </Svg>
);

/**
 * The card uses padding, not margins, because the ground fills its parent from top to bottom and
 * colours the padding as well.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: theme.spacing(4) },
  ground: { position: 'absolute', top: 0, bottom: 0 },
});
