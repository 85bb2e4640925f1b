import { isAnyGiftCardType, isDigital } from '#/catalog/vocabulary';
import type { PdpListEntry } from '#/search/productRow';

/** Whether a product can be ordered now. */
export const isAvailable = ({ availabilityStatus }: PdpListEntry) =>
  availabilityStatus !== undefined && availabilityStatus !== 'outOfStock';

/** What is read on a device, and what asks for an amount, is bought on its own page. */
export const canBeAddedFromList = ({ skuType, format }: PdpListEntry) =>
  !isDigital(skuType) && !isDigital(format) && !isAnyGiftCardType(skuType);

/** Whether somebody reads the product aloud, as far as its form tells. */
export const isReadAloud = ({ skuType, format }: PdpListEntry) => /audio/i.test(`${skuType} ${format}`);
