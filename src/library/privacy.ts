import { updatePrivacy } from '#/account/profileService';
import type { ReadingStatus } from '#/catalog/vocabulary';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { updateProfileApiAction } from './requests';

const setPrivacy = createAction<object | null>('SET_PRIVACY');

/** What other members may see of the customer. */
type Privacy = Partial<Record<'profile' | ReadingStatus, boolean>>;

/** Gives whether the backend has taken it. Nothing in the app keeps it. */
export const updatePrivacyAction =
  (privacy: Privacy): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const { ok, data } = await dispatchApiCall(dispatch, updateProfileApiAction, () => updatePrivacy(privacy));
    if (ok) dispatch(setPrivacy(data));
    return ok;
  };
