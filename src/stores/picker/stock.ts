import { bopisInventoryLookupInStore } from '#/stores/pickupService';

/** What a store says about a product: whether it has it, and may hand it out to those who ordered it. */
export type Stock = { isAvailable: boolean; isEligible: boolean };

export type ReadStock = (storeId: string) => Promise<Stock | null>;

/** Asks each store once about a product, however often the customer passes by it. Null when a store can't be asked. */
export function stockReader(ean: string): ReadStock {
  const answers = new Map<string, Promise<Stock | null>>();
  return (storeId) => {
    const known = answers.get(storeId);
    if (known) return known;
    const answer = askStore(storeId, ean).catch(() => null);
    answers.set(storeId, answer);
    answer.then((stock) => stock ?? answers.delete(storeId));
    return answer;
  };
}

async function askStore(storeId: string, ean: string): Promise<Stock | null> {
  const { ok, data } = await bopisInventoryLookupInStore(storeId, ean);
  return ok ? { isAvailable: data?.item?.available === 1, isEligible: data?.item?.eligible === 1 } : null;
}
