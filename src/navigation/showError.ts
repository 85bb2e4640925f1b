import { type Outcome, problemOf } from '#/core/change';
import { createHolder } from '#/core/holders/createHolder';
import { storeBackDoor } from '#/core/store/backDoor';
import { GlobalModals, setActiveGlobalModalAction } from './globalModals';

/** What an error modal says. Without a title it has that of its area. */
export type ErrorTexts = {
  title?: string;
  body?: string;
  /** These words of the body are bold. */
  boldMessage?: string;
  isCentred?: boolean;
};

const modals = {
  account: GlobalModals.ACCOUNT_ERROR,
  cart: GlobalModals.CART_ERROR,
  product: GlobalModals.PDP_ERROR,
  cafe: GlobalModals.CAFE_ERROR,
} as const;

export type ErrorArea = keyof typeof modals;

declare module '#/core/holders/createHolder' {
  interface Holders {
    errorTexts: Partial<Record<ErrorArea, ErrorTexts>>;
  }
}

/** What was said last in each area: a modal that slides away keeps its words. */
export const { useHolder: useErrorTexts } = createHolder('errorTexts', () => ({}));

/** Tells the customer over the whole app that something went wrong. Nothing of an earlier error stays. */
export function showError(area: ErrorArea, texts: ErrorTexts = {}) {
  useErrorTexts.setState({ [area]: texts });
  storeBackDoor.dispatch(setActiveGlobalModalAction({ id: modals[area] }));
}

/** Tells over the whole app why a change wasn't made, or may not have been; nothing when there is nothing to tell. */
export function showRefusal(outcome: Outcome, texts?: ErrorTexts, area: ErrorArea = 'cart') {
  const body = problemOf(outcome, 'Something went wrong');
  if (body) showError(area, { body, ...texts });
}
