import type { Contributor } from '#/catalog/productRecord';
import { contributorsAudioTypes, isAnyGiftCardType, isDigital } from '#/catalog/vocabulary';
import type { PdpListEntry } from '#/search/productRow';

/** Who reads an audiobook: "Narrated by A, B & C". Empty when nobody does. */
export function getNarrators(contributors?: readonly Contributor[] | null) {
  const names = (contributors ?? []).flatMap(({ role, name }) =>
    role === contributorsAudioTypes.NARRATOR && name ? name : [],
  );
  const last = names.pop();
  if (!last) return '';
  return `${contributorsAudioTypes.NARRATOR} ${names.length > 0 ? `${names.join(', ')} & ` : ''}${last}`;
}

/** Whether a product can be ordered now. */
export const isAvailable = ({ availabilityStatus }: PdpListEntry) =>
  availabilityStatus !== undefined && availabilityStatus !== 'outOfStock';

/** What is read on a device, and what asks for an amount, is bought on its own page. */
export const canBeAddedFromList = ({ skuType, format }: PdpListEntry) =>
  !isDigital(skuType) && !isDigital(format) && !isAnyGiftCardType(skuType);
