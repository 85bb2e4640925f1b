import { useApi } from '#/core/holders/api';
import type { RootState } from '#/core/store/rootState';
import { customerId, useCustomer } from './customer';
import { useGuestInfoContext } from './GuestInfoContext';

// The customer as selectors of the central store

export const accountEmailSelector = (_state?: RootState) =>
  useCustomer.getState().atgProfile?.email || useGuestInfoContext.getState().guestEmail.email;
export const atgUserIdSelector = (_state?: RootState) => customerId();
export const getCustomerKeySelector = (_state?: RootState) => useCustomer.getState().atgProfile?.customerKey;
export const atgAccountApiRequestStatusSelector = (_state?: RootState) =>
  useApi.getState().apiState.account.requestStatus;
export const myAtgEditAccountErrorSelector = ({ atg }: RootState) => atg.api.editAccount.error;
