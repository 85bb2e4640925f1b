/*
 * Lets the customer choose which genres they follow, with a minimum of three. The categories and
 * the customer's favorites are loaded together, and the form starts from the favorites in the
 * store. Saving first joins what was chosen and then leaves, one by one, what was dropped.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { comparePrimitiveArraysOrderInsensitive } from '#/core/arrays';
import type { ActionFunction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { theme } from '#/ui/theme/theme';
import { followCommunityAction, readFavorites } from '../../categories/favorites';
import { InterestItem } from '../../categories/InterestItem';
import { communitiesInterestsListSelector, fetchCommunityInterestsAction } from '../../categories/interests';
import { updateMyFavoriteCommunitiesAction } from '../../categories/updateFavorites';
import type { PageResult } from '../../client/pageResult';
import { setMyFavoriteCommunitiesAction } from '../../me/myRelations';
import { myCommunityIdSelector, myInterestCommunityIds } from '../../me/selectors';
import { type Community, themeColorOf } from '../../records/category';
import type { Id } from '../../records/ids';
import { Known } from '../Known';
import { useProfileForm } from './useProfileForm';

const FEWEST = 3;

const fetchGenres = (): ActionFunction<Promise<PageResult>> => async (dispatch) => {
  // Both requests run at once. The favorites are stored before 'loaded' is returned, and missing
  // favorites count as a failure, so the customer is offered a retry.
  const [result, favorites] = await Promise.all([dispatch(fetchCommunityInterestsAction()), readFavorites()]);
  if (result !== 'loaded') return result;
  if (!favorites) return 'failed';
  dispatch(setMyFavoriteCommunitiesAction(favorites));
  return result;
};

/** Joining some doesn't mean leaving the others. Gives what went wrong, if anything did. */
const chooseCategories =
  (ids: readonly number[]): ActionFunction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    // Remembered before the first wait, to compare with whoever is signed in when the leaving
    // starts.
    const me = myCommunityIdSelector();
    const problem = await dispatch(updateMyFavoriteCommunitiesAction(ids));
    if (problem) return problem;
    // The state is read after the joining, and the list is fixed before the loop starts. With 1, 2
    // and 3 joined and 2, 3 and 4 chosen, only 1 is left. If joining fails, this is never reached
    // and nothing is left.
    for (const id of myInterestCommunityIds(getState()).filter((joined) => !ids.includes(Number(joined)))) {
      // Whoever has signed in meanwhile has chosen for themselves.
      if (myCommunityIdSelector() !== me) return;
      const leavingProblem = await dispatch(followCommunityAction(id));
      // Stops at the first failure. Categories left before it stay left.
      if (leavingProblem) return leavingProblem;
    }
  };

/** The categories that the customer follows. */
export function ProfileEditGenreInterests() {
  const categories = useSelector(communitiesInterestsListSelector);
  return (
    <Known
      failure="The genres couldn't be loaded."
      load={fetchGenres}
      value={categories.length > 0 ? categories : null}
    >
      {(known) => <GenresForm categories={known} />}
    </Known>
  );
}

function GenresForm({ categories }: { categories: Community[] }) {
  // Ids may be text or numbers, so they are all made numbers here. Otherwise `includes` and the
  // comparison with the chosen ids would take "7" and 7 for different genres.
  const favorites = useSelector(myInterestCommunityIds).map(Number);
  const form = useProfileForm({
    id: 'PROFILE_GENRES',
    initial: { ids: favorites },
    save: ({ ids }) => storeBackDoor.dispatch(chooseCategories(ids)),
  });

  const { ids } = form.values;
  // Takes the id out if it is chosen and adds it at the end if not. The order therefore shifts,
  // which is why the check for changes ignores it: going from 1, 2, 3 to 2, 3, 1 is no change.
  const toggle = (id: Id) =>
    form.change({ ids: ids.includes(Number(id)) ? ids.filter((each) => each !== Number(id)) : [...ids, Number(id)] });
  return (
    <EditScreen
      body="Choose at least three genres"
      canSave={ids.length >= FEWEST && !comparePrimitiveArraysOrderInsensitive(ids, favorites)}
      form={form}
      heading="Genre Interests"
    >
      <View style={styles.categories}>
        {categories.map((category) => (
          <InterestItem
            interestId={category.id}
            key={category.id}
            name={category.name}
            onPress={toggle}
            selected={ids.includes(Number(category.id))}
            themeColor={themeColorOf(category)}
          />
        ))}
      </View>
    </EditScreen>
  );
}

const styles = StyleSheet.create({ categories: { gap: theme.spacing(2) } });
