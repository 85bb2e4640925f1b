/*
 * Checks what the app's state keeps over a restart, what it keeps off the device, and how it bears
 * damaged copies and failing code. A restart is played by loading the store's modules afresh over
 * the same storage. Changes have to be flushed before the storage is read or the next start
 * begins.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RootState } from '#/core/store/rootState';

const signedIn = {
  type: 'USER__SESSION_ESTABLISHED',
  payload: { hash: 'digest', obtailed: 1, atg: { atgAccount: { atgUserId: 'u1' } }, nodeJs: { nodeProfile: {} } },
};

/** Starts the app's state anew, as a fresh process does; what the device keeps stays. */
async function startApp() {
  // Forgetting the loaded modules makes the requires below build a new store. They would also get
  // a new storage, so the one this test holds is handed to them, and that has to happen before
  // they are loaded.
  jest.resetModules();
  jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
  const { store } = require('./store') as typeof import('./store');
  const { persistor } = require('#/core/store/persistor') as typeof import('#/core/store/persistor');
  await persistor.restored;
  return { store, persistor };
}

// The first load may take up to a minute here, so that it doesn't use up the time of the first
// test.
beforeAll(startApp, 60_000);
beforeEach(() => AsyncStorage.clear());

test('after a restart the customer is known again, and what only served a screen is gone', async () => {
  const firstRun = await startApp();
  firstRun.store.dispatch(signedIn);
  firstRun.store.dispatch({ type: 'API_USER__ATG_ACCOUNT_IN_PROGRESS' });
  firstRun.store.dispatch({ type: 'FORM__ERROR_MESSAGES_SET', payload: { formId: 'a', formErrors: {} } });
  await firstRun.persistor.flush();

  const { atg, user, form } = (await startApp()).store.getState();
  expect(atg.session).toMatchObject({ active: true, pId: 'u1', loggedIn: true });
  expect(user.account).toEqual({ atgUserId: 'u1' });
  expect(form.errors).toEqual({});
  expect(atg.api.account.requestStatus).toBeNull();
});

test('what only the customer may read never reaches the device, and stays in memory', async () => {
  const { store, persistor } = await startApp();
  // Each value that must stay off the device contains the word "private", so one search through
  // the stored text finds any of them.
  const address = { address1: 'private street', phoneNumber: 'private number' };
  const atgAccount = {
    atgUserId: 'u1',
    email: 'private@example.com',
    phoneNumber: 'private number',
    addressList: [address],
    giftCards: [{ giftCardNumber: 'private card' }],
  };
  store.dispatch({ ...signedIn, payload: { ...signedIn.payload, hash: 'private digest', atg: { atgAccount } } });
  await persistor.flush();
  expect(store.getState().user.account).toEqual(atgAccount);
  expect(await AsyncStorage.getItem('root')).not.toContain('private');

  const { atg, user } = (await startApp()).store.getState();
  expect(atg.session).toMatchObject({ pId: 'u1', hash: null });
  expect(user.account).toEqual({ atgUserId: 'u1', addressList: [], giftCards: [] });
});

// The copies are text that breaks off, an object with values of the wrong kind, and a list in
// place of an object. Each time the state begins with its defaults: ten questions and no account.
test.each(['{"user":', '{"user":7,"widgets":null}', '[]'])('a damaged copy (%s) costs only itself', async (copy) => {
  await AsyncStorage.setItem('root', copy);
  const { store } = await startApp();
  expect(store.getState().widgets.secretQuestions).toHaveLength(10);
  expect(store.getState().user.account).toBeNull();
});

test('signing out empties every slice, on the device too', async () => {
  const { store, persistor } = await startApp();
  const initial = store.getState();
  store.dispatch(signedIn);
  store.dispatch({ type: 'SET_ORDER_HISTORY', payload: [{}] });
  store.dispatch({ type: 'LOGGED_OUT__USER' });
  expect(store.getState()).toEqual(initial);
  await persistor.flush();
  expect(await AsyncStorage.getItem('root')).not.toContain('u1');
});

// The flush would write the sign-in if it were still waiting, so the purge has to drop that as
// well.
test('a purged copy stays away until the next change', async () => {
  const { store, persistor } = await startApp();
  store.dispatch(signedIn);
  await persistor.purge();
  await persistor.flush();
  expect(await AsyncStorage.getItem('root')).toBeNull();
});

test('a failing reducer or subscriber harms nobody else', async () => {
  const { store } = await startApp();
  const hearing = jest.fn();
  store.subscribe(() => {
    throw new Error('deaf');
  });
  store.subscribe(hearing);
  const before: RootState = store.getState();

  // Without a payload the reducer fails: the state remains the very same object and the
  // subscribers hear nothing.
  expect(store.dispatch({ type: 'GLOBAL_MODAL__ACTIVE_SET' })).toBeNull();
  expect(store.getState()).toBe(before);

  expect(store.dispatch({ type: 'GLOBAL_MODAL__ACTIVE_SET', payload: { id: 'cartError' } })).toBeNull();
  expect(store.getState().widgets.activeGlobalModal).toBe('cartError');
  // Once, for the second action alone, although the subscriber before it throws.
  expect(hearing).toHaveBeenCalledTimes(1);
});
