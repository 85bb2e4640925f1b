/*
 * Shows a product's reviews as an endless list under a header with the rating chart, the way to
 * write a review, the sort button and the filters. Two sources feed it: the summary in the route's
 * params fills the chart and the reader types, while `useReviews` loads the list itself, page by
 * page. Choices made in the filters and the sort sheet go back into that hook, which returns the
 * list already filtered and sorted. The end of the list asks it for the next page.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { ReviewsChart } from '#/catalog/reviews/filters/ReviewsChart';
import { ReviewsFilters } from '#/catalog/reviews/filters/ReviewsFilters';
import { SortModal } from '#/catalog/reviews/filters/SortModal';
import { openReview } from '#/catalog/reviews/openReview';
import type { ReviewsByEan } from '#/catalog/reviews/productReviews';
import { pluralizeCount } from '#/core/text/text';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import type { BookData } from '#/product/records';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { ReviewItem } from './ReviewItem';
import { ratingShares, SORT_LABELS } from './reviewOrder';
import { useReviews } from './useReviews';

/**
 * Merges this route's params into the shared interface. It is a type only and adds nothing at run
 * time.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__READ_LIST_REVIEWS]: {
      product: BookModel;
      /** The summaries that the product page has loaded. */
      reviews?: ReviewsByEan;
      /**
       * Read only for the publisher that goes along to the form for a new review.
       */
      productDetails?: BookData;
    };
  }
}

/** All reviews of a product. */
export function ReadListReviews() {
  const { product, reviews: summaries, productDetails } = useParams(Routes.PDP__READ_LIST_REVIEWS);
  // Undefined when no summaries came along or none is for this EAN. The chart then has its five
  // rows at 0%, and the filters get no reader types.
  const summary = summaries?.[product.ean];
  // Filter and order apply to the pages loaded so far. `total` is the service's own count, so it
  // stays the same whatever the customer filters.
  const { reviews, total, isLoading, hasFailed, isFiltered, loadMore, tryAgain, filter, sort } = useReviews(
    product.ean,
  );
  // Only whether the sheet is open is kept here; the order itself lives in `useReviews`.
  const [isSortOpen, setIsSortOpen] = useState(false);
  const { width } = useResponsiveDimensions();

  // Without product details the publisher is undefined and the form opens all the same.
  const writeReview = () =>
    navigate(Routes.PDP__WRITE_REVIEW, {
      product,
      productName: product.name,
      publisher: productDetails?.bookTabs.productDetails?.publisher,
    });

  // The placeholder for an empty list stays away during loading and after a failure, when nothing
  // is known yet about there being no reviews; the footer speaks for both cases. Title, chart and
  // filters stand in the list's header, so they scroll with it and stay within reach when a filter
  // leaves no rows. A total of 0 shows as the bare word "Reviews".
  return (
    <ScreenContainer>
      <FlashList
        CellRendererComponent={ListCell}
        contentContainerStyle={{
          paddingVertical: theme.spacing(2),
          paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width),
        }}
        data={reviews}
        keyExtractor={({ Id }) => Id}
        ListEmptyComponent={isLoading || hasFailed ? null : <NoReviews isFiltered={isFiltered} />}
        ListFooterComponent={
          hasFailed ? (
            <LoadFailure isSection onRetry={tryAgain} title="The reviews couldn't be loaded." />
          ) : (
            <LoadingIndicator isLoading={isLoading} />
          )
        }
        ListHeaderComponent={
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.heading}>
              Customer Reviews
            </Text>
            <View style={styles.chart}>
              {ratingShares(summary?.reviewStatistics).map(({ stars, count, share }) => (
                <ReviewsChart end={share} key={stars} ratingLevel={stars} reviewsNumber={count} size={20} start="10%" />
              ))}
            </View>
            <Button center linkGreen maxWidth onPress={writeReview} variant="outlined">
              Write a review
            </Button>
            <View style={styles.order}>
              <Button accessibilityLabel="sort by" accessibilityRole="button" icon onPress={() => setIsSortOpen(true)}>
                <Icon source={icons.sortDefault} />
              </Button>
              <Text style={styles.total}>{total ? pluralizeCount(total, 'Review', 'Reviews') : 'Reviews'}</Text>
            </View>
            <ReviewsFilters filtersStack={filter} readerType={summary?.readerType ?? []} />
          </View>
        }
        onEndReached={loadMore}
        renderItem={({ item }) => <ReviewItem onPress={() => openReview(item, product.name)} review={item} />}
      />
      <SortModal
        content={SORT_LABELS}
        modalClose={(label) => {
          // The sheet reports its choice on closing, not on each tap, so the list is sorted once,
          // however many labels were tried.
          setIsSortOpen(false);
          // "reset" is not among the labels, so `sortReviews` falls back to the newest first.
          sort(label);
        }}
        modalIsVisible={isSortOpen}
      />
    </ScreenContainer>
  );
}

/**
 * Tells an empty result of the filters from a product without reviews, since only the first can be
 * helped by changing the filters.
 */
const NoReviews = ({ isFiltered }: { isFiltered: boolean }) =>
  isFiltered ? (
    <EmptyListPlaceholder description="Try changing the filters above." title="No reviews like that" />
  ) : (
    <EmptyListPlaceholder description="Be the first to write one." title="No reviews yet" />
  );

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  head: { gap: spacing(2) },
  heading: { ...typography.heading2, color: palette.grey1 },
  chart: { gap: spacing(1) },
  order: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  total: { ...typography.subTitle2, color: palette.grey1 },
});
