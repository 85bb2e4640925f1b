/*
 * Keeps small pieces of app-wide state, each in a reducer of its own, and combines them under the
 * `widgets` key of the root state. Most of the action types come from the features that dispatch
 * them; the handlers here take the former state and the action's payload and give the new state.
 * The modal and the sign-in flag also go back to their start values when the app starts.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { USER_SECRET_QUESTIONS_SET } from '#/auth/account/secretQuestions';
import {
  ADD_NEW_PAYMENT_CARD,
  REMOVE_PAYMENT_CARD,
  SET_PREFERED_PAYMENT_CARD,
} from '#/cafe/payment/paymentCardActions';
import { SET_CART_ITEM_COUNT } from '#/cart/cartActionTypes';
import { makeReducer } from '#/core/store/makeReducer';
import { DISMISS_ALERT_MODAL, type MembershipAlert, SET_ALERT_MODAL } from '#/core/store/membershipAlert';
import { REDUX_APP_START } from '#/core/store/requestStatus';
import { USER_UI_LOGIN_ENDED, USER_UI_LOGIN_IN_PROGRESS } from '#/customer/session/sessionActions';
import { DISMISS_GLOBAL_MODAL, type GlobalModalId, SET_ACTIVE_GLOBAL_MODAL } from '#/navigation/globalModals';

/**
 * Adds `widgets` to the shared `RootState` by declaration merging. The type is taken from the
 * reducer, so a key added to `combineReducers` below needs no second edit here.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    widgets: ReturnType<typeof widgetsReducer>;
  }
}

/** Offered at sign-up until the gateway's own list has arrived. */
const BUILT_IN_QUESTIONS = [
  'In what city were you born?',
  'What is the last name of your favorite author?',
  "What is your Mother's middle name?",
  "What is your Father's middle name?",
  'What is your favorite car?',
  "What is your pet's name?",
  'What is your favorite film?',
  'What is your favorite team?',
  'What was the name of your elementary school?',
  'What is your dream job?',
];

const activeGlobalModal = makeReducer<GlobalModalId | null>(null, {
  [SET_ACTIVE_GLOBAL_MODAL]: (_, { id }: { id: GlobalModalId }) => id,
  [DISMISS_GLOBAL_MODAL]: () => null,
  // Its message doesn't outlive the app, so neither does the modal.
  [REDUX_APP_START]: () => null,
});

const cartItemCount = makeReducer<number>(0, {
  // The payload is checked before it is used: undefined or text keeps the count as it was, while 0
  // is a number and does set it.
  [SET_CART_ITEM_COUNT]: (count, newCount: unknown) => (typeof newCount === 'number' ? newCount : count),
});

const secretQuestions = makeReducer<string[]>(BUILT_IN_QUESTIONS, {
  // Takes the list as it comes, even an empty one, so whoever dispatches this has to hold an empty
  // answer back.
  [USER_SECRET_QUESTIONS_SET]: (_, questions: string[]) => questions,
});

type Card = { cardId: string | number };

/** The card that pays in the café. */
const selectedPaymentCardId = makeReducer<Card['cardId'] | null>(null, {
  [SET_PREFERED_PAYMENT_CARD]: (_, { cardId }: Card) => cardId,
  // A card that has just been added becomes the selected one at once.
  [ADD_NEW_PAYMENT_CARD]: (_, { cardId }: Card) => cardId,
  // Only the removal of the selected card clears the choice. The ids are compared strictly, so '7'
  // and 7 count as two cards.
  [REMOVE_PAYMENT_CARD]: (selected, { cardId }: Card) => (selected === cardId ? null : selected),
});

const uiLoginInProgressState = makeReducer<boolean>(false, {
  [USER_UI_LOGIN_IN_PROGRESS]: () => true,
  [USER_UI_LOGIN_ENDED]: () => false,
  // No sign-in goes on across a start of the app, so the flag can't be left at true by an earlier
  // run.
  [REDUX_APP_START]: () => false,
});

/**
 * Also the value after a dismissal. As it is the same object each time, dismissing when no alert
 * is set changes no reference.
 */
const noAlert: MembershipAlert = { error: false, errorMessage: '' };

const membershipAlertModal = makeReducer(noAlert, {
  [SET_ALERT_MODAL]: (_, { error, errorMessage }: MembershipAlert) => ({ error, errorMessage }),
  [DISMISS_ALERT_MODAL]: () => noAlert,
});

/** What the whole app shows that belongs to no feature. */
export const widgetsReducer = combineReducers({
  activeGlobalModal,
  cartItemCount,
  secretQuestions,
  selectedPaymentCardId,
  loginInProgress: uiLoginInProgressState,
  membershipAlertModal,
});
