import type { ThunkAction } from '@reduxjs/toolkit';
import type { RootState } from './rootState';

export type Action<Payload = unknown> = { type: string; payload?: Payload };

/** An operation on the store: dispatched like an action, it runs with the store's `dispatch` and `getState`. */
export type ActionFunction<Result = void> = ThunkAction<Result, RootState, unknown, Action>;

/** Makes the maker of one action type. */
export function createAction<Payload = void>(type: string) {
  return (payload: Payload): Action<Payload> => ({ type, payload });
}

/** The customer has signed out: every slice starts afresh. */
export const USER_LOGGED_OUT = 'LOGGED_OUT__USER';
export const userLoggedOutAction = createAction(USER_LOGGED_OUT);

export const isReset = ({ type }: Action) => type === USER_LOGGED_OUT || type === '!reset';
