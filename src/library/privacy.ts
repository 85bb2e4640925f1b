/*
 * Sends the customer's privacy choices to the profile backend and hands the outcome to the caller.
 * The request's status is tracked through `updateProfileApiAction`.
 */
import type { ReadingStatus } from '#/catalog/vocabulary';
import { changeInCommunity } from '#/community/client/changeInCommunity';
import type { Outcome } from '#/core/change';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { updatePrivacy } from './profileCalls';
import { updateProfileApiAction } from './requests';

const setPrivacy = createAction<object | null>('SET_PRIVACY');

/** What other members may see of the customer. */
type Privacy = Partial<Record<'profile' | ReadingStatus, boolean>>;

/** Nothing in the app keeps it. */
export const updatePrivacyAction =
  (privacy: Privacy): ActionFunction<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await changeInCommunity(() =>
      dispatchApiCall(dispatch, updateProfileApiAction, () => updatePrivacy(privacy)),
    );
    // Dispatched only after success, with the backend's reply rather than the choices sent.
    if (outcome.kind === 'done') dispatch(setPrivacy(outcome.data));
    // Failures are returned too, so the caller has to look at `kind`.
    return outcome;
  };
