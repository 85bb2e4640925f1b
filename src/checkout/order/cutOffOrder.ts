import { untilRead } from '#/navigation/tellLate';
import { untilInFront } from '#/platform/appState';
import { keyValue } from '#/platform/keyValue';
import { tellEverywhere } from './orderProblem';

const STORAGE_KEY = 'ORDER_UNDER_WAY';

const CUT_OFF =
  'The app was closed while your order was being placed. What is still in your cart has not been ordered. ' +
  'Otherwise you will find your order in your e-mail.';

/**
 * Leaves a trace of an order until the customer has seen what has become of it: the phone may end the app meanwhile, also when
 * they have left it and all is done.
 */
export async function withTrace(placing: Promise<unknown>) {
  keyValue.set(STORAGE_KEY, 'true').catch(() => {});
  try {
    await placing;
  } finally {
    untilInFront().then(untilRead).then(removeTrace);
  }
}

const removeTrace = () => keyValue.remove(STORAGE_KEY).catch(() => {});

/** Tells the customer at the next start. Never fails. */
export async function tellOfCutOffOrder() {
  if (!(await keyValue.get(STORAGE_KEY).catch(() => null))) return;
  tellEverywhere(CUT_OFF);
  untilRead().then(removeTrace);
}
