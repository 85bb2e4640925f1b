/*
 * Draws the top of a category's feed: a coloured block with the name, a follow button and a row of
 * recommended books, and below it the filter pills and the sort button. Category and books are
 * read from the store by id and by list name. Nothing is loaded here, so the parent has to start
 * the loads and tell through isLoading whether they still run. Presses on filter and sort go
 * straight up to the parent, while the follow button acts by itself.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { bookListFromEANListSelector } from '#/catalog/selectors';
import type { RootState } from '#/core/store/rootState';
import { beyondEdges } from '#/platform/overflow';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { Carousel } from '../../cards/Carousel';
import { followCommunityAction, includesCategory } from '../../categories/favorites';
import { allCommunitiesInterestSelector } from '../../categories/interests';
import { myInterestCommunityIds } from '../../me/selectors';
import { useMemberAction } from '../../me/useMemberAction';
import { type Community, themeColorOf } from '../../records/category';
import type { Id } from '../../records/ids';
import { RecommendationFilter } from './RecommendationFilter';
import type { FilterName } from './sorting';

type CategoryFeedHeaderProps = {
  categoryId: Id;
  /** What stands here is on its way. */
  isLoading: boolean;
  /**
   * The name under which the parent's load stores the EANs. With another name the row of books
   * stays empty.
   */
  bookListName: string;
  filter: FilterName;
  toggleFilter: (filter: FilterName) => void;
  toggleSort: () => void;
};

/**
 * Shared by the carousel and by the loading indicator that holds its place, so that the questions
 * below don't jump when the books come.
 */
const COVER_HEIGHT = 160;

/** What stands above a category's questions: its name, the books recommended there lately, and what is shown below. */
export function CategoryFeedHeader({ categoryId, isLoading, bookListName, filter, ...press }: CategoryFeedHeaderProps) {
  // Undefined until the categories have been loaded. The block is drawn all the same, with the
  // colour that themeColorOf gives for an empty record, without a name and without the follow
  // button, which needs a category.
  const category = useSelector((state: RootState) => allCommunitiesInterestSelector(state)[categoryId]);
  // Compared entry by entry, so that a new array with the same books in it doesn't draw the header
  // again.
  const books = useSelector((state: RootState) => bookListFromEANListSelector(state, { bookListName }), shallowEqual);
  const { width } = useResponsiveDimensions();
  // Taken off as a negative margin and given back as padding: the colour of the block reaches over
  // the list's side padding, while its content stays in line with the rest.
  const sidePadding = CONTENT_HORIZONTAL_PADDING(width);
  return (
    <View style={styles.header}>
      <View
        style={[
          styles.block,
          {
            backgroundColor: themeColorOf(category ?? {}),
            marginHorizontal: -sidePadding,
            paddingHorizontal: sidePadding,
          },
        ]}
      >
        <View style={styles.row}>
          <Text accessibilityRole="header" style={styles.name}>
            {category?.name}
          </Text>
          {category && <FollowCategoryButton category={category} />}
        </View>
        {books.length > 0 ? (
          <Carousel
            bookMaxHeight={COVER_HEIGHT}
            bookMaxWidth={112}
            bookOrEanList={books.flatMap((book) => book ?? [])}
            leftPadTypeMobile="none"
            leftPadTypeTablet="none"
            style={beyondEdges}
          />
        ) : (
          <LoadingIndicator color={palette.white} isLoading={isLoading} style={styles.coming} />
        )}
      </View>
      <View style={styles.row}>
        <RecommendationFilter currentFilter={filter} onFilterChange={press.toggleFilter} />
        <Button accessibilityLabel="Sort" icon onPress={press.toggleSort}>
          <Icon source={icons.sort} />
        </Button>
      </View>
    </View>
  );
}

/**
 * One button for joining and leaving: the same action is sent in both cases, and what it shows
 * follows from the customer's categories in the store. It therefore turns when the store changes,
 * not at the press itself, and shows a spinner while the action runs.
 */
function FollowCategoryButton({ category }: { category: Community }) {
  const isFollowing = includesCategory(useSelector(myInterestCommunityIds), category.id);
  const { isBusy, press } = useMemberAction(() => followCommunityAction(category.id));
  return (
    <Button
      accessibilityLabel={`${isFollowing ? 'Following' : 'Follow'} ${category.name}`}
      onPress={press}
      showSpinner={isBusy}
      size="small"
      style={[styles.follow, isFollowing && { backgroundColor: themeColorOf(category) }]}
      textStyle={{ color: isFollowing ? palette.white : palette.grey1 }}
      variant={isFollowing ? 'contained' : 'outlined'}
    >
      {isFollowing ? 'Following' : 'Follow'}
    </Button>
  );
}

/**
 * The components above read these constants only when they are drawn, after the module has run.
 * The styles below need them at once, so this line must stay before them.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing(2) },
  block: { gap: spacing(2), marginTop: -spacing(2), paddingVertical: spacing(3) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(2) },
  name: { ...typography.heading2, flexShrink: 1, color: palette.white },
  // As high as the row of books with the room above and below it.
  coming: { height: COVER_HEIGHT + spacing(2), marginTop: 0, justifyContent: 'center' },
  follow: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.white,
    backgroundColor: palette.white,
  },
});
