/*
 * Presents one product with its cover, name and contributors, and with either a price or rating
 * stars. Pressing the card or the name opens the product page, and the page title and browse
 * address go along so that the product page knows where the customer came from. The stars are a
 * component of their own that asks for the reviews when it mounts, so a product with a price
 * causes no such request from there. Texts that the content lacks are left out together with their
 * elements.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookCarouselType } from '#/catalog/bookModel';
import { reviewsSelector, useProductReviews } from '#/catalog/reviews/productReviews';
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
import { Contributors } from './Contributors';
import { HTMLText } from './HTMLText';
import { openPageOrProduct } from './openBrowsePage';
import type { BrowseCardProps, CardRecord } from './records';

/** The deal of the day, or a product that the editors praise. */
export function HomeCardFive({ content, pageTitle, browseUrl }: BrowseCardProps<'TypeFive'>) {
  // The defaults cover only undefined. They let the checks and test ids below work with plain
  // strings.
  const { ean = '', title, displayName = '', seeAllLinkUrl, seeAllLinkText = '', description } = content;

  function openProduct() {
    navigate(Routes.PDP__MAIN, {
      [Params.EAN]: ean,
      [Params.MODULE_TITLE]: title,
      [Params.PAGE_TITLE]: pageTitle,
      [Params.BROWSE_URL]: browseUrl,
      [Params.SOURCE_BOOK_CAROUSEL]: BookCarouselType.BrowseFeaturedEditorial,
    });
  }

  // Without an EAN there is nothing to open or look up, so only the bare background remains,
  // without the card's margins. No hook is called in this component, which is why it may return
  // early here.
  if (!ean) return <BackgroundLineBottom />;
  return (
    <BackgroundLineBottom style={styles.card}>
      <CardPress onPress={openProduct}>
        {title !== '' && (
          <CardHeader
            lines={4}
            link={
              seeAllLinkUrl
                ? {
                    text: seeAllLinkText,
                    label: `${seeAllLinkText} ${title}`,
                    onPress: () => openPageOrProduct(seeAllLinkUrl),
                    testID: `homeCardFive_seeAllLinkButton_${testIdOf(seeAllLinkText)}`,
                  }
                : undefined
            }
            testID={`homeCardFive_headerText_${testIdOf(title)}`}
            title={title}
          />
        )}
        <View style={styles.product}>
          <BookImage bookOrEan={ean} imageUrl={content.itemImageUrl} size="thumb" style={styles.cover} />
          <View style={styles.texts}>
            <Touchable onPress={openProduct}>
              <Text numberOfLines={4} style={styles.name} testID={`homeCardFive_titleText_${testIdOf(displayName)}`}>
                {displayName}
              </Text>
            </Touchable>
            <Contributors ean={ean} />
            {content.listPrice ? <Price {...content} /> : <Stars ean={ean} />}
            {content.percentageSaveText ? (
              <Text
                style={styles.saving}
                testID={`homeCardFive_percentSavedText_${testIdOf(content.percentageSaveText)}`}
              >
                {content.percentageSaveText}
              </Text>
            ) : null}
          </View>
        </View>
        {description ? (
          <HTMLText testID={`homeCardFive_descriptionText_${testIdOf(description)}`} text={description} />
        ) : null}
      </CardPress>
    </BackgroundLineBottom>
  );
}

/**
 * The nested Texts make one run of text, so the prices and the format flow and wrap together. The
 * spaces are written as strings because JSX drops whitespace around line breaks.
 */
function Price({ listPrice, originalPrice, format = '' }: CardRecord<'TypeFive'>) {
  // A former price is shown only if there is one and it differs: 12 with a former 15 shows $12 and
  // a struck-out $15, while 12 with a former 12 shows $12 once.
  const isReduced = originalPrice !== undefined && originalPrice !== listPrice;
  return (
    <Text style={styles.price}>
      <Text testID={`homeCardFive_listPriceText_${listPrice}`}>${listPrice}</Text>
      {isReduced && (
        <Text style={styles.formerPrice} testID={`homeCardFive_oldPriceText_${originalPrice}`}>
          {' '}
          ${originalPrice}
        </Text>
      )}
      <Text style={styles.format} testID={`homeCardFive_contentFormatText_${testIdOf(format)}`}>
        {'  '}
        {format}
      </Text>
    </Text>
  );
}

function Stars({ ean }: { ean: string }) {
  // The optional chaining matters on the first render, when the holder may have no entry for this
  // product yet. The stars then stand at 0 until a rating is there.
  const ratings = useProductReviews((holder) => reviewsSelector(holder)[ean]?.ratings);
  // Runs after mounting and again when the EAN changes. The request belongs in an effect because
  // rendering must not change the shared holder of reviews.
  useEffect(() => {
    // getState reaches the action without subscribing to anything; the selector above is what
    // brings the rating back into the component.
    useProductReviews.getState().getReviewsData(ean);
  }, [ean]);
  return <RatingStars isLeft ratingLevel={ratings ?? 0} size={14} />;
}

/**
 * These constants stand below the components that use them, which works because styles is read
 * only when a component renders, after the whole module has run. Code that needs styles while the
 * module loads would have to come after them.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  product: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(2), marginBottom: spacing(2) },
  cover: { alignItems: 'flex-start' },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(1) },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  price: { ...typography.subTitle1, color: palette.grey1 },
  formerPrice: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
  format: { ...typography.body2, color: palette.grey3 },
  saving: { ...typography.subTitle2, color: palette.linkGreen },
});
