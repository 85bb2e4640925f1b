/*
 * Draws the rows that lead away from the page: tabs to the details, device, track, credits and
 * contents screens, the related subjects, and lists of other products. Each row takes what it
 * needs from the page's store and draws nothing where that is missing. The tabs pass their data
 * along as route parameters when they are tapped.
 */
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { FORMAT_TYPES, isAnyGiftCardType, SKU_TYPES } from '#/catalog/vocabulary';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_PDP_SOURCE, LL_PRODUCT_DETAILS_VIEWED } from '#/core/analytics/events';
import { having } from '#/core/http/records';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { contributorsHelper } from '#/product/rules/credits';
import { productDetailsHelper } from '#/product/rules/detailRows';
import { RecommendedForYou, useRecommendedForYou } from '#/product/sections/more/RecommendedForYou';
import { RelatedSubjects } from '#/product/sections/more/RelatedSubjects';
import { AdditionalInfoTab } from '#/product/sections/overview/AdditionalInfoTab';
import { useProductPage } from './PdpContext';

// The rows that lead on: to more about the product, to its subjects, and to other products.

export function ProductDetailsTab() {
  const product = useProductPage((page) => page.product);
  const record = useProductPage((page) => page.productDetails);
  // Devices have `DeviceTab` instead, so the two tabs never stand together.
  if (!product || product.parentFormat === FORMAT_TYPES.PAGELYN_DEVICE || isAnyGiftCardType(product.skuType))
    return null;

  // The rows are worked out here and not on the tap, because whether there are any decides whether
  // the tab is drawn. The same rows then go to the next screen.
  const rows = record && productDetailsHelper(record, product);
  if (!rows) return null;

  const openDetails = () => {
    navigate(Routes.PDP__PRODUCT_DETAILS, { data: rows, productName: product.name });
    // Looks a value up by the label of its row, so the labels used below must match those from
    // `productDetailsHelper` exactly. Without a match the event carries undefined.
    const contentOf = (name: string) => rows.find(({ fieldName }) => fieldName === name)?.content;
    addEvent(LL_PRODUCT_DETAILS_VIEWED, { publisher: contentOf('Publisher'), isbn13: contentOf('ISBN-13') });
  };
  return <AdditionalInfoTab onPress={openDetails} title="Product Details" />;
}

export function RelatedSubjectsRow() {
  const subjects = useProductPage(
    ({ productDetails }) => productDetails?.pdpTemplate?.data?.response?.pdpTemplate?.relatedCategories,
  );
  const named = having(subjects, 'name');
  return named?.length ? <RelatedSubjects relatedCategories={named} /> : null;
}

export function DeviceTab() {
  const product = useProductPage((page) => page.product);
  if (product?.parentFormat !== FORMAT_TYPES.PAGELYN_DEVICE) return null;
  const openSpecifications = () =>
    navigate(Routes.PDP__PAGELYN_DEVICE, {
      [Params.EAN]: product.ean,
      [Params.PRODUCT]: product,
      _title: product.name,
    });
  return <AdditionalInfoTab onPress={openSpecifications} title="Features & Specs" />;
}

export function ContentTabs() {
  const ean = useProductPage((page) => page.ean);
  // The empty object lets the three names be read before the details have come. They are undefined
  // then, and no tab is drawn.
  const { tracks, contributors, tableOfContents } =
    useProductPage(({ productDetails }) => productDetails?.bookTabs) ?? {};
  const productName = useProductPage(({ product }) => product?.name);
  const skuType = useProductPage(({ product }) => product?.skuType);
  const isMusic = skuType === SKU_TYPES.MUSIC;

  // The screen's title and the tab's differ except for music: a film's tab says "Cast & Crew" and
  // opens "Contributors".
  const openCredits = () =>
    navigate(Routes.PDP__CONTRIBUTORS, {
      data: contributorsHelper(contributors ?? null, skuType),
      title: isMusic ? 'Album Credits' : 'Contributors',
      productName,
      curResult: ean,
    });
  return (
    <>
      {tracks && (
        <AdditionalInfoTab onPress={() => navigate(Routes.PDP__TRACKS, { data: tracks, productName })} title="Tracks" />
      )}
      {contributors && skuType && (
        <AdditionalInfoTab onPress={openCredits} title={isMusic ? 'Album Credits' : 'Cast & Crew'} />
      )}
      {tableOfContents && (
        <AdditionalInfoTab
          onPress={() => navigate(Routes.PDP__TOC, { data: tableOfContents, productName })}
          title="Table of Contents"
        />
      )}
    </>
  );
}

export function OtherProducts() {
  const ean = useProductPage((page) => page.ean);
  const recommended = useRecommendedForYou(ean);
  // Undefined and an empty list differ here. While the recommendations are undefined nothing is
  // drawn, so the recently viewed items can't be pushed down by them later. An empty list leaves
  // the recently viewed items alone.
  return (
    <>
      {recommended?.length ? <RecommendedForYou products={recommended} /> : null}
      {recommended !== undefined && <RecentlyViewedItems headerTypography="heading3" sourcePage={LL_PDP_SOURCE} />}
    </>
  );
}
