import { makeRecorder } from './recorder';

type Attributes = Record<string, unknown>;

/** One call to the outside services, as they got it. */
export type EngagementRecord = { call: string; details: Attributes };

const { records, record } = makeRecorder<EngagementRecord>('engagement');
const tell = (call: string, details: Attributes = {}) => record({ call, details });

/** The outside analytics and marketing services. They give nothing back and never fail. */
export const engagement = {
  tagEvent: (event: { name: string; attributes: Attributes }) => tell('tagEvent', event),
  tagPurchased: (item: { itemName?: unknown; itemId?: unknown; itemType?: unknown; itemPrice?: unknown }) =>
    tell('tagPurchased', item),
  tagCompletedCheckout: (order: { itemCount?: unknown; totalPrice?: unknown }) => tell('tagCompletedCheckout', order),

  /** The second analytics service's log, which some events go to as well. */
  logEvent: (event: { name: string; attributes: Attributes }) => tell('logEvent', event),

  /** While paused, what they are told stays on the phone. */
  pauseUpload: (isPaused: boolean) => tell('pauseUpload', { isPaused }),
  optOut: (isOptedOut: boolean) => tell('optOut', { isOptedOut }),

  customerId: (id: string | undefined) => tell('customerId', { id }),
  setAttribute: (attribute: { name: string; value: string | number; scope: 'org' }) => tell('setAttribute', attribute),
  registerPush: () => tell('registerPush'),
  setLogging: (isOn: boolean) => tell('setLogging', { isOn }),

  records,
};
