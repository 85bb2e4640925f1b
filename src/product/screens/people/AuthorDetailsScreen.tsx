/*
 * Shows one contributor: name, photo and life first, then a promoted book, the bestsellers and a
 * row of all books. Two loads run independently, the works by the contributor's url and the
 * details by the product's ean. The works have an error title and a retry, while missing details
 * merely shorten the portrait. The sections below the portrait wait for the works and drop out one
 * by one where their list or ean is empty.
 */
import { StyleSheet, View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import type { Contributor } from '#/catalog/productRecord';
import { htmlToText } from '#/core/validation/htmlToText';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { fetchAuthorDetails } from '#/product/api/authorDetails';
import { getBrowseDetailsData } from '#/product/api/browseDetails';
import type { AuthorDetails } from '#/product/records';
import { isAuthorOf } from '#/product/rules/credits';
import { FastImage } from '#/ui/book/FastImage';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useLoaded } from '#/ui/screens/useLoaded';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BookListSection } from './BookListSection';
import { BookPromo } from './BookPromo';
import { useNameForBackButton } from './useNameForBackButton';

declare module '#/navigation/routes' {
  // Declaration merging adds this screen's parameters to the shared route table, which gives
  // useParams and navigate their types.
  interface RouteParams {
    [Routes.PDP__AUTHOR_DETAILS]: {
      /**
       * ContributorsScreen passes this parameter alone, so the screen has to work without the two
       * product fields below.
       */
      author_details: Contributor;
      /** The product that has led here, from its own page only. */
      ean?: string;
      productName?: string;
      /**
       * Written by useNameForBackButton on this screen itself, just before it opens the search
       * results.
       */
      _authorName?: string;
    };
  }
}

/** Somebody who writes, plays or directs: their life and their works. */
export function AuthorDetailsScreen() {
  const { author_details: author, ean } = useParams(Routes.PDP__AUTHOR_DETAILS);
  const awaitedBy = useWhileOpen()('customer');
  // The loader receives the key as its url, so a contributor without one is asked for with an
  // empty string. Until the works arrive `works` is falsy, which each section in the JSX checks
  // before reading a list.
  const { data: works, retry } = useLoaded(author.url ?? '', (url) => getBrowseDetailsData(url, awaitedBy));
  // The loader takes ean from the closure and not from its argument, so a missing ean reaches
  // fetchAuthorDetails as undefined, although the key is an empty string.
  const { data: details } = useLoaded(ean ?? '', () => fetchAuthorDetails(ean, awaitedBy));
  const nameScreen = useNameForBackButton();

  function openAllBooks() {
    // Has to come before navigate: the name is stored in this screen's own parameters, where the
    // next screen's back button reads it.
    nameScreen(author.name);
    navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, {
      [Params.AUTHOR_NAME]: author.name,
      [Params.SOURCE_SCREEN]: Routes.PDP__AUTHOR_DETAILS,
    });
  }

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.content}>
        <Portrait details={details} name={author.name} />
        <UntilLoaded data={works} isSection onRetry={retry} title={`The books of ${author.name} couldn't be loaded.`} />
        {works && works.promotionBook.ean !== '' && <BookPromo book={works.promotionBook} />}
        {works && works.bestsellersEans.length > 0 && (
          <BookCarouselHorizontalRow eans={works.bestsellersEans} header="Bestsellers" size="large" />
        )}
        {works && works.allEans.length > 0 && (
          <BookListSection eans={works.allEans} onPressSeeAll={openAllBooks} size="large" title="All Books" />
        )}
      </ScrollContainer>
    </ScreenContainer>
  );
}

/** The shop tells the life of a product's author, not of everybody who had a part in it. */
function Portrait({ name, details }: { name: string; details?: AuthorDetails | null }) {
  // The details belong to the product, not to the person pressed. For a narrator whom isAuthorOf
  // rejects, and for details that are null or not loaded yet, the empty object leaves both fields
  // undefined and only the name is drawn.
  const { avatarUrl, description } = details && isAuthorOf(details.contributors, name) ? details : {};
  return (
    <View style={styles.portrait}>
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      {avatarUrl && <FastImage priority="high" source={{ uri: avatarUrl }} style={styles.photo} />}
      {description && <Text style={styles.life}>{htmlToText(description)}</Text>}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The photo is a circle because its radius of 60 is half of its side of 120; change them together.
 */
const styles = StyleSheet.create({
  content: { gap: spacing(4) },
  portrait: { alignItems: 'center', gap: spacing(2) },
  name: { ...typography.heading2, color: palette.grey1, textAlign: 'center' },
  photo: { width: 120, height: 120, borderWidth: 1, borderRadius: 60, borderColor: palette.grey5 },
  life: { ...typography.body2, alignSelf: 'stretch', lineHeight: 21, color: palette.grey1 },
});
