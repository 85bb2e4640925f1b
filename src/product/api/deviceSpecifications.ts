import { commerceGet } from '#/core/gateway/commerceGet';

export const PAGELYN_DEVICE_SPEC = '/product-details/getPagelynDeviceSpecifications';

/** What an e-reader can do, as markdown. */
export const fetchPagelynDeviceSpecifications = (eanId: string) =>
  commerceGet<{ cqContent: string }>(PAGELYN_DEVICE_SPEC, { eanId });

/** Null when they can't be had. */
export async function getPagelynDeviceSpecifications(ean: string): Promise<string | null> {
  const { ok, data } = await fetchPagelynDeviceSpecifications(ean);
  return (ok && data?.response?.cqContent) || null;
}
