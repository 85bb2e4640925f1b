/*
 * Loads the customer's profile record and e-reader library and puts them in the store. Both thunks
 * send the request through `dispatchApiCall`, normalize the reply and dispatch it, and leave the
 * stored data alone when the call fails.
 */
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { ensureNoCallInProgress } from '#/core/store/requestStatus';
import { customerId } from '#/customer/customer';
import { nodeProfileForLocalUserSetAction, setUserPagelynLibraryAction } from './libraryActions';
import {
  getNodeJsProfile,
  getPagelynLocker,
  normalizeNodeJsProfileReply,
  normalizePagelynLocker,
} from './profileCalls';
import { nodeProfileForLocalUserApiActions, pagelynLockerApiActions } from './requests';

/** The record comes with the sign-in, so there is nothing to fetch. @public */
export const fetchNodeProfileAction =
  (_yarnixUserId?: string): ActionFunction<Promise<void>> =>
  async () => {};

/** @public */ export const fetchNodeProfileForLocalUserAction =
  (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
    // The slice fills `myProfile` from the same actions as the call below, so a request under way
    // stops a second one.
    if (!ensureNoCallInProgress('nodeProfileLocalUserApiAction', getState().nodeJs.api.myProfile)) return;
    const { ok, data } = await dispatchApiCall(dispatch, nodeProfileForLocalUserApiActions, () => getNodeJsProfile());
    if (ok && data)
      dispatch(nodeProfileForLocalUserSetAction({ nodeProfile: normalizeNodeJsProfileReply(data), books: {} }));
  };

/** Fetches what the customer owns on the e-reader. @public */
export const fetchPagelynLockerAction = (): ActionFunction<Promise<void>> => async (dispatch) => {
  // Read before the wait, so the reply is filed under the customer who asked for it.
  const uid = customerId();
  if (!uid) return;
  const { ok, data } = await dispatchApiCall(dispatch, pagelynLockerApiActions, getPagelynLocker);
  // Normalizing lists the entries of `books` and would throw without them.
  if (!ok || !data?.books) return;
  const { list: pagelynList, books } = normalizePagelynLocker(data);
  dispatch(setUserPagelynLibraryAction({ uid, pagelynList, books }));
};
