import { type Outcome, problemOf } from '#/core/change';
import { whileCustomerStays } from '#/core/customer';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { ensureNoCallInProgress, makeApiActions } from '#/core/store/requestStatus';
import { askCommunity } from '../client/askCommunity';
import { changeInCommunity } from '../client/changeInCommunity';
import { yarnixRequest } from '../client/yarnixRequest';
import { SET_USER_PREFERENCES } from '../me/myProfileReducer';
import { getProfilePhotoUrl } from '../records/profilePhoto';

/** What the customer tells the community of themselves. */
export type UserPreferences = {
  uid?: string;
  /** Their pen name. */
  name?: string;
  description?: string;
  /** Where the photo is. A new one is sent as Base64 text. */
  image?: string;
};

type Changes = Pick<UserPreferences, 'name' | 'description' | 'image'>;

const PHOTO_DELAY = 1300;
const STILL_SAVING = "There's already an ongoing request. Please wait for a few seconds and retry!";

const preferencesApiActions = makeApiActions('getUserPreferences', 'USER__PREFERENCES_API');
const setUserPreferences = createAction<UserPreferences>(SET_USER_PREFERENCES);

const getPreferences = () => askCommunity<UserPreferences>('/api/v0/me/preferences');
const editPreferences = (data: Changes) =>
  yarnixRequest<UserPreferences>({ method: 'POST', endpoint: '/api/v0/me/preferences', data });

const normalizePreferencesResponse = (preferences: UserPreferences): UserPreferences => ({
  ...preferences,
  image: getProfilePhotoUrl(preferences.uid),
});

/** A new photo takes the community a moment, and until then its address shows the old one. */
const untilPhotoShows = () => new Promise<boolean>((resolve) => setTimeout(resolve, PHOTO_DELAY, true));

/** @public */ export const getPreferencesAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  if (!ensureNoCallInProgress(preferencesApiActions.debugName, getState().yarnix.api.preferences)) return;
  const { ok, data } = await dispatchApiCall(dispatch, preferencesApiActions, getPreferences);
  if (ok && data) dispatch(setUserPreferences(normalizePreferencesResponse(data)));
};

/** Saves what the customer has changed. */
export const editPreferencesAction =
  (changes: Changes): ActionFunction<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { debugName, types, actions } = preferencesApiActions;
    const fail = (outcome: Outcome) => {
      dispatch({ type: types.failed, payload: { error: problemOf(outcome) } });
      return outcome;
    };
    if (!ensureNoCallInProgress(debugName, getState().yarnix.api.preferences)) {
      return fail({ kind: 'refused', reason: STILL_SAVING, data: null });
    }

    // The community takes no empty text.
    const wanted = { ...changes, ...(changes.description === '' && { description: ' ' }) };
    let found: UserPreferences | null = null;
    dispatch(actions.inProgress);
    const outcome = await changeInCommunity(() => editPreferences(wanted), {
      async hasHappened() {
        found = (await getPreferences()).data;
        // One photo can't be told from another.
        if (!found || wanted.image) return undefined;
        const { name = found.name, description = found.description } = wanted;
        return found.name === name && found.description === description;
      },
    });
    // Whoever dropped it leads the record on.
    if (outcome.kind === 'dropped') return outcome;
    if (outcome.kind !== 'done') return fail(outcome);

    dispatch(actions.success);
    if (wanted.image && !(await whileCustomerStays(untilPhotoShows(), () => false))) return { kind: 'dropped' };
    const saved = outcome.data ?? found;
    if (saved) dispatch(setUserPreferences(normalizePreferencesResponse(saved)));
    return outcome;
  };

/** The same for a form. Gives what went wrong, if anything did. */
export const savePreferences = async (changes: Changes) =>
  problemOf(await storeBackDoor.dispatch(editPreferencesAction(changes)));
