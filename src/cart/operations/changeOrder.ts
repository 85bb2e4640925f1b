import type { CartContextValue, CartStore } from '#/cart/cartContextValue';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { change, NOT_ARRIVED, type Outcome } from '#/core/change';
import { staysDuring } from '#/core/customer';
import type { ApiResponse } from '#/core/http/apiResponse';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { showRefusal } from '#/navigation/showError';
import { letPressPass, loadCart } from './loading';
import { showChange } from './showOrder';

export type OrderChange<Body = unknown> = {
  send: () => Promise<ApiResponse<Body>>;
  /** Whether the order is as the change wants it. The answer counts when the reply gets lost. */
  isMade: (cart: CartContextValue) => boolean | undefined;
  /** Names a change that mustn't be made twice: see `change`. */
  once?: string;
  /** Learns what has become of it before the order is loaded anew. Without it a refusal is told over the screen. */
  onOutcome?: (outcome: Outcome<Body>) => void;
  /** The caller loads the order, when there is more to do before. */
  isShownLater?: boolean;
  /** Nobody waits for the order once the change is made: what can be shown of it already is enough to go on. */
  endsWhenMade?: boolean;
};

/**
 * Changes the open order. The cart then shows it as it is, whatever has become of the change. What the customer has typed as a
 * quantity comes first.
 */
export async function changeOrder<Body>(store: CartStore, orderChange: OrderChange<Body>): Promise<Outcome<Body>> {
  const taking = store.getState().takeTypedQuantity({ isShownLater: !orderChange.isShownLater });
  return (await staysDuring(taking)) ? makeChange(store, orderChange) : { kind: 'dropped' };
}

/** The same for the typed quantity itself. */
export const makeChange = <Body>(store: CartStore, orderChange: OrderChange<Body>) =>
  whilePriceIsOpen(make(store, orderChange));

const underWay = new Set<Promise<boolean>>();

/** What one press sets going, in however many steps. Checkout begins after the last of them. */
export async function asOneChange<Result>(steps: Promise<Result>, isMade: (result: Result) => boolean) {
  const making = steps.then(isMade, () => false);
  underWay.add(making);
  making.then(() => underWay.delete(making));
  return steps;
}

/** A change waits for its turn, or for its reply. */
export const isBeingChanged = () => underWay.size > 0;

/** Waits until nothing is being changed any more, and gives whether all that was under way has been made. */
export async function areChangesMade() {
  const results: boolean[] = [];
  while (underWay.size > 0) results.push(...(await Promise.all(underWay)));
  return !results.includes(false);
}

async function make<Body>(store: CartStore, orderChange: OrderChange<Body>) {
  const { send, isMade, once, onOutcome = showRefusal, isShownLater = false, endsWhenMade = false } = orderChange;
  let isShown = false;
  letPressPass();
  const making = change(send, {
    once,
    // The order has to be shown anew anyway.
    async hasHappened() {
      isShown = await loadCart(store);
      return isShown ? isMade(store.getState()) : undefined;
    },
  }).then((outcome) => {
    if (outcome.kind === 'done' && !isShown) showChange(store, outcome.data);
    onOutcome(outcome);
    return outcome;
  });
  const outcome = await asOneChange(making, ({ kind }) => kind === 'done');
  if (isShown || isShownLater || !['done', 'refused'].includes(outcome.kind)) return outcome;
  const showing = loadCart(store);
  if (!endsWhenMade || outcome.kind !== 'done') await showing;
  return outcome;
}

/** For changes after whose refusal nothing on the screen can be relied on. */
export function leadHomeIfRefused(outcome: Outcome) {
  if (outcome.kind === 'refused' && outcome.code !== NOT_ARRIVED) navigate(Routes.HOME__MAIN);
}
