/*
 * Hands the titles of a series to a large horizontal carousel, with the address behind its "see
 * all" link; the same list serves as both `eans` and `eansAndTitle`.
 */
import { View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import type { MoreInThisSeriesItem } from '#/product/records';

type MoreInThisSeriesProps = { data: readonly MoreInThisSeriesItem[]; seeAllLinkUrl: string };

/** The other titles of the product's series. */
export const MoreInThisSeries = ({ data, seeAllLinkUrl }: MoreInThisSeriesProps) => (
  <View testID="pdpScreen_MITS_section">
    <BookCarouselHorizontalRow
      eans={data}
      eansAndTitle={data}
      header="More in This Series"
      seeAllLinkUrl={seeAllLinkUrl}
      size="large"
    />
  </View>
);
