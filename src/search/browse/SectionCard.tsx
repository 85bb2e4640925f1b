import { StyleSheet, View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { BookCarouselType } from '#/catalog/bookModel';
import { CQContentRenderGate } from '#/content/CQContent';
import { LL_BROWSER_SOURCE } from '#/core/analytics/events';
import { htmlToText } from '#/core/validation/htmlToText';
import type { BrowsePageData } from '#/search/replies/browsePage';
import type { BrowseSection } from '#/search/replies/browseSections';
import { theme } from '#/ui/theme/theme';

type SectionCardProps = { section: BrowseSection; page: BrowsePageData; isLatestItem: boolean };

/** Draws what the editors have put on a page: each kind of section by the card of its type. */
export function SectionCard({ section, page }: SectionCardProps) {
  const origin = { sourcePage: LL_BROWSER_SOURCE, pageTitle: htmlToText(page.name), browseUrl: page.url };

  switch (section.type) {
    case 'CQType':
      return <ContentFragment page={page} source={section.imageSource} />;
    case 'TypeTwo':
    case 'TypeSix':
    case 'TypeNine':
      return (
        <View style={styles.card}>
          <BookCarouselHorizontalRow
            {...origin}
            eans={section.items}
            header={section.name}
            headerTypography="heading2"
            seeAllLinkUrl={section.type === 'TypeNine' ? section.seeAllLinkUrl : section.seeAllBrowseUrl}
            size="large"
            sourceCarousel={BookCarouselType.BrowseTwoRowCarousel}
          />
        </View>
      );
    default:
      return null;
  }
}

/** A piece of HTML in the page's own style. */
const ContentFragment = ({ source, page }: { source: string; page: BrowsePageData }) => (
  <CQContentRenderGate cqContent={{ source }} cssLink={page.CSS} jsLink={page.JS} />
);

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(2) } });
