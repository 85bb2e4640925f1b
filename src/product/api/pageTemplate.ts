/*
 * Gets a product's page template from the gateway by EAN, through `remember` and the policy shared
 * in `lasting`.
 */
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import { remember } from '#/core/remember';
import type { PdpTemplate } from '#/product/records';
import { lasting } from './lasting';

export const GET_PRODUCT_DETAILS_TEMPLATE = '/product-details/getPDPTemplate';

/** Where a product's page leads: to its series, to its subjects. */
export const getPDPTemplate = (ean: string, awaitedBy: AwaitedBy = 'page') => templates.get(awaitedBy, ean);

/**
 * Initialised after getPDPTemplate is defined, which works because the getter reads it only when
 * called.
 */
const templates = remember(
  (awaitedBy, ean: string) =>
    commerceGet<{ pdpTemplate: PdpTemplate }>(GET_PRODUCT_DETAILS_TEMPLATE, { ean }, { awaitedBy }),
  lasting,
);
