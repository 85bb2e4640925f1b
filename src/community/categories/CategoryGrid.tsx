/*
 * Looks up the given ids in the store's categories and lays those it finds in a wrapping row,
 * where a press opens the category's questions. Ids without a category are dropped before drawing,
 * so a caller may pass undefined.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { theme } from '#/ui/theme/theme';
import type { Id } from '../records/ids';
import { CategoryName } from './CategoryName';
import { allCommunitiesInterestSelector } from './interests';

type CategoryGridProps = { categoryIds: readonly (Id | undefined)[]; center?: boolean; size?: 'regular' | 'small' };

/** Categories side by side, each with the way to its questions. One that isn't known takes no room. */
export function CategoryGrid({ categoryIds, center, size = 'regular' }: CategoryGridProps) {
  // Takes the whole record, so the grid is drawn again when the record is replaced.
  const categories = useSelector(allCommunitiesInterestSelector);
  // An empty array adds nothing to the result of flatMap: for [3, undefined], with 3 known, one
  // pair is left.
  const known = categoryIds.flatMap((categoryId) => {
    const category = categoryId ? categories[categoryId] : undefined;
    return categoryId && category ? { categoryId, category } : [];
  });
  // Without this an empty View would stay behind, and a parent with a gap, such as PostCard, would
  // still leave space around it.
  if (known.length === 0) return null;
  return (
    <View style={[styles.grid, center && styles.centered]}>
      {known.map(({ categoryId, category }) => (
        <Touchable
          accessibilityLabel={category.name}
          hitSlop={8}
          key={category.id}
          onPress={() => navigate(Routes.COMMUNITY__QUESTIONS_CATEGORIES, { [Params.CATEGORY_ID]: categoryId })}
        >
          <CategoryName category={category} color={theme.palette.grey1} isSmall={size !== 'regular'} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing(2) },
  centered: { justifyContent: 'center' },
});
