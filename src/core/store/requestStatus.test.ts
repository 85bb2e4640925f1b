/*
 * Checks the reducers that follow requests, one for a single status and one for a dictionary of
 * statuses by id, by calling them directly without a store. The actions for the dictionary come
 * from the same maker that supplies its types, so both sides are tested together. The rest covers
 * what an app start does to old statuses and the guard against a second call.
 */
import { config } from '#/core/config/config';
import { Logger } from '#/core/log/logger';
import {
  type ApiStatus,
  ensureNoCallInProgress,
  initialApiStatus,
  makeApiActionsWithIdPayloadMaker,
  makeApiStatusReducerUsingActionNames,
  makeDictionaryApiStatusReducerUsingApiAction,
  reduxAppIsStartingAction,
} from './requestStatus';

/**
 * The small fixed times show in the results whether a date was carried over or set anew.
 */
const fetching: ApiStatus = { ...initialApiStatus, requestStatus: 'fetching', dateStated: 5 };
const success: ApiStatus = { ...initialApiStatus, requestStatus: 'success', dateStated: 5, dateCompleted: 6 };

/**
 * The names stand for start, success, failure and clearing, in this order.
 */
const reduce = makeApiStatusReducerUsingActionNames('START', 'DONE', 'FAIL', 'CLEAR');
const now = expect.any(Number);

// A new start wipes the old completion date and error. An end without a start is accepted and
// leaves `dateStated` null, and a failure without a payload gets an empty text as its error, not
// null.
test.each([
  ['START', success, { requestStatus: 'fetching', dateStated: now, dateCompleted: null, error: null }],
  ['DONE', fetching, { requestStatus: 'success', dateStated: 5, dateCompleted: now, error: null }],
  ['DONE', undefined, { requestStatus: 'success', dateStated: null, dateCompleted: now, error: null }],
  ['FAIL', fetching, { requestStatus: 'failed', dateStated: 5, dateCompleted: now, error: '' }],
  ['CLEAR', fetching, initialApiStatus],
  ['OTHER', fetching, fetching],
])('%s leads a status on', (type, before, after) => {
  expect(reduce(before, { type })).toEqual(after);
});

describe('requests by id', () => {
  const actionsOf = makeApiActionsWithIdPayloadMaker('books', 'BOOKS');
  const { types, actions } = actionsOf(['A', 'B']);
  const reduceAll = makeDictionaryApiStatusReducerUsingApiAction(types);
  // One action that names two ids makes a record for each, even from an empty dictionary.
  const both = reduceAll({}, actions.inProgress);

  test('each id has a status of its own', () => {
    expect(actionsOf(['A', 'B']).id).toBe('A,B');
    expect(both).toEqual({ A: { ...fetching, dateStated: now }, B: { ...fetching, dateStated: now } });
    // Clearing one id puts its status back to the initial one but keeps the key; `B` goes on
    // fetching.
    expect(reduceAll(both, actionsOf('A').actions.clear)).toEqual({ ...both, A: initialApiStatus });
  });

  test('without an id only clearing counts, and it clears all', () => {
    expect(actionsOf('')).toEqual(actionsOf());
    // The very same object must come back, so that an action without an id doesn't count as a
    // change.
    expect(reduceAll(both, actionsOf().actions.inProgress)).toBe(both);
    expect(reduceAll(both, actionsOf().actions.clear)).toEqual({});
  });
});

describe('at the next start of the app', () => {
  const { types } = makeApiActionsWithIdPayloadMaker('', 'X')();
  const reduceAll = makeDictionaryApiStatusReducerUsingApiAction(types);
  const start = reduxAppIsStartingAction();

  test('statuses are forgotten where the state starts afresh', () => {
    // Relies on `clearStateOnReset` being on in the configuration the tests load.
    expect(reduce(success, start)).toEqual(initialApiStatus);
    expect(reduceAll({ A: success }, start)).toEqual({});
  });

  test('elsewhere a request that was cut off counts as failed', () => {
    // `reduce` and `reduceAll` were made before this switch, so the setting has to be read when
    // the action arrives, not when a reducer is made.
    const clearing = jest.replaceProperty(config, 'redux', { clearStateOnReset: false });
    expect(reduce(success, start)).toBe(success);
    // No reply can come any more for `A`, so it must not stay `fetching`, or the guard tested
    // below would refuse every new call. Its other fields are kept.
    expect(reduceAll({ A: fetching, B: success }, start)).toEqual({
      A: { ...fetching, requestStatus: 'failed' },
      B: success,
    });
    clearing.restore();
  });
});

test('a request that is under way is not started again', () => {
  const warn = jest.spyOn(Logger.getInstance(), 'warn').mockReturnValue();
  expect([undefined, success, fetching].map((status) => ensureNoCallInProgress('cart', status))).toEqual([
    true,
    true,
    false,
  ]);
  // Only the refusal is logged; a missing status and a finished one both let the call go ahead
  // silently.
  expect(warn).toHaveBeenCalledTimes(1);
});
