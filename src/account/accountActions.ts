/*
 * Offers the account's methods as actions for code that works with the central store. They are
 * made by one helper, bound to useUserContext, from functions that each pick a method of the
 * account. Adding a membership card goes another way: it calls addMembershipAction and reports
 * through a callback.
 */
import { actionsOf } from '#/core/holders/holderActions';
import type { ActionFunction } from '#/core/store/actions';
import { makeApiActions } from '#/core/store/requestStatus';
import { addMembershipAction } from '#/membership/linking/addMembershipAction';
import { useUserContext } from './userContext';

// @public The account for code that knows the central store alone.

export const atgAccountApiActions = makeApiActions('atgApiAccountActions', 'USER__ATG_ACCOUNT');
export const atgEditAccountApiActions = makeApiActions('atgApiEditAccountActions', 'USER__ATG_EDIT_ACCOUNT');

const accountActionOf = actionsOf(useUserContext);

/**
 * The function picks the method and doesn't call it, so the arguments are left to whoever uses the
 * action.
 */
export const sendMemberVerificationEmail = accountActionOf((account) => account.sendMemberVerificationEmail);
export const applyRewards = accountActionOf((account) => account.applyQFRewards);
export const removeRewards = accountActionOf((account) => account.removeQFRewards);
export const addGiftCardToAccountAction = accountActionOf((account) => account.addGiftCardToAccountAction);
export const removeGiftCardFromAccountAction = accountActionOf((account) => account.removeGiftCardFromAccountAction);
export const setDefaultAddressAction = accountActionOf((account) => account.setDefaultAddressAction);
export const editAddressOnProfileAction = accountActionOf((account) => account.editAddressOnProfileAction);
export const deleteAddressFromProfileAction = accountActionOf((account) => account.deleteAddressFromProfileAction);

/** Links a membership card to the account, and calls back once it is there. */
export const addAtgMembership =
  ({ cardNumber, programType = 'QFMembership' }: MembershipCard, onAdded = () => {}): ActionFunction<Promise<void>> =>
  async () => {
    // A falsy result skips onAdded, yet the promise is still fulfilled: a caller learns of success
    // through the callback alone. If addMembershipAction rejects, so does this promise.
    if (await addMembershipAction(cardNumber, programType, 'Account')) onAdded();
  };

type MembershipCard = { cardNumber: string; programType?: string };
