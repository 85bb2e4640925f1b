/*
 * Reports events to the engagement service, in one of three forms chosen by kind. Attributes are
 * merged first, with the customer's digest if wanted, and each form then takes what it needs from
 * the result.
 */
import { keyedDigestHex } from '#/core/digest';
import { getCustomer } from '#/core/holders/accessors';
import type { ActionFunction } from '#/core/store/actions';
import { engagement } from '#/platform/engagement';
import { LLEventType } from './events';

type Attributes = Record<string, unknown>;

/** Reports what the customer does. The customer's id goes along only when asked for, and never in clear. */
export function addEvent(
  name: string,
  attributes: Attributes = {},
  withCustomerId = false,
  kind: LLEventType = LLEventType.TagEvent,
) {
  // Spreading false adds nothing. The caller's attributes come last, so a customerId of their own
  // wins.
  const reported = { ...(withCustomerId && customerId()), ...attributes };
  const { itemName, itemId, itemType, itemPrice, itemCount, totalPrice } = reported;

  if (kind === LLEventType.TagEvent) engagement.tagEvent({ name, attributes: reported });
  // The name and other attributes are dropped here, and fields not given go along as undefined.
  if (kind === LLEventType.TagPurchased) engagement.tagPurchased({ itemName, itemId, itemType, itemPrice });
  if (kind === LLEventType.TagCompletedCheckout) engagement.tagCompletedCheckout({ itemCount, totalPrice });
}

export const addEventAction =
  (...event: Parameters<typeof addEvent>): ActionFunction<Promise<void>> =>
  async () =>
    addEvent(...event);

/** Reports to both analytics services. */
export function addEventToBoth(name: string, attributes: Attributes) {
  addEvent(name, attributes);
  engagement.logEvent({ name, attributes });
}

/**
 * The id serves as both key and text, so one customer has one digest. Without an id, nothing is
 * added.
 */
function customerId(): Attributes {
  const userId = getCustomer()?.atgProfile?.atgUserId;
  return userId ? { customerId: keyedDigestHex(userId, userId) } : {};
}
