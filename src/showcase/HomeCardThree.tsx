/*
 * Presents one product with its cover, name, contributor, rating and description. The EAN is what
 * ties the parts together: it selects the reviews, starts the request for them and makes the card
 * pressable. Without it the card is still drawn, but neither it nor the name reacts to a press.
 * The contributor has a link of its own that leads to a page or a search, apart from the product.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reviewsSelector, useProductReviews } from '#/catalog/reviews/productReviews';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_ATT_PRODUCT_ID, LL_ATT_PRODUCT_TITLE, LL_HOME_FEATURE_OVERVIEW } from '#/core/analytics/events';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import { CardHeader } from './CardHeader';
import { CardPress } from './CardPress';
import { type CardProps, givenText } from './records';

/** One product that the editors praise. */
export function HomeCardThree({ content }: CardProps<'TypeThree'>) {
  const { title, subtitle, description, itemImageUrl } = content;
  const ean = givenText(content.ean);
  const contributor = givenText(content.contributor);
  // With a subtitle, the title becomes the card's heading and the subtitle names the product.
  // Without one, the title moves down to name the product and the heading is left out, so the same
  // text doesn't appear twice.
  const productName = subtitle || title;
  // Takes the whole entry, not just the rating, so that a product with no entry, which shows no
  // stars, can be told from one whose entry has no rating, which shows 0.
  const reviews = useProductReviews((holder) => reviewsSelector(holder)[ean]);
  const id = testIdOf(title);

  useEffect(() => {
    // The check stands inside the effect because the hook itself must run on every render. A
    // product without an EAN asks for nothing.
    if (ean) useProductReviews.getState().getReviewsData(ean);
  }, [ean]);

  // Reports the press before leaving for the product page.
  function openProduct() {
    addEvent(LL_HOME_FEATURE_OVERVIEW, { [LL_ATT_PRODUCT_TITLE]: subtitle, [LL_ATT_PRODUCT_ID]: ean });
    navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  }
  // Shared by the card and the name, so both are pressable or neither is. It also keeps
  // openProduct from running with an empty EAN.
  const press = ean ? openProduct : undefined;

  // A contributor without an address gets a search path made from the name, with each space turned
  // into a plus: "Some Writer" leads to /s/Some+Writer. The rating's container is one accessible
  // element that reads, for a rating of 4, "rated 4.0 out of 5"; the stars inside are marked as
  // hidden so that they aren't read out as well.
  return (
    <BackgroundLineBottom style={styles.card}>
      <CardPress onPress={press}>
        {subtitle ? <CardHeader lines={5} testID={`homecardThree_headingText_${id}`} title={title} /> : null}
        <View style={styles.product}>
          <BookImage bookOrEan={ean} imageUrl={itemImageUrl} size="home_thumb" style={styles.cover} />
          <View style={styles.texts}>
            <Touchable onPress={press}>
              <Text
                numberOfLines={3}
                style={styles.name}
                testID={`homecardThree_${subtitle ? 'subtitle' : 'title'}Text_${id}`}
              >
                {productName}
              </Text>
            </Touchable>
            {contributor !== '' && (
              <Touchable
                accessibilityRole="link"
                hitSlop={8}
                onPress={() => navigateToUrl(content.contributorUrl ?? `/s/${contributor.replaceAll(' ', '+')}`)}
                testID={`homecardThree_authorTextButton_${testIdOf(contributor)}`}
              >
                <Text
                  numberOfLines={2}
                  style={styles.contributor}
                  testID={`homecardThree_authorText_${testIdOf(contributor)}`}
                >
                  {contributor}
                </Text>
              </Touchable>
            )}
            {reviews && (
              <View
                accessibilityLabel={`rated ${(reviews.ratings ?? 0).toFixed(1)} out of 5`}
                accessible
                testID={`homecardThree_ratingsContainer_${id}`}
              >
                <RatingStars
                  importantForAccessibility="no-hide-descendants"
                  isLeft
                  ratingLevel={reviews.ratings ?? 0}
                  size={14}
                />
              </View>
            )}
            {description !== '' && (
              <Text numberOfLines={6} style={styles.description} testID={`homecardThree_descriptionText_${id}`}>
                {description}
              </Text>
            )}
          </View>
        </View>
      </CardPress>
    </BackgroundLineBottom>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The texts take the width that the cover leaves. Aligned to the start, they are only as wide as
 * their content, and so are the name's and the contributor's press areas.
 */
const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  product: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(2) },
  cover: { alignItems: 'flex-start' },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(1) },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  contributor: { ...typography.body2, color: palette.linkGreen },
  description: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
