/*
 * Stacks the top of a product page in one centred column: gallery, title, authors, then narrators
 * and edition for audiobooks, and the rating last. The caller passes the book together with flags
 * and texts it has already worked out, and nothing here holds state or loads data. Presses lead
 * away from the header: a picture opens the full list of images, the stars open the reviews. Parts
 * without data are left out, so the column closes up around them.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsSummary } from '#/catalog/reviews/productReviews';
import { isAudioBook, productTypes } from '#/catalog/vocabulary';
import { convertForeignLanguageString, pluralizeCount } from '#/core/text/text';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { BookData } from '#/product/records';
import { openReviews } from '#/product/sections/reviews/openReviews';
import { noImageUrl } from '#/ui/book/bookAddresses';
import { Touchable } from '#/ui/buttons/Touchable';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { AuthorRow } from './AuthorRow';
import { BookHeaderGallery } from './BookHeaderGallery';
import { NarratorRow } from './NarratorRow';

type PdpBookHeaderProps = {
  book: BookModel;
  /** Those of this product. */
  reviews?: ReviewsSummary;
  /** Goes on to the list of reviews. */
  productDetails?: BookData;
  /** Digital products and gift cards have no rating here, unless they are read on the e-reader. */
  isCard: boolean;
  isPagelyn: boolean;
  /** Of an audiobook. */
  edition: string;
  editionTime: string;
};

/** What the product is: its pictures, title, makers and rating. */
export function PdpBookHeader(props: PdpBookHeaderProps) {
  const { book, reviews, productDetails, edition, editionTime } = props;
  const { skuType, authors, imageList = [noImageUrl] } = book;
  const title = convertForeignLanguageString(book.name);
  // A movie counts as having names even when its list of contributors is empty. The title then
  // gets a margin on top of the column's gap.
  const hasNamesBelow = skuType === productTypes.MOVIE || authors.contributors.length > 0;
  // `isCard` alone hides the rating, `isCard` with `isPagelyn` keeps it, and
  // `isHideCustomerReview` hides it in either case. Even when this is true, nothing shows until
  // `reviews` is there.
  const isRated = (!props.isCard || props.isPagelyn) && !book.isHideCustomerReview;

  return (
    <View style={styles.column}>
      <View style={styles.pictures} testID="pdpScreen_bookImage">
        <BookHeaderGallery
          name={book.name}
          onPress={() => navigate(Routes.PDP__PRODUCT_IMAGES, { urlList: imageList, productName: book.name })}
          urlList={imageList}
        />
      </View>
      <Text
        accessibilityLabel={`title: ${title}`}
        accessibilityRole="header"
        numberOfLines={5}
        style={[styles.title, hasNamesBelow && styles.titleAboveNames]}
        testID={`pdpScreen_title_${testIdOf(title)}`}
      >
        {title}
      </Text>
      <AuthorRow book={book} />
      {isAudioBook(skuType) && authors.narrators.length > 0 && <NarratorRow book={book} />}
      {isAudioBook(skuType) && edition !== '' && (
        <Text style={styles.edition} testID={`pdpScreen_${testIdOf(edition)}`}>
          {editionTime ? `${edition} - ${editionTime}` : edition}
        </Text>
      )}
      {isRated && reviews && <Rating onPress={() => openReviews(book, reviews, productDetails)} reviews={reviews} />}
    </View>
  );
}

/**
 * The label rounds to one decimal, so a rating of 4.26 is read out as "rated 4.3 out of 5".
 */
function Rating({ reviews: { ratings, reviewsCount }, onPress }: { reviews: ReviewsSummary; onPress: () => void }) {
  // With a count of 0 the stars get no title, and "No Reviews" stands below them, outside the area
  // that can be pressed.
  const hasReviews = reviewsCount > 0;
  const count = pluralizeCount(reviewsCount, 'Review', 'Reviews');
  return (
    <View style={styles.rating}>
      <Touchable
        accessibilityLabel={`rated ${ratings.toFixed(1)} out of 5, ${count}`}
        onPress={onPress}
        testID="pdpScreen_reviewsContainer"
      >
        <RatingStars hasReviewCount ratingLevel={ratings} size={22} title={hasReviews ? count : undefined} />
      </Touchable>
      {!hasReviews && <Text style={styles.noReviews}>No Reviews</Text>}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing(0.5) },
  pictures: { alignSelf: 'stretch', height: 260, marginBottom: spacing(1.5) },
  title: { ...typography.heading2, color: palette.grey1, textAlign: 'center' },
  titleAboveNames: { marginBottom: spacing(0.5) },
  edition: { ...typography.body2, color: palette.grey2, textAlign: 'center' },
  rating: { alignItems: 'center', marginTop: spacing(1) },
  noReviews: { ...typography.body2, color: palette.grey3, marginTop: spacing(0.5) },
});
