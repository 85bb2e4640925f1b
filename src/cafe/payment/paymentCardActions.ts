/*
 * Names the store's payment card actions; the creators for removing and for preferring a card both
 * carry just its `cardId`, not the card.
 */
import { createAction } from '#/core/store/actions';
import type { Id } from '../wire';

type Card = { cardId: Id };

export const ADD_NEW_PAYMENT_CARD = 'CAFE_PAYMENT__NEW_CARD_ADD';

export const REMOVE_PAYMENT_CARD = 'CAFE_PAYMENT__REMOVE_PAYMENT_CARD';
export const removePaymentCardAction = createAction<Card>(REMOVE_PAYMENT_CARD);

export const SET_PREFERED_PAYMENT_CARD = 'PAYMENT__PREFERED_CARD_SET';
export const setPreferedPaymentCardAction = createAction<Card>(SET_PREFERED_PAYMENT_CARD);
