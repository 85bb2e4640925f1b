/*
 * Saves a set of chosen categories in one request and brings the store in line with what the
 * community then reports. The save and the read that follows it run as one call under the
 * favorites status, so another choice is refused until both have ended. After success the home
 * feed's content source is cleared before the feed is fetched again. A newcomer's choice is first
 * reported to analytics, then saved or, without a community id, only put in the store.
 */
import { addEventAction } from '#/core/analytics/addEvent';
import { problemOf } from '#/core/change';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { ensureNoCallInProgress } from '#/core/store/requestStatus';
import { homeDiscoveryClearContentSourceAction } from '../books/legacyBooksSlice';
import { changeInCommunity } from '../client/changeInCommunity';
import { yarnixRequest } from '../client/yarnixRequest';
import { fetchHomeContentAction } from '../discovery/feed';
import { setMyFavoriteCommunitiesAction } from '../me/myRelations';
import { myCommunityIdSelector } from '../me/selectors';
import type { RawCategory } from '../records/category';
import type { Id } from '../records/ids';
import {
  callForFavorites,
  includesCategory,
  myFavoriteCommunitiesApiActions,
  normalizeYarnixFavoriteCommunitiesResponse,
  readFavorites,
  yarnixGetFavoriteCategories,
} from './favorites';

// This stands apart, because the personal feed takes from the other files.

const STILL_SAVING = 'Your last choice is still being saved. Please wait a moment, and try again.';

const yarnixSetMyFavoriteCategories = (ids: readonly Id[]) =>
  yarnixRequest<RawCategory[]>({ method: 'POST', endpoint: '/api/v1/communities/batchjoin', data: { ids } });

/** Joins categories, and reads back which the customer has now. Their personal feed follows by itself. Gives what went wrong. */
export const updateMyFavoriteCommunitiesAction =
  (ids: readonly Id[]): ActionFunction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { debugName } = myFavoriteCommunitiesApiActions;
    if (!ensureNoCallInProgress(debugName, getState().yarnix.api.myFavoriteCommunities)) return STILL_SAVING;

    // Filled by hasHappened, if that runs, so that the list it has read can be stored below.
    let favorites: Id[] | null = null;
    const outcome = await changeInCommunity(() => callForFavorites(dispatch, () => join(ids)), {
      async hasHappened() {
        favorites = await readFavorites();
        // Ids are compared as text, and each one asked for must be there: [3, 7] is found in ['3',
        // 5, 7]. Other favorites don't matter.
        return favorites ? ids.every((id) => includesCategory(favorites ?? [], id)) : undefined;
      },
    });
    // Nothing below may run after a failure, so the stored favorites and the feed stay as they
    // were.
    if (outcome.kind !== 'done') return problemOf(outcome);

    // Without a list from hasHappened, the data is what join's second request has read, not the
    // reply to the save.
    dispatch(setMyFavoriteCommunitiesAction(favorites ?? normalizeYarnixFavoriteCommunitiesResponse(outcome.data)));
    dispatch(homeDiscoveryClearContentSourceAction());
    // Not awaited, so the choice counts as saved even if the feed fails; the catch keeps the
    // rejection from going unhandled.
    dispatch(fetchHomeContentAction()).catch((error) =>
      Logger.getInstance().warn(`The personal feed can't be loaded: ${error}`),
    );
  };

async function join(ids: readonly Id[]) {
  const joined = await yarnixSetMyFavoriteCategories(ids);
  // The list is read only after a save that succeeded; a refused one is returned as it came, with
  // its status and message.
  return joined.ok ? yarnixGetFavoriteCategories(myCommunityIdSelector() ?? '') : joined;
}

/** Reports what a newcomer has chosen, and saves it; a guest's choice waits on the phone until they sign up. @public */
export const setFavoriteCategoriesActions =
  (ids: readonly Id[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    // One event goes out per category, then one with the total. Both come ahead of the saving, so
    // they don't depend on its success.
    for (const id of ids) dispatch(addEventAction('onbaording_selected_favorite_categories', { categories: id }));
    dispatch(addEventAction('onboarding total number of favorite categories', { total: ids.length }));
    if (myCommunityIdSelector()) await dispatch(updateMyFavoriteCommunitiesAction(ids));
    else dispatch(setMyFavoriteCommunitiesAction([...ids]));
  };
