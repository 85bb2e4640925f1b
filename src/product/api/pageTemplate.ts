import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';
import type { PdpTemplate } from '#/product/records';

export const GET_PRODUCT_DETAILS_TEMPLATE = '/product-details/getPDPTemplate';

export type PageTemplateReply = CommerceReply<unknown, { pdpTemplate: PdpTemplate }>;

/** Where a product's page leads: to its series, to its subjects. */
export const getPDPTemplate = (ean: string) =>
  atgApiRequest<PageTemplateReply>({ method: 'GET', endpoint: GET_PRODUCT_DETAILS_TEMPLATE, params: { ean } });
