import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { comparePrimitiveArraysOrderInsensitive } from '#/catalog/arrays';
import { useFormContext } from '#/core/holders/forms';
import type { storeBackDoor } from '#/core/store/backDoor';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CommunityClosed } from '../../CommunityNotice';
import { updateMyFavoriteCommunitiesAction } from '../../categories/updateFavorites';
import { InterestItem } from '../../InterestItem';
import { communitiesInterestsListSelector } from '../../interests';
import { themeColorOf } from '../../records/category';
import type { Id } from '../../records/ids';
import { myInterestCommunityIds } from '../../selectors';

const FORM = 'PROFILE_GENRES';
const FEWEST = 3;

/** The categories that the customer follows. The page stays open. */
export function ProfileEditGenreInterests() {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const categories = useSelector(communitiesInterestsListSelector);
  const favorites = useSelector(myInterestCommunityIds).map(Number);
  const form = useForm({
    id: FORM,
    initial: { ids: favorites },
    async onSubmit({ ids }) {
      const problem = await dispatch(updateMyFavoriteCommunitiesAction(ids));
      if (problem) useFormContext.getState().setformErrorMessagesAction(FORM, 'message', problem);
    },
  });
  if (categories.length === 0) return <CommunityClosed />;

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
