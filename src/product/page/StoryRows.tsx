/*
 * Draws the texts about a product: facts on the offered copy, notices, overview, editorial and
 * customer reviews, series, collections and sweepstakes. Each row picks its piece from the page's
 * store and returns null when there is nothing to show, so `LowerRows` can list them all for any
 * kind of product. Markup is turned into plain text here, before it reaches the sections. Apart
 * from the link to the gift card terms, the rows only read.
 */
import { useReviewsOf } from '#/catalog/reviews/productReviews';
import { isAnyGiftCardType } from '#/catalog/vocabulary';
import { WebRoutes } from '#/core/links/webRoutes';
import { htmlToText } from '#/core/validation/htmlToText';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { VIEW_EDITORIAL_REVIEWS, VIEW_OVERVIEW } from '#/product/constants';
import { isOfferAvailable } from '#/product/rules/offers';
import { getUsedProductDetails } from '#/product/rules/usedProductDetails';
import { InstructionSection } from '#/product/sections/giftCard/InstructionSection';
import { FeaturedCollections } from '#/product/sections/more/FeaturedCollections';
import { MoreInThisSeries } from '#/product/sections/more/MoreInThisSeries';
import { PDPEventNotes } from '#/product/sections/notices/PDPEventNotes';
import { Sweepstakes } from '#/product/sections/notices/Sweepstakes';
import { WarningMessage } from '#/product/sections/notices/WarningMessage';
import { PDPSpecialOfferSection } from '#/product/sections/offers/PDPSpecialOfferSection';
import { UsedProductDetails } from '#/product/sections/offers/UsedProductDetails';
import { OverViewComponent } from '#/product/sections/overview/OverViewComponent';
import { CustomerReviewsSection } from '#/product/sections/reviews/CustomerReviewsSection';
import { Button } from '#/ui/buttons/Button';
import { offerOf } from './derived';
import { useProductPage } from './PdpContext';
import { booksellerNotes, isRunning } from './texts';

// What the shop and its customers say about the product.

export function CopyFactsRow() {
  const product = useProductPage((page) => page.product);
  const offer = useProductPage(offerOf);
  // Both are needed: the facts describe the copy on offer, and a product without an offer has no
  // such copy.
  if (!product || !offer) return null;
  const isUsedBook = offer.format === 'BUY USED';
  // Worked out once and used twice, so the section and its list of details can't disagree about
  // availability.
  const available = isOfferAvailable(product, offer);
  return (
    <UsedProductDetails
      available={available}
      detailsList={getUsedProductDetails(product, { isUsedBook, available })}
      isUsedBook={isUsedBook}
    />
  );
}

export function NoticeRows() {
  const product = useProductPage((page) => page.product);
  if (!product) return null;
  // The notices are independent of each other: a product may show several, or none at all. The
  // text 'Not Applicable' stands for no warning and is compared exactly, so any other spelling
  // would be shown to the customer.
  const { warningMessage, eanNotes, gwp, skuType } = product;
  return (
    <>
      {warningMessage && warningMessage !== 'Not Applicable' && <WarningMessage warningMessage={warningMessage} />}
      {eanNotes && <PDPEventNotes notes={eanNotes} />}
      {isAnyGiftCardType(skuType) && <GiftCardTerms />}
      {gwp?.giftEan && <PDPSpecialOfferSection prod={product} />}
    </>
  );
}

function GiftCardTerms() {
  // The terms open in the web view route, with the address built from `WEB_BASE`.
  const openTerms = () =>
    navigate(Routes.WEBVIEW__WITH_SESSION, {
      [Params.WEB_ROUTE]: `${WebRoutes.WEB_BASE}/h/gift-cards/terms-and-conditions`,
    });
  return (
    <>
      <InstructionSection />
      <Button linkGreen onPress={openTerms} testID="pdpScreen_termsAndConditionsButton" textTransform="none">
        See Terms and Conditions
      </Button>
    </>
  );
}

export function OverviewRow() {
  const description = useProductPage(({ productDetails }) => productDetails?.description);
  const productName = useProductPage(({ product }) => product?.name);
  // The overview decides alone: bookseller notes without an overview are not shown.
  if (!description?.overview) return null;
  return (
    <OverViewComponent
      booksellerContent={booksellerNotes(description.booksellerContent)}
      contentType={VIEW_OVERVIEW}
      overviewText={htmlToText(description.overview)}
      productName={productName}
    />
  );
}

export function SweepstakesRow() {
  const sweepstakes = useProductPage((page) => page.sweepstakes);
  // `isRunning` is asked whenever the row draws, and no timer is set here. A sweepstakes that ends
  // while the page lies open stays until something redraws the row.
  return sweepstakes?.headerMain && isRunning(sweepstakes) ? <Sweepstakes response={sweepstakes} /> : null;
}

export function EditorialReviewsRow() {
  // `description` is read without a guard of its own: the selector relies on loaded details always
  // having one. Only the details themselves may be missing.
  const markup = useProductPage(({ productDetails }) => productDetails?.description.editorialReviews);
  if (!markup) return null;
  // Converted once, because the section gets the same text both as its content and as its
  // overview.
  const text = htmlToText(markup);
  return <OverViewComponent booksellerContent={text} contentType={VIEW_EDITORIAL_REVIEWS} overviewText={text} />;
}

export function SeriesRow() {
  const seriesLink = useProductPage(({ productDetails }) => productDetails?.seriesLink);
  const seriesItems = useProductPage((page) => page.seriesItems);
  // The link decides whether the section stands, not the items. They are passed on as they are,
  // even when undefined.
  return seriesLink ? <MoreInThisSeries data={seriesItems} seeAllLinkUrl={seriesLink} /> : null;
}

export function CollectionsRow() {
  // Any missing link in this chain gives undefined, which is treated like an empty list.
  const collections = useProductPage(({ product }) => product?.bookDetails?.dealCategories);
  return collections?.length ? <FeaturedCollections collections={collections} /> : null;
}

export function ReviewsRow() {
  const product = useProductPage((page) => page.product);
  const productDetails = useProductPage((page) => page.productDetails);
  // Called before the check below because hooks may not be skipped. It therefore has to cope with
  // an undefined product.
  const reviews = useReviewsOf(product);
  // Gift cards have no customer reviews section, and the product record can hide it for any other
  // kind.
  if (!product || isAnyGiftCardType(product.skuType) || product.isHideCustomerReview) return null;
  return <CustomerReviewsSection book={product} productDetails={productDetails} reviews={reviews} />;
}
