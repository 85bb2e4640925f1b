import { deployment } from '#/core/config/config';
import { getDeploymentCategory } from '#/core/config/versionInfo';
import { axiosWebUrl, userAgent } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';

/** The product that the shop's editors recommend in the cart. Header and copy are markup. */
export type Upsell = { ean?: string; header?: string; copy?: string };

const UPSELL_PATH = '/content/ccr/zarer/zarer-upsell-data/2025/1/zarer-upsell-data-cq.caas.json';

/** Null when the content host doesn't answer; empty when nothing is recommended. */
export async function fetchUpsell(): Promise<Upsell | null> {
  const { contentHostUrl, testContentHostUrl } = deployment;
  const host = getDeploymentCategory() === 'QA' ? testContentHostUrl : contentHostUrl;
  const { ok, data } = await makeApiRequest<{ 'content-node'?: Upsell }>(axiosWebUrl, {
    method: 'GET',
    endpoint: `${host}${UPSELL_PATH}`,
    headers: userAgent(),
  });
  return ok && data ? (data['content-node'] ?? {}) : null;
}
