import type { Reducer as StoreReducer } from '@reduxjs/toolkit';
import type { Action } from './actions';

export type Reducer<State> = StoreReducer<State, Action>;

/** A reducer as a table: what each action type makes of the state and of the action's payload. */
export function makeReducer<State>(
  initialState: State,
  changes: Record<string, (state: State, payload: never) => State> = {},
): Reducer<State> {
  return (state = initialState, { type, payload }) => {
    const change = Object.hasOwn(changes, type) ? changes[type] : undefined;
    return change ? change(state, payload as never) : state;
  };
}
