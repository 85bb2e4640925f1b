/*
 * Passes a list of EANs with its heading, subtitle and description to the shared carousel, along
 * with the page details and the source it is to be known by. The subtitle is turned from HTML into
 * plain text first, while the description is handed over as HTML. The card's margins apply only if
 * there are products, so an empty list leaves no such gap.
 */
import { StyleSheet } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { BookCarouselType } from '#/catalog/bookModel';
import { htmlToText } from '#/core/validation/htmlToText';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import type { BrowseCardProps } from './records';

/** Covers with something to read about them. */
export const HomeCardSix = ({ content, isLatestItem, pageTitle, browseUrl }: BrowseCardProps<'TypeSix'>) => (
  <BackgroundLineBottom isLatestItem={isLatestItem} style={content.items?.length ? styles.card : undefined}>
    <BookCarouselHorizontalRow
      browseUrl={browseUrl}
      descriptionHTML={content.description}
      eans={content.items ?? []}
      header={content.name}
      headerTypography="heading2"
      pageTitle={pageTitle}
      seeAllLinkUrl={content.seeAllBrowseUrl}
      seeAllText={content.seeAllText}
      size="medium"
      sourceCarousel={BookCarouselType.BrowseProductEditorial}
      subtitle={htmlToText(content.subtitle)}
    />
  </BackgroundLineBottom>
);

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });
