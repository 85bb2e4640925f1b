/*
 * Passes the store on to code that can't get it from the screens; `openBackDoor` must have run
 * before `storeBackDoor` is used.
 */
import type { ThunkDispatch } from '@reduxjs/toolkit';
import type { Action } from './actions';
import type { RootState } from './rootState';

export type StoreBackDoor = { getState(): RootState; dispatch: ThunkDispatch<RootState, unknown, Action> };

let store: StoreBackDoor | undefined;

export function openBackDoor(opened: StoreBackDoor) {
  store = opened;
}

function opened() {
  if (!store) throw new Error('The store has not been created yet');
  return store;
}

/** The central store for code outside the screen tree. */
export const storeBackDoor: StoreBackDoor = {
  getState: () => opened().getState(),
  // A getter, so that the store is looked up at use and not at import.
  get dispatch() {
    return opened().dispatch;
  },
};
