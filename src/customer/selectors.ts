import { useApi } from '#/core/holders/api';
import type { RootState } from '#/core/store/rootState';
import { customerId, useCustomer } from './customer';
import { useGuestInfoContext } from './GuestInfoContext';

// The customer as selectors of the central store

export const accountEmailSelector = (_state?: RootState) =>
  useCustomer.getState().atgProfile?.email || useGuestInfoContext.getState().guestEmail.email;
/** @public */ export const atgUserIdSelector = (_state?: RootState) => customerId();
/** @public */ export const getCustomerKeySelector = (_state?: RootState) =>
  useCustomer.getState().atgProfile?.customerKey;
/** @public */ export const atgAccountApiRequestStatusSelector = (_state?: RootState) =>
  useApi.getState().apiState.account.requestStatus;
/** @public */ export const myAtgEditAccountErrorSelector = ({ atg }: RootState) => atg.api.editAccount.error;
