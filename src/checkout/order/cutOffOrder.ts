import { keyValue } from '#/platform/keyValue';
import { tellEverywhere } from './orderProblem';

const STORAGE_KEY = 'ORDER_UNDER_WAY';

const CUT_OFF =
  'The app was closed while your order was being placed. What is still in your cart has not been ordered. ' +
  'Otherwise you will find your order in your e-mail.';

/** Leaves a trace of an order while it is being placed: the phone may end the app meanwhile. */
export async function withTrace(placing: Promise<unknown>) {
  keyValue.set(STORAGE_KEY, 'true').catch(() => {});
  try {
    await placing;
  } finally {
    keyValue.remove(STORAGE_KEY).catch(() => {});
  }
}

/** Tells the customer at the next start. Never fails. */
export async function tellOfCutOffOrder() {
  if (!(await keyValue.get(STORAGE_KEY).catch(() => null))) return;
  keyValue.remove(STORAGE_KEY).catch(() => {});
  tellEverywhere(CUT_OFF);
}
