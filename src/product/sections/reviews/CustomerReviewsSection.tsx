/*
 * Puts the heading, the rating, a button to write a review and a slider of reviews into one
 * section. Whatever needs the reviews waits until the parent passes them in, but writing one is
 * possible from the start. "See all" hands over to `openReviews`, and the other button navigates
 * by itself.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsSummary } from '#/catalog/reviews/productReviews';
import { pluralizeCount } from '#/core/text/text';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { BookData } from '#/product/records';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';
import { openReviews } from './openReviews';
import { RatingStarsSection } from './RatingStarsSection';
import { ReviewsSectionSlider } from './ReviewsSectionSlider';

type CustomerReviewsSectionProps = {
  book: BookModel;
  /** Those of this product. */
  reviews?: ReviewsSummary;
  /**
   * Goes whole to `openReviews`; only the publisher is read here.
   */
  productDetails?: BookData;
};

/** What other customers say about the product. */
export function CustomerReviewsSection({ book, reviews, productDetails }: CustomerReviewsSectionProps) {
  // The field has the same name as the prop but lies inside its tabs. The publisher is undefined
  // if either of them is missing, and the review screen then gets it that way.
  const publisher = productDetails?.bookTabs.productDetails?.publisher;
  // There are three cases. Without `reviews` only the heading and the write button show. With a
  // count of 0 the stars and the slider are added, but not "See all", as there is nothing to list.
  // From 1 upwards everything shows.
  return (
    <View style={styles.section} testID="pdpScreen_customerReviewsSection">
      <View style={styles.header} testID="pdpScreen_customerReviewsSection_header">
        <SectionHeading>Customer Reviews</SectionHeading>
        {reviews && reviews.reviewsCount > 0 && (
          <Button
            accessibilityLabel={`See All (${book.name})`}
            linkGreen
            onPress={() => openReviews(book, reviews, productDetails)}
            size="small"
            testID="pdpScreen_customerReviewsSection_seeAllButton"
          >
            See all
          </Button>
        )}
      </View>
      {reviews && (
        <RatingStarsSection
          ratingLevel={reviews.ratings}
          size={22}
          testID="pdpScreen_customerReviewsSection_stars"
          title={pluralizeCount(reviews.reviewsCount, 'Review', 'Reviews')}
        />
      )}
      <Button
        linkGreen
        onPress={() => navigate(Routes.PDP__WRITE_REVIEW, { product: book, productName: book.name, publisher })}
        size="small"
        testID="pdpScreen_customerReviewsSection_writeReviewButton"
      >
        Write A Review
      </Button>
      {reviews && <ReviewsSectionSlider productName={book.name} reviews={reviews.reviewsResults} />}
    </View>
  );
}

/**
 * `space-between` puts "See all" at the far end of the header and leaves the heading at the start
 * when the button is missing.
 */
const styles = StyleSheet.create({
  section: { gap: theme.spacing(2) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
