import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';

// What the home page's tips depend on

const ofType = (type: string) => (entry: { type: string }) => entry.type === type;

/** Whether a tip may be shown: it was never answered, and a dismissal has worn off. */
export function isUserTipAvailableSelector(state: RootState, type: string) {
  if (getUserTipSelector(state, type)) return false;
  const dismissed = state.user.tips.dismissed.find(ofType(type));
  return !dismissed || dismissed.dismisses.some(({ availableFrom }) => availableFrom <= Date.now());
}

/** How the customer answered a tip. */
export const getUserTipSelector = ({ user: { tips } }: RootState, type: string) =>
  tips.rejected.find(ofType(type)) ?? tips.accepted.find(ofType(type));

/** @public */ export const getUserTipOptions = ({ user: { tips } }: RootState, name?: string) =>
  name ? tips.options[name] || null : tips.options;

// The app keeps no list of its sessions

export const firstSessionDateSelector = (_state?: RootState): number | null => null;
export const countSessionsSelector = (_state?: RootState) => 0;

export const firstLoginDateSelector = (state: RootState) =>
  useCustomer.getState().user.loggedIn
    ? (state.user.nodeProfile?.registrationDate ?? null)
    : firstSessionDateSelector(state);
