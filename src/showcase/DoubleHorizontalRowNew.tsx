/*
 * Shows a carousel of covers under an optional header. The products are split into a featured part
 * and two rows, and each part reveals its covers as the sizes of their pictures become known.
 * Pressing a cover opens the product page, along with the title and the kind of carousel it was
 * pressed in. The names of the books are fetched apart from the covers and serve only as labels
 * for accessibility.
 */
import { StyleSheet, View } from 'react-native';
import { BookCarouselType } from '#/catalog/bookModel';
import { useCoverNames } from '#/catalog/bookRow/useCoverNames';
import { LL_BROWSER_SOURCE } from '#/core/analytics/events';
import { htmlToText } from '#/core/validation/htmlToText';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { coverAddress } from '#/ui/book/bookAddresses';
import { Touchable } from '#/ui/buttons/Touchable';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BookImage, FEATURED_HEIGHT, ROW_GAP, ROW_HEIGHT } from './BookImage';
import { CardHeader } from './CardHeader';
import { useMeasuredCount } from './pictureSizes';
import type { CoverItem } from './records';
import { SidewaysRow } from './SidewaysRow';
import { splitIntoRows } from './splitIntoRows';

type DoubleHorizontalRowProps = {
  eans: CoverItem[];
  /** The first product stands out. */
  showFeatured: boolean;
  /** May hold markup. */
  header: string;
  seeAllLinkUrl?: string;
  sourcePage?: string;
  pageTitle?: string;
  browseUrl?: string;
};

/** Covers in two rows that scroll as one, after a large one if the card has it. */
export function DoubleHorizontalRowNew(props: DoubleHorizontalRowProps) {
  const { eans, showFeatured, header, seeAllLinkUrl, pageTitle } = props;
  const names = useCoverNames(eans.map(({ ean }) => ean));
  const { featured, rows } = splitIntoRows(eans, showFeatured);
  // Holds the two rows back until the large cover has its size, as that cover would push them
  // aside when it appears. With nothing featured, 0 equals 0 and the rows show at once.
  const isFeaturedMeasured = useMeasuredCount(featured.map(addressOf)) === featured.length;
  // Has to come after the hooks above, which must run in the same order at each render, even when
  // the list is empty.
  if (eans.length === 0) return null;

  // An empty row would still take up its minimum height and a gap.
  const filledRows = rows.filter((items) => items.length > 0);
  // One row alone needs a height of 132. Two rows, or a featured cover, need 2 * 132 + 12 = 276,
  // which is reserved before any cover appears so that what lies below stays in place.
  const isLow = featured.length === 0 && filledRows.length === 1;
  const title = htmlToText(header);
  const coverProps = {
    // Gives undefined until the name is known, and the cover is then called "Book".
    nameOf: (ean: string) => names.find((book) => book.ean === ean)?.name,
    onPress: (ean: string) =>
      navigate(Routes.PDP__MAIN, {
        [Params.EAN]: ean,
        [Params.MODULE_TITLE]: header,
        [Params.PAGE_TITLE]: pageTitle,
        [Params.BROWSE_URL]: props.browseUrl,
        [Params.SOURCE_BOOK_CAROUSEL]: getSourceBookCarousel(props),
      }),
  };

  return (
    <View style={styles.block}>
      {header !== '' && (
        <CardHeader
          lines={5}
          link={
            seeAllLinkUrl
              ? {
                  label: `See All (${title})`,
                  onPress: () => navigateToUrl(seeAllLinkUrl, pageTitle),
                  testID: `doubleHorizontalRow_seeAllButton_${seeAllLinkUrl}`,
                }
              : undefined
          }
          testID={`doubleHorizontalRow_headerText_${testIdOf(title)}`}
          title={title}
        />
      )}
      <SidewaysRow gap={ROW_GAP} style={{ minHeight: isLow ? ROW_HEIGHT : FEATURED_HEIGHT }}>
        {featured.length > 0 && <Covers {...coverProps} isFeatured items={featured} />}
        {isFeaturedMeasured && (
          <View style={styles.rows}>
            {filledRows.map((items, position) => (
              <Covers {...coverProps} items={items} key={position === 0 ? 'first' : 'second'} />
            ))}
          </View>
        )}
      </SidewaysRow>
    </View>
  );
}

type CoversProps = {
  items: CoverItem[];
  isFeatured?: boolean;
  nameOf: (ean: string) => string | undefined;
  onPress: (ean: string) => void;
};

/** A row appears from left to right: no cover that has come into sight moves any more. */
function Covers({ items, isFeatured, nameOf, onPress }: CoversProps) {
  // With three covers of which the first two are measured, slice(0, 2) shows those two and the
  // third joins at their right later.
  const measuredCount = useMeasuredCount(items.map(addressOf));
  return (
    <View style={styles.row}>
      {items.slice(0, measuredCount).map((item, position) => (
        <Touchable
          accessibilityLabel={nameOf(item.ean) ?? 'Book'}
          // biome-ignore lint/suspicious/noArrayIndexKey: a product may stand twice in a row
          key={`${item.ean} ${position}`}
          onPress={() => onPress(item.ean)}
          testID={`doubleHorizontalRow_featuredBook_${item.ean}`}
        >
          <BookImage address={addressOf(item)} featured={isFeatured} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Measuring and showing both go through this, so a cover is drawn from the very address whose size
 * was waited for.
 */
const addressOf = ({ ean, itemImageUrl }: CoverItem) => coverAddress(ean, itemImageUrl);

/**
 * Any source other than the browser, a missing one included, counts as the home screen. Within
 * each, a featured cover makes it a "perfect book" carousel.
 */
function getSourceBookCarousel({ showFeatured, sourcePage }: DoubleHorizontalRowProps) {
  if (sourcePage === LL_BROWSER_SOURCE) {
    return showFeatured ? BookCarouselType.BrowsePerfectBook : BookCarouselType.BrowseTwoRowCarousel;
  }
  return showFeatured ? BookCarouselType.HomePerfectBook : BookCarouselType.HomeTwoRowCarousel;
}

const styles = StyleSheet.create({
  block: { marginVertical: theme.spacing(3) },
  rows: { gap: ROW_GAP },
  // The lower row may be measured first.
  row: { flexDirection: 'row', gap: ROW_GAP, minHeight: ROW_HEIGHT },
});
