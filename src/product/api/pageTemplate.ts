import { commerceGet } from '#/core/gateway/commerceGet';
import type { PdpTemplate } from '#/product/records';

export const GET_PRODUCT_DETAILS_TEMPLATE = '/product-details/getPDPTemplate';

/** Where a product's page leads: to its series, to its subjects. */
export const getPDPTemplate = (ean: string) =>
  commerceGet<{ pdpTemplate: PdpTemplate }>(GET_PRODUCT_DETAILS_TEMPLATE, { ean });
