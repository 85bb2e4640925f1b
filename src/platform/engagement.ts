type Attributes = Record<string, unknown>;

/** One call to the outside analytics and marketing services, as they got it. */
export type EngagementRecord = { call: string; details: Attributes };

const records: EngagementRecord[] = [];
const record = (call: string, details: Attributes) => {
  records.push({ call, details });
};

/** The outside analytics and marketing services. They give nothing back and never fail. */
export const engagement = {
  tagEvent: (event: { name: string; attributes: Attributes }) => record('tagEvent', event),
  tagPurchased: (item: { itemName?: unknown; itemId?: unknown; itemType?: unknown; itemPrice?: unknown }) =>
    record('tagPurchased', item),
  tagCompletedCheckout: (order: { itemCount?: unknown; totalPrice?: unknown }) => record('tagCompletedCheckout', order),
  pauseUpload: (isPaused: boolean) => record('pauseUpload', { isPaused }),
  optOut: (isOptedOut: boolean) => record('optOut', { isOptedOut }),
  customerId: (id: string) => record('customerId', { id }),
  setLogging: (isOn: boolean) => record('setLogging', { isOn }),
  setAttribute: (attribute: { name: string; value: string | number; scope: 'org' }) =>
    record('setAttribute', attribute),
  registerPush: () => record('registerPush', {}),
  /** What they were told, oldest first. */
  records: records as readonly EngagementRecord[],
};
