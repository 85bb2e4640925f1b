import { asNumber, needed, readList } from '#/core/http/records';
import { validateGetSubmittedOrder } from '#/core/validation/validators';
import { fetchProductFacts } from '#/orders/details/productFacts';
import { getSubmittedOrder } from '#/orders/orderCalls';
import { normalizePlacedOrder } from '#/orders/placedOrder';
import type { OrderAddress, RawShippingGroup } from '#/orders/placedOrderReply';

/** What reaches the customer together. */
export type SubmittedItemGroup = {
  shipping: boolean;
  bopis: boolean;
  electronic: boolean;
  heading: string;
  /** Where it goes; of the store, for what is picked up. */
  address?: OrderAddress | null;
  /** Somebody else who picks it up. */
  proxyPickupName?: string;
  items: { ean: string; deliveryDate?: string; quantity: number; preordered: boolean }[];
};

/** An order that has just been placed, with all that is in it; null when that can't be had. */
export async function fetchOrderData(email: string, orderNumber: string) {
  const reply = await getSubmittedOrder(email, orderNumber, 'ThankYou');
  const order = validateGetSubmittedOrder(reply).success && normalizePlacedOrder({ orderNumber }, reply.data, {});
  const groups = reply.data?.response?.maOrderDetails?.QFOrderShippingGroup ?? [];
  const eans = getAllEansFromShippingGroups(groups);
  if (!order || eans.length === 0) return null;
  return {
    summary: order.summary,
    itemGroups: transformShippingGroupsToItemGroups(groups, await getPreorderStatusForEans(eans)),
  };
}

const getAllEansFromShippingGroups = (groups: RawShippingGroup[]) =>
  groups.flatMap(({ QFOrderLineItem }) => readList(QFOrderLineItem, ({ eanItemId }) => eanItemId));

/** Which products are still to appear; none when nobody can tell. */
async function getPreorderStatusForEans(eans: string[]): Promise<Record<string, boolean>> {
  const facts = (await fetchProductFacts(eans)) ?? {};
  return Object.fromEntries(
    Object.entries(facts).map(([ean, { product }]) => [ean, product.availabilityStatus === 'preorder']),
  );
}

export const transformShippingGroupsToItemGroups = (
  groups: RawShippingGroup[],
  preordered: Record<string, boolean>,
): SubmittedItemGroup[] =>
  groups.map((group) => ({
    shipping: group.shipVia !== 'NXD',
    bopis: group.bopis ?? false,
    electronic: group.electronic ?? false,
    heading: group.shippingGroupHeading ?? '',
    address: group.QFOrderAddress,
    proxyPickupName: group.proxyCustFullName,
    items: readList(group.QFOrderLineItem, ({ eanItemId, promisedDeliveryDate, quantity }) => ({
      ean: needed(eanItemId),
      deliveryDate: promisedDeliveryDate,
      quantity: asNumber(quantity) ?? 1,
      preordered: preordered[eanItemId ?? ''] ?? false,
    })),
  }));
