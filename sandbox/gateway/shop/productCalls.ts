/*
 * Answers the product page's calls from the catalogue. The plain ones go through addCallFor, which
 * finds one product by a query parameter and wraps what the given function makes of it. The others
 * do their own lookup, because they take several numbers or answer an unknown product with an
 * empty list instead of a refusal. Only the locker call looks at who is asking.
 */
import type { FastifyInstance } from 'fastify';
import { pictureAddress, seriesPage, subjectPage } from '../../catalogue/addresses';
import { deviceSpecificationsOf } from '../../catalogue/deviceSpecifications';
import type { Product } from '../../catalogue/product';
import { products, titles } from '../../catalogue/products';
import { recommendedWith } from '../../catalogue/recommendations';
import { formatsAndEditionsOf } from '../../catalogue/records/formatsAndEditions';
import { productRecord } from '../../catalogue/records/productRecord';
import { tabsOf } from '../../catalogue/records/tabs';
import { done, refusal } from '../replies';

const UNKNOWN_PRODUCT = refusal('QF404', 'This product is no longer available.');

const thumbnail = ({ ean }: Product) => ({ eanId: ean, imageUrl: pictureAddress(ean) });

/** What the product page shows: one product's record, texts, formats, series and neighbours. */
export function addProductCalls(gateway: FastifyInstance) {
  gateway.get<{ Querystring: { eanList?: string } }>('/ecom/product-details/getProductDetails', ({ query }) => {
    // Numbers without a product drop out: of one known and one unknown, the known one is returned
    // alone. The refusal comes only when none is left.
    const found = (query.eanList ?? '').split(',').flatMap((ean) => products[ean] ?? []);
    return found.length > 0 ? done({ productDetails: found.map(productRecord) }) : UNKNOWN_PRODUCT;
  });

  // The calls differ in what they name their parameter, so the name is passed in along with the
  // path.
  function addCallFor(path: string, parameter: 'ean' | 'eanId', answer: (product: Product) => object) {
    gateway.get<{ Querystring: Record<string, string> }>(`/ecom/product-details/${path}`, ({ query }) => {
      const product = products[query[parameter] ?? ''];
      return product ? done(answer(product)) : UNKNOWN_PRODUCT;
    });
  }

  addCallFor('getProductTabInformation', 'ean', (product) => ({ productTabDetails: tabsOf(product) }));
  addCallFor('getAllFormatsAndEditions', 'ean', (product) => ({ formatAndEditions: formatsAndEditionsOf(product) }));
  addCallFor('getPDPTemplate', 'ean', ({ work }) => ({
    pdpTemplate: {
      seriesLinkURL: work.series ? seriesPage(work.series.name) : '',
      languageLinkURL: '',
      relatedCategories: work.subjects.map((name) => ({ name, url: subjectPage(name) })),
    },
  }));
  addCallFor('getPagelynDeviceSpecifications', 'eanId', ({ ean }) => ({ cqContent: deviceSpecificationsOf(ean) }));
  gateway.get<{ Querystring: { ean?: string; numberOfResults?: string } }>(
    '/ecom/product-details/getRecommendedProducts',
    ({ query }) => {
      const product = products[query.ean ?? ''];
      // Ten at most unless the call says otherwise; numberOfResults "3" keeps the first three.
      const recommended = product ? recommendedWith(product).slice(0, Number(query.numberOfResults ?? 10)) : [];
      // The same products are listed twice, as thumbnails inside the envelope and as bare numbers
      // beside it.
      return {
        ...done({ recommendedEans: recommended.map(thumbnail) }),
        recommendations: recommended.map(({ ean }) => ({ ean })),
      };
    },
  );

  gateway.post<{ Body: { ean?: string } }>('/ecom/product-details/getMits', ({ body }) => {
    // Stays undefined for an unknown product or one outside a series, and the filter below then
    // lets nothing through. Otherwise the volumes include the product itself, and one without a
    // number sorts as 0.
    const series = products[body.ean ?? '']?.work.series;
    const volumes = titles
      .filter(({ work }) => series && work.series?.name === series.name)
      .toSorted((a, b) => (a.work.series?.number ?? 0) - (b.work.series?.number ?? 0));
    return done({ moreInThisSeriesResults: { records: volumes.map(seriesRecord) } });
  });

  gateway.post<{ Body: { eans?: string } }>('/ecom/product-details/getPL', ({ body, shopper }) => {
    const owned = shopper.customer?.ownedEbooks ?? [];
    // Each number asked for gets an entry, in the order asked. For a guest they all say false.
    const asked = (body.eans ?? '').split(',');
    return done({ lockerStatus: asked.map((ean) => ({ ean, exists: owned.includes(ean) })) });
  });
}

/**
 * The series number is sent as text with a decimal, so volume 3 becomes "3.0".
 */
const seriesRecord = ({ ean, work }: Product) => ({
  productEAN: ean,
  productTitle: work.title,
  record: {
    attributes: { P_Series_Number: [`${work.series?.number}.0`], P_Image_Url: [pictureAddress(ean)] },
  },
});
