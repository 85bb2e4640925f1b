import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';

export const PAGELYN_DEVICE_SPEC = '/product-details/getPagelynDeviceSpecifications';

/** What an e-reader can do, as markdown. */
export const fetchPagelynDeviceSpecifications = (eanId: string) =>
  atgApiRequest<CommerceReply<unknown, { cqContent: string }>>({
    method: 'GET',
    endpoint: PAGELYN_DEVICE_SPEC,
    params: { eanId },
  });
