import { createAction } from './actions';
import type { RootState } from './rootState';

/** Says over the cart that a membership could not be linked. */
export type MembershipAlert = { error: boolean; errorMessage: string };

export const SET_ALERT_MODAL = 'SET__ALERT_MODAL';
export const DISMISS_ALERT_MODAL = 'DISMISS__ALERT_MODAL';
/** @public */ export const setAlertModalAction = createAction<MembershipAlert>(SET_ALERT_MODAL);
/** @public */ export const dismissAlertModalAction = createAction(DISMISS_ALERT_MODAL);
/** @public */ export const membershipAlertModalSelector = ({ widgets }: RootState) =>
  widgets.membershipAlertModal || undefined;
