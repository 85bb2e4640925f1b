import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { comparePrimitiveArraysOrderInsensitive } from '#/catalog/arrays';
import { useFormContext } from '#/core/holders/forms';
import type { ActionFunction } from '#/core/store/actions';
import type { storeBackDoor } from '#/core/store/backDoor';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast } from '#/ui/toasts/toasts';
import { followCommunityAction, readFavorites } from '../../categories/favorites';
import { updateMyFavoriteCommunitiesAction } from '../../categories/updateFavorites';
import { InterestItem } from '../../InterestItem';
import { communitiesInterestsListSelector, fetchCommunityInterestsAction } from '../../interests';
import { setMyFavoriteCommunitiesAction } from '../../myRelations';
import type { PageResult } from '../../pageResult';
import { type Community, themeColorOf } from '../../records/category';
import type { Id } from '../../records/ids';
import { myInterestCommunityIds } from '../../selectors';
import { Known } from './Known';

const FORM = 'PROFILE_GENRES';
const FEWEST = 3;

const fetchGenres = (): ActionFunction<Promise<PageResult>> => async (dispatch) => {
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
    const problem = await dispatch(updateMyFavoriteCommunitiesAction(ids));
    if (problem) return problem;
    for (const id of myInterestCommunityIds(getState()).filter((joined) => !ids.includes(Number(joined)))) {
      const leavingProblem = await dispatch(followCommunityAction(id));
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

/** It stays open when the choice has been saved. */
function GenresForm({ categories }: { categories: Community[] }) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const toast = useToast();
  const favorites = useSelector(myInterestCommunityIds).map(Number);
  const form = useForm({
    id: FORM,
    initial: { ids: favorites },
    async onSubmit({ ids }) {
      const problem = await dispatch(chooseCategories(ids));
      if (problem) useFormContext.getState().setformErrorMessagesAction(FORM, 'message', problem);
      else showChangesSavedToast(toast);
    },
  });

  const { ids } = form.values;
  const toggle = (id: Id) =>
    form.change({ ids: ids.includes(Number(id)) ? ids.filter((each) => each !== Number(id)) : [...ids, Number(id)] });
  return (
    <EditScreen
      canSave={ids.length >= FEWEST && !comparePrimitiveArraysOrderInsensitive(ids, favorites)}
      form={form}
      heading="Genre Interests"
    >
      <Text style={styles.text}>Choose at least three genres</Text>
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

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.body1, color: palette.grey2 },
  categories: { gap: spacing(2) },
});
