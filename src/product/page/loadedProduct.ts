import { type BookModel, extractProductDetails, normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { ProductRecord } from '#/catalog/productRecord';
import { useRecentlyViewed } from '#/catalog/recentlyViewed';
import { useProductReviews } from '#/catalog/reviews/productReviews';
import { fetchVersionInfo } from '#/core/config/versionInfo';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import type { WhileOpen } from '#/core/gateway/pageCalls';
import { logDanger } from '#/core/log/console';
import { showError } from '#/navigation/showError';
import { fetchBookDetails } from '#/product/api/bookDetails';
import { getMits } from '#/product/api/series';
import { getSweepstakes, type SweepstakesEntry } from '#/product/api/sweepstakes';
import type { BookData, MoreInThisSeriesItem, NewUsedOffer, ProtectionPlan } from '#/product/records';
import { protectionPlansOf } from '#/product/rules/protectionPlans';
import { largestPicture } from '#/product/sections/header/productPictures';
import { fetchPicturesAhead } from '#/ui/book/FastImage';
import { formatsOf, titleOf } from './derived';
import { unknownStock } from './pickup';
import type { PagePart } from './productPage';
import { reportCarouselSource, reportProductViewed, type Visit } from './reports';

/** What comes by itself after the product's record, each on its own road. */
export type Part = 'texts' | 'details' | 'series' | 'sweepstakes' | 'reviews';

/** What has arrived about one product. */
type ProductFacts = {
  product?: BookModel;
  protectionPlans: ProtectionPlan[];
  productDetails?: BookData;
  /** The parts that have arrived, or never will. */
  settled: readonly Part[];
  seriesItems: MoreInThisSeriesItem[];
  sweepstakes?: SweepstakesEntry;
};

const nothingKnown: ProductFacts = {
  product: undefined,
  protectionPlans: [],
  productDetails: undefined,
  settled: [],
  seriesItems: [],
  sweepstakes: undefined,
};

export type LoadedProduct = ProductFacts & {
  /** The product that the customer has picked. The facts above are its own, or missing. */
  ean: string;
  /** What the page showed before. Of that, `titleOf` and `formatsOf` give what holds for the picked product, too. */
  former: Pick<ProductFacts, 'product' | 'productDetails'>;
  /** The picked copy of another seller. */
  selectedOfferEan: string;
  /** Why there is nothing to show. */
  loadError?: string;
  /** Ends when the product's record has come or failed. Everything else follows by itself. */
  loadProduct(): Promise<void>;
  /** The page has stood for long: loads it anew behind what the customer sees, and nobody hears when that fails. */
  renewProduct(): Promise<void>;
  selectFormat(ean: string): void;
  selectOffer(offer: NewUsedOffer): void;
};

const NOT_AVAILABLE = "We can't show this product right now. Please try again.";

export const loadedProduct =
  (visit: Visit, whileOpen: WhileOpen): PagePart<LoadedProduct> =>
  (set, get) => {
    /** By EAN. A format that the customer has seen before, or that was fetched ahead, shows at once. */
    const known = new Map<string, Partial<ProductFacts>>();

    /** Files what has arrived under its own product: a late reply never shows with another one. */
    function learn(ean: string, facts: Partial<ProductFacts>) {
      known.set(ean, { ...known.get(ean), ...facts });
      if (get().ean === ean) set(facts);
    }

    function settle(ean: string, ...parts: Part[]) {
      learn(ean, { settled: [...new Set([...(known.get(ean)?.settled ?? []), ...parts])] });
    }

    function learnRecord(record: ProductRecord) {
      const product = normalizeAtgBookDetailsToBookModel(record);
      learn(product.ean, { product, protectionPlans: protectionPlansOf(record) });
      return product;
    }

    function pick(ean: string) {
      const former = { product: titleOf(get()), productDetails: formatsOf(get()) };
      set({ ean, former, selectedOfferEan: '', ...unknownStock, ...nothingKnown, ...known.get(ean) });
      const { product, productDetails } = get();
      if (!product) get().loadProduct();
      else loadFacts(product, productDetails ? [loadReviews] : undefined);
    }

    /** What the customer has before them stays, and a format that can't be had is given back. */
    function giveUp(reason = NOT_AVAILABLE) {
      const { product, former, isInFront } = get();
      if (!product && !former.product) return set({ loadError: reason });
      if (!product && former.product) pick(former.product.ean);
      if (isInFront) showError('product', { body: reason });
    }

    async function load(fail: (reason?: string) => void) {
      const { ean } = get();
      set({ loadError: undefined });
      const awaitedBy = whileOpen('customer');
      const { records, refusal } = await fetchRecords([ean], awaitedBy);
      // Whoever has closed the page has seen nothing of it.
      if (awaitedBy() === 'gone') return;
      const [record] = records;
      if (!record) {
        if (get().ean === ean) fail(refusal);
        return;
      }

      const isFirst = known.size === 0;
      get().loadConfiguration();
      const product = learnRecord(record);
      if (isFirst) reportCarouselSource(visit, product);
      loadFacts(product);
    }

    function loadFacts(product: BookModel, loaders = [loadReviews, loadSweepstakes, loadDetails]) {
      for (const load of loaders) load(product).catch(logFailure);
      useRecentlyViewed.getState().getRecentlyViewed(product.ean);
    }

    async function loadReviews(product: BookModel) {
      await useProductReviews.getState().getReviewsData(product.ean).catch(logFailure);
      settle(product.ean, 'reviews');
      const { reviews } = useProductReviews.getState();
      if (get().ean === product.ean) reportProductViewed(product, reviews[product.ean]?.ratings);
    }

    async function loadSweepstakes({ ean, workId }: BookModel) {
      await get().loadConfiguration();
      const isWanted = workId && get().configuration.hasSweepstakes;
      const found = isWanted && (await fetchSweepstakes(workId).catch(logFailure));
      if (found) learn(ean, { sweepstakes: found });
      settle(ean, 'sweepstakes');
    }

    async function loadDetails(product: BookModel) {
      const { ean, workId, skuType, isOutSourceEan } = product;
      const awaitedBy = whileOpen('page');
      function tell(early: BookData) {
        // After a pull-down, what the customer is reading stays until there is all of the new.
        if (!known.get(ean)?.productDetails) learn(ean, { productDetails: early });
        settle(ean, 'texts');
      }
      const details = await fetchBookDetails(ean, skuType, tell, awaitedBy).catch(logFailure);
      if (details) learn(ean, { productDetails: details });
      settle(ean, 'texts', 'details');
      if (!details) return settle(ean, 'series');

      const hasSeries = details.seriesLink && workId && skuType;
      const series = hasSeries && (await getMits(product, details, awaitedBy).catch(logFailure));
      if (series) learn(ean, { seriesItems: series });
      settle(ean, 'series');

      const offers = isOutSourceEan ? [] : (details.newUsedProducts ?? []);
      const others = [...(details.availableFormats ?? []), ...offers].map((other) => other.ean);
      const unknown = [...new Set(others)].filter((other) => !known.has(other));
      if (unknown.length === 0) return;
      const { records } = await fetchRecords(unknown, whileOpen('nobody'));
      fetchCoversAhead(records.map(learnRecord));
    }

    return {
      ...nothingKnown,
      ean: visit.ean,
      former: {},
      selectedOfferEan: '',

      loadProduct: () => load(giveUp),

      renewProduct() {
        const { ean, product } = get();
        if (!product) return get().loadProduct();
        // The other formats have grown old as well.
        for (const other of known.keys()) if (other !== ean) known.delete(other);
        return load(() => {});
      },

      selectFormat: (ean) => ean !== get().ean && pick(ean),

      selectOffer({ ean }) {
        if (get().product?.isOutSourceEan) set({ selectedOfferEan: ean });
        else if (ean !== get().ean) pick(ean);
      },
    };
  };

const logFailure = (error: unknown) => logDanger(`A part of the product page is missing: ${error}`);

async function fetchSweepstakes(workId: string) {
  const [sweepstakes] = (await getSweepstakes(workId, await fetchVersionInfo())) ?? [];
  return sweepstakes;
}

const fetchCoversAhead = (products: BookModel[]) =>
  fetchPicturesAhead(products.flatMap(({ imageList = [] }) => imageList.slice(0, 1).map(largestPicture)));

async function fetchRecords(eans: string[], awaitedBy: AwaitedBy) {
  const { data } = await getBooksDetails(eans, awaitedBy);
  return { records: extractProductDetails(data), refusal: data?.response?.message };
}
