import { combineReducers, configureStore, type StoreEnhancer } from '@reduxjs/toolkit';
import { config } from '#/core/config/config';
import { logActions, loggerMiddleware } from './actionLog';
import { isReset } from './actions';
import { openBackDoor } from './backDoor';
import type { Reducer } from './makeReducer';
import { type Slices, startPersisting } from './persistor';
import { reduxAppIsStartingAction } from './requestStatus';
import type { RootState } from './rootState';

/** The slices that come back after a restart, when the configuration lets all others start afresh. */
const LASTING_SLICES: (keyof RootState)[] = ['yarnix', 'atg', 'nodeJs', 'ravidedod', 'user', 'widgets'];

const SNAPSHOT_RESTORED = 'STORE__SNAPSHOT_RESTORED';

type SliceReducers = { [Name in keyof RootState]: Reducer<RootState[Name]> };

/** Makes the one store of the app from the reducers of all its slices, and starts to restore what the device kept. */
export function createAppStore(reducers: SliceReducers) {
  const store = configureStore({
    reducer: withResetAndRestore(combineReducers(reducers)),
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(loggerMiddleware, logActions),
    enhancers: (getDefaultEnhancers) => getDefaultEnhancers({ autoBatch: false }).concat(callEverySubscriber),
    devTools: false,
  });
  openBackDoor(store);

  const lastingNames = config.redux.clearStateOnReset
    ? LASTING_SLICES
    : (Object.keys(reducers) as typeof LASTING_SLICES);
  startPersisting({
    getSlices() {
      const state = store.getState();
      return Object.fromEntries(lastingNames.map((name) => [name, state[name]]));
    },
    restore(slices) {
      store.dispatch({ type: SNAPSHOT_RESTORED, payload: slices });
      store.dispatch(reduxAppIsStartingAction());
    },
    subscribe: store.subscribe,
  });
  return store;
}

function withResetAndRestore(reduce: Reducer<RootState>): Reducer<RootState> {
  return (state, action) => {
    if (isReset(action)) return reduce(undefined, action);
    if (action.type === SNAPSHOT_RESTORED && state) return reduce({ ...state, ...(action.payload as Slices) }, action);
    return reduce(state, action);
  };
}

/** A subscriber that raises keeps no other from hearing of a change; `dispatch` raises once all have heard. */
const callEverySubscriber: StoreEnhancer = (createStore) => (reducer, initialState) => {
  const store = createStore(reducer, initialState);
  const subscribers = new Set<{ listener: () => void }>();
  return {
    ...store,
    subscribe(listener) {
      const subscriber = { listener };
      subscribers.add(subscriber);
      return () => subscribers.delete(subscriber);
    },
    dispatch(action) {
      const result = store.dispatch(action);
      const failures: unknown[] = [];
      for (const { listener } of [...subscribers]) {
        try {
          listener();
        } catch (error) {
          failures.push(error);
        }
      }
      if (failures.length) throw failures[0];
      return result;
    },
  };
};
