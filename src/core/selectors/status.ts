/*
 * Reads how requests stand and what the app shows as a whole, mostly straight from the Redux
 * state. The selectors with an optional `_state` ignore it and ask the holders in `accessors`
 * instead, so they can be called with or without a state.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getApi, getCartInfo } from '#/core/holders/accessors';
import type { RootState } from '#/core/store/rootState';

// How requests stand

export const userFollowingApiRequestStatusSelector = ({ yarnix }: RootState, { uid }: { uid: string }) =>
  yarnix.api.userFollowing[uid]?.requestStatus ?? null;
/**
 * A user without a record yet gives null rather than undefined.
 */
export const userFollowersApiRequestStatusSelector = ({ yarnix }: RootState, { uid }: { uid: string }) =>
  yarnix.api.userFollowers[uid]?.requestStatus ?? null;
/**
 * Only a missing API holder gives undefined here; one that exists must have its `account` record.
 */
export const atgAccountApiRequestStatusSelector = (_state?: RootState) => getApi()?.apiState.account.requestStatus;
export const pagelynLockerApiRequestStatusSelector = ({ nodeJs }: RootState) => nodeJs.api.pagelynLocker.requestStatus;
export const notInterestedApiSelector = ({ nodeJs }: RootState) => nodeJs.api.notInterested;
export const fetchMemberApiRequestSelector = ({ yarnix }: RootState) => yarnix.api.fetchMembers.requestStatus;

// What the whole app shows

/** The questions as a picker takes them. */
export const secretQuestionsSelector = createSelector(
  ({ widgets }: RootState) => widgets.secretQuestions,
  (questions) => questions.map((value) => ({ value })),
);
/**
 * Any falsy value in the slice, null included, comes out as undefined.
 */
export const activeGlobalModalSelector = ({ widgets }: RootState) => widgets.activeGlobalModal || undefined;
export const uiLoginInProgressSelector = ({ widgets }: RootState) => widgets.loginInProgress;
export const membershipAlertModalSelector = ({ widgets }: RootState) => widgets.membershipAlertModal || undefined;
export const allCountrySelector = ({ shop }: RootState) => shop.cart.countries;
export const allStateSelector = ({ shop }: RootState) => shop.cart.states;
/**
 * Without cart information this is undefined, not 0, so an empty cart can be told from an unknown
 * one.
 */
export const cartItemCountSelector = (_state?: RootState) => getCartInfo()?.cartData.itemCount;
