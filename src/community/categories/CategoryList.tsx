/*
 * Draws category ids as rows of a ResultsList, each a button that opens the category's questions.
 * The list hands over only ids; a row finds its own category in the store.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';
import { ResultsList, type ResultsListProps } from '../lists/ResultsList';
import type { Id } from '../records/ids';
import { CategoryName } from './CategoryName';
import { allCommunitiesInterestSelector } from './interests';

/** Categories one below the other, each with the way to its questions. */
export const CategoryList = ({ categoryIds, ...list }: ResultsListProps & { categoryIds: readonly Id[] }) => (
  <ResultsList {...list} ids={categoryIds} renderRow={(id) => <CategoryItem categoryId={id} />} />
);

/** One that isn't known takes no room. */
export function CategoryItem({ categoryId }: { categoryId: Id }) {
  // Picks the one entry inside the selector, so a change in the store to another category doesn't
  // by itself redraw this row.
  const category = useSelector((state: RootState) => allCommunitiesInterestSelector(state)[categoryId]);
  // The list still makes the row; only its content is left out.
  if (!category) return null;
  return (
    <Button
      accessibilityLabel={category.name}
      icon
      onPress={() => navigate(Routes.COMMUNITY__QUESTIONS_CATEGORIES, { [Params.CATEGORY_ID]: categoryId })}
    >
      <CategoryName category={category} color={theme.palette.grey3} />
    </Button>
  );
}
