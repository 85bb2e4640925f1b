import { actionsOf } from '#/core/holders/holderActions';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { makeApiActions } from '#/core/store/requestStatus';
import { useUserContext } from './userContext';

// The account for code that knows the central store alone.

export const atgAccountApiActions = makeApiActions('atgApiAccountActions', 'USER__ATG_ACCOUNT');
export const atgEditAccountApiActions = makeApiActions('atgApiEditAccountActions', 'USER__ATG_EDIT_ACCOUNT');

const accountActionOf = actionsOf(useUserContext);

export const sendMemberVerificationEmail = accountActionOf((account) => account.sendMemberVerificationEmail);
export const applyRewards = accountActionOf((account) => account.applyQFRewards);
export const removeRewards = accountActionOf((account) => account.removeQFRewards);
export const addGiftCardToAccountAction = accountActionOf((account) => account.addGiftCardToAccountAction);
export const removeGiftCardFromAccountAction = accountActionOf((account) => account.removeGiftCardFromAccountAction);
export const setDefaultAddressAction = accountActionOf((account) => account.setDefaultAddressAction);
export const editAddressOnProfileAction = accountActionOf((account) => account.editAddressOnProfileAction);
export const deleteAddressFromProfileAction = accountActionOf((account) => account.deleteAddressFromProfileAction);

/** One type for both: each empties the other's status, too. */
const RESET = 'RESET';
export const emailAddressResetAction = createAction(RESET);
export const phoneNumberResetAction = createAction(RESET);

export const resetEmailAPIStatus = (): ActionFunction => (dispatch) => void dispatch(emailAddressResetAction());
export const resetPhoneNumberAPIStatus = (): ActionFunction => (dispatch) => void dispatch(phoneNumberResetAction());
