/*
 * Draws the top of a product page: the header, the forms the product comes in, and its price. Each
 * row reads its own pieces from the page's store through `useProductPage` and hands nothing to its
 * neighbours. A tap on a format or an offer goes back to the store through `selectFormat` or
 * `selectOffer`, and the rows redraw when the values they picked change. While its data is still
 * missing a row draws a placeholder, and a row with nothing to say draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useReviewsOf } from '#/catalog/reviews/productReviews';
import {
  isAnyGiftCardType,
  isAudioBook,
  isDigital,
  isEGiftCardType,
  isGiftCardType,
  isMagazineOrNewsPaper,
  isNotShowingPriceForProductType,
  isPagelynBook,
} from '#/catalog/vocabulary';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { convertTimeToText } from '#/product/rules/runningTime';
import { GreenLink } from '#/product/sections/GreenLink';
import { AvailableFormats } from '#/product/sections/header/AvailableFormats';
import { PdpBookHeader } from '#/product/sections/header/PdpBookHeader';
import { PriceHeader } from '#/product/sections/header/PriceHeader';
import { NewUsedProductFormat } from '#/product/sections/offers/NewUsedProductFormat';
import { SectionContainer } from '#/ui/sections/SectionContainer';
import { theme } from '#/ui/theme/theme';
import { editionOf, formatOf, formatsOf, isOfferAwaited, offerOf, titleOf } from './derived';
import { useProductPage } from './PdpContext';
import { FormatsPlaceholder, HeaderPlaceholder, PricePlaceholder } from './placeholders';

// What the product is, in which forms it comes and what it costs.

export function HeaderRow() {
  const product = useProductPage(titleOf);
  const productDetails = useProductPage((page) => page.productDetails);
  const reviews = useReviewsOf(product);
  // This has to stay below the hooks: React expects the same hooks in the same order on each draw,
  // with or without a product.
  if (!product) return <HeaderPlaceholder />;

  const { skuType, parentFormat, bookDetails } = product;
  // The loaded details win over the edition on the product. `??` passes on only for null or
  // undefined, so an empty description from the details is kept.
  const edition = productDetails?.description.editionDescription ?? bookDetails?.edition ?? '';
  return (
    <PdpBookHeader
      book={product}
      edition={isAudioBook(skuType) ? edition : ''}
      editionTime={isAudioBook(skuType) ? convertTimeToText(productDetails?.bookTabs.productDetails?.time) : ''}
      isCard={isDigital(skuType) || isAnyGiftCardType(skuType)}
      isPagelyn={isPagelynBook(parentFormat) || isAudioBook(skuType)}
      productDetails={productDetails}
      reviews={reviews}
    />
  );
}

export function FormatsRow() {
  const { availableFormats: formats, newUsedProducts: offers } = useProductPage(formatsOf) ?? {};
  const areSettled = useProductPage(({ settled }) => settled.includes('texts'));
  const selectedFormat = useProductPage(formatOf);
  const selectedOffer = useProductPage(offerOf);
  const selectFormat = useProductPage((page) => page.selectFormat);
  const selectOffer = useProductPage((page) => page.selectOffer);

  // An empty list counts as an answer and gets past this line. Only a missing one waits, and no
  // longer than until 'texts' has settled.
  if (!formats && !areSettled) return <FormatsPlaceholder />;
  // Offers take the place of the formats: with even one of them, neither the format list nor its
  // link is drawn.
  if (offers?.length) {
    return (
      <SectionContainer last style={styles.offers}>
        <NewUsedProductFormat availableFormats={offers} onPress={selectOffer} selectedFormat={selectedOffer} />
      </SectionContainer>
    );
  }
  if (!formats?.length) return null;
  return (
    <View style={styles.formats}>
      <AvailableFormats
        availableFormats={formats}
        onPress={({ ean }) => selectFormat(ean)}
        selectedFormat={selectedFormat}
      />
      <AllFormatsLink />
    </View>
  );
}

function AllFormatsLink() {
  const product = useProductPage(titleOf);
  const data = useProductPage((page) => formatsOf(page)?.formatDetails);
  if (!product || !data) return null;
  return (
    <GreenLink
      onPress={() => navigate(Routes.PDP__ALL_FORMATS, { data, product, productName: product.name })}
      testID="pdpScreen_viewAllFormatsButton"
      title="View All Available Formats & Editions"
    />
  );
}

export function PriceRow() {
  const product = useProductPage((page) => page.product);
  const offer = useProductPage(offerOf);
  const edition = useProductPage(editionOf);
  const isAwaited = useProductPage(isOfferAwaited);
  const giftCardValue = useProductPage(({ giftCard }) => giftCard.giftCardValue);

  if (!product || isAwaited) return <PricePlaceholder />;
  const { skuType, parentFormat, isOutSourceEan, memberPromoMessage1 = '' } = product;
  if (isEGiftCardType(skuType) || isNotShowingPriceForProductType(skuType)) return null;

  // With an offer at 12 on an outsourced product listed at 20, the row shows 12. Without an offer
  // it falls back to the product's own prices.
  const priced = (isOutSourceEan && offer) || product;
  // Nobody has said that it costs nothing.
  if (priced.salePrice === undefined && priced.listPrice === undefined && !isGiftCardType(skuType)) return null;
  // A gift card may get here with neither price, other products with just one. Whatever is
  // undefined is handed on as 0.
  const { salePrice = 0, listPrice = 0, percentageSave = '' } = priced;
  // The gift card value is text: "25.00" becomes 25, and text that starts with no number becomes
  // NaN. It is passed for other products too, with `isUsingInputPrice` false.
  return (
    <PriceHeader
      inputPrice={Number.parseFloat(giftCardValue)}
      isPagelynMagzineOrNewsPaper={isMagazineOrNewsPaper(parentFormat)}
      isUsingInputPrice={isGiftCardType(skuType)}
      listPrice={listPrice}
      membershipPromoMessage={memberPromoMessage1}
      salePrice={salePrice}
      savedPercentage={percentageSave}
      selectedFormat={edition}
    />
  );
}

const styles = StyleSheet.create({
  formats: { gap: theme.spacing(1.5) },
  // As high as the formats, whose place was kept until now: nothing below moves.
  offers: { minHeight: 93, justifyContent: 'center' },
});
