import { type BookModel, normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import type { ProductRecord } from '#/catalog/productRecord';
import { logDanger } from '#/core/log/console';
import { showError } from '#/navigation/showError';
import { noReviews } from '#/product/api/reviewsSummary';
import { getMits } from '#/product/api/series';
import type { SweepstakesEntry } from '#/product/api/sweepstakes';
import { noBookData } from '#/product/context/PdpContext';
import type { BookData, MoreInThisSeriesItem, NewUsedOffer, ProtectionPlan, ReviewsSummary } from '#/product/records';
import { protectionPlansOf } from '#/product/rules/protectionPlans';
import { readConfiguration } from './configuration';
import { fetchRecords, fetchReviews, fetchSweepstakes, followDetails } from './productFacts';
import type { PagePart } from './productPage';
import { reportCarouselSource, reportProductViewed, type Visit } from './reports';

/** What has arrived about one product. */
type ProductFacts = {
  product?: BookModel;
  protectionPlans: ProtectionPlan[];
  productDetails?: BookData;
  /** The details have arrived, or never will. */
  isSettled: boolean;
  reviews?: ReviewsSummary;
  seriesItems: MoreInThisSeriesItem[];
  sweepstakes?: SweepstakesEntry;
};

export type LoadedProduct = ProductFacts & {
  /** The product that the customer has picked. Until its own facts arrive, those of the former one stand. */
  ean: string;
  /** The picked copy of another seller. */
  selectedOfferEan: string;
  /** Why there is nothing to show. */
  loadError?: string;
  /** Ends when the product's record has come or failed. Everything else follows by itself. */
  loadProduct(): Promise<void>;
  selectFormat(ean: string): void;
  selectOffer(offer: NewUsedOffer): void;
};

const NOT_AVAILABLE = "We can't show this product right now. Please try again.";

export const loadedProduct =
  (visit: Visit): PagePart<LoadedProduct> =>
  (set, get) => {
    /** By EAN. A format that the customer has seen before, or that was fetched ahead, shows at once. */
    const known = new Map<string, Partial<ProductFacts>>();

    /** Files what has arrived under its own product: a late reply never shows with another one. */
    function learn(ean: string, facts: Partial<ProductFacts>) {
      known.set(ean, { ...known.get(ean), ...facts });
      if (get().ean === ean) set(facts);
    }

    function learnRecord(record: ProductRecord) {
      const product = normalizeAtgBookDetailsToBookModel(record);
      learn(product.ean, { product, protectionPlans: protectionPlansOf(record), ...ratingIn(product) });
      return product;
    }

    /** The stars stand before the reviews are there. */
    function ratingIn({ ean, averageRating, reviewCount }: BookModel): Partial<ProductFacts> {
      if (known.get(ean)?.reviews || reviewCount === undefined) return {};
      return { reviews: { ...noReviews, ratings: averageRating ?? 0, reviewsCount: reviewCount } };
    }

    function pick(ean: string) {
      set({ ean, selectedOfferEan: '', isSettled: false, ...known.get(ean) });
      get().loadProduct();
    }

    /** What the customer has before them stays, and a format that can't be had is given back. */
    function giveUp(reason = NOT_AVAILABLE) {
      const { product } = get();
      if (!product) return set({ loadError: reason });
      set({ ean: product.ean, ...known.get(product.ean) });
      showError('product', { body: reason });
    }

    async function loadReviews(product: BookModel) {
      const reviews = await fetchReviews(product.ean);
      if (reviews) learn(product.ean, { reviews });
      if (get().ean === product.ean) reportProductViewed(product, reviews?.ratings);
    }

    async function loadSweepstakes({ ean, workId }: BookModel) {
      const sweepstakes = workId && get().configuration.hasSweepstakes && (await fetchSweepstakes(workId));
      if (sweepstakes) learn(ean, { sweepstakes });
    }

    async function loadDetails(product: BookModel) {
      const { ean, workId, skuType, isOutSourceEan } = product;
      let details: BookData | undefined;
      await followDetails(product, (arrived) => {
        details = arrived;
        // What the customer is reading stays until there is all of the new.
        if (arrived.pdpTemplate || !get().productDetails) learn(ean, { productDetails: arrived });
      }).catch(logFailure);
      learn(ean, { isSettled: true, productDetails: details ?? withoutTexts(ean, get().productDetails) });
      if (!details) return;

      const series = details.seriesLink && workId && skuType ? await getMits(product, details) : null;
      if (series) learn(ean, { seriesItems: series });

      const offers = isOutSourceEan ? [] : (details.newUsedProducts ?? []);
      const others = [...(details.availableFormats ?? []), ...offers].map((other) => other.ean);
      const unknown = [...new Set(others)].filter((other) => !known.has(other));
      if (unknown.length > 0) (await fetchRecords(unknown)).records.forEach(learnRecord);
    }

    return {
      ean: visit.ean,
      protectionPlans: [],
      isSettled: false,
      seriesItems: [],
      selectedOfferEan: '',

      async loadProduct() {
        const { ean } = get();
        set({ loadError: undefined });
        const { records, refusal } = await fetchRecords([ean]);
        const [record] = records;
        if (!record) {
          if (get().ean === ean) giveUp(refusal);
          return;
        }

        const isFirst = !get().product;
        // The gateway has answered for its configuration by now: it was asked before.
        if (isFirst) set({ configuration: readConfiguration() });
        const product = learnRecord(record);
        if (isFirst) reportCarouselSource(visit, product);

        for (const load of [loadReviews, loadSweepstakes, loadDetails]) {
          load(product).catch(logFailure);
        }
      },

      selectFormat: (ean) => ean !== get().ean && pick(ean),

      selectOffer({ ean }) {
        if (get().product?.isOutSourceEan) set({ selectedOfferEan: ean });
        else if (ean !== get().ean) pick(ean);
      },
    };
  };

const logFailure = (error: unknown) => logDanger(`A part of the product page is missing: ${error}`);

/** The formats hold for all of a title's products, the texts only for their own. */
function withoutTexts(ean: string, former?: BookData): BookData | undefined {
  if (!former || former.ean === ean) return former;
  const { availableFormats, formatDetails } = former;
  return { ...noBookData, ean, availableFormats, formatDetails };
}
