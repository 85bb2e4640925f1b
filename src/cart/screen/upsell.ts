import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { deployment } from '#/core/config/config';
import { getDeploymentCategory } from '#/core/config/versionInfo';
import { createHolder } from '#/core/holders/createHolder';
import { axiosWebUrl, userAgent } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { fieldOf, type Load, loadInto } from '#/core/load';

/** What the shop's editors say of the product that they recommend in the cart. Header and copy are markup. */
export type Upsell = { ean?: string; header?: string; copy?: string };

/** There is no book when nothing is recommended, or when it can't be bought. */
export type Recommendation = { upsell: Upsell; book?: BookModel };

type UpsellValue = {
  recommendation?: Load<Recommendation>;
  /** Loads it anew, unless it is on its way. */
  getRecommendation(): Promise<void>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    upsell: UpsellValue;
  }
}

export const { useHolder: useUpsell } = createHolder('upsell', (set, get) => ({
  async getRecommendation() {
    if (get().recommendation?.status === 'loading') return;
    await loadInto(fieldOf(get, set, 'recommendation'), fetchRecommendation);
  },
}));

const UPSELL_PATH = '/content/ccr/zarer/zarer-upsell-data/2025/1/zarer-upsell-data-cq.caas.json';

/** Null when it can't be had. */
async function fetchRecommendation(): Promise<Recommendation | null> {
  const upsell = await fetchUpsell();
  if (!upsell?.ean || !upsell.header) return upsell && { upsell };
  const { ok, data } = await getBooksDetails([upsell.ean], 'page');
  const [book] = normalizeAtgBookDetailsToBookModelArray(data);
  return ok ? { upsell, book: book?.availabilityStatus === 'outOfStock' ? undefined : book } : null;
}

/** Null when the content host doesn't answer; empty when nothing is recommended. */
async function fetchUpsell(): Promise<Upsell | null> {
  const { contentHostUrl, testContentHostUrl } = deployment;
  const host = getDeploymentCategory() === 'QA' ? testContentHostUrl : contentHostUrl;
  const { ok, data } = await makeApiRequest<{ 'content-node'?: Upsell }>(axiosWebUrl, {
    method: 'GET',
    endpoint: `${host}${UPSELL_PATH}`,
    headers: userAgent(),
  });
  return ok && data ? (data['content-node'] ?? {}) : null;
}
