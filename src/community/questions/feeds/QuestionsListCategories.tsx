/*
 * The screen of one category: its header, its questions or the customer's own posts, a button for
 * asking, and the sheet for sorting. The filter and sort in force live here and go down to header,
 * list and sheet, whose choices all come back through show. Each accepted choice also raises
 * visit, which makes the list begin again. A route parameter can open the screen on the customer's
 * own posts, and a guest who has to sign in first is sent back that way.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { BookEANListName } from '#/catalog/bookModel';
import { storeBackDoor } from '#/core/store/backDoor';
import { askGuestToSignInAction } from '#/navigation/postLoginRedirect';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { getContentContainerStyleWithAnchor, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { fetchCategoryAnswerAction } from '../../categories/categoryBooks';
import { fetchCommunityInterestsAction } from '../../categories/interests';
import type { Id } from '../../records/ids';
import { CategoryFeedHeader } from './CategoryFeedHeader';
import { QuestionList } from './QuestionList';
import { SortFilter } from './SortFilter';
import { type FilterName, RecommendationFilterNames, RecommendationSortNames, type SortName } from './sorting';

/**
 * Adds this route's parameters to the shared interface, so that useParams knows their types for
 * this screen.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__QUESTIONS_CATEGORIES]: {
      categoryId: Id;
      /** Turns to the customer's own posts. */
      _goToMyPost?: boolean;
    };
  }
}

const { CATEGORY, MY_COMMUNITIES, MY_POST } = RecommendationFilterNames;
const { RECENT } = RecommendationSortNames;

/** Its name and colour, and the books recommended there lately. */
async function loadCategory(categoryId: Id) {
  // This runs outside a component, hence the store from the back door and not a hook.
  const { dispatch } = storeBackDoor;
  // Neither load needs the other, so both start at once.
  const results = await Promise.all([
    dispatch(fetchCommunityInterestsAction()),
    dispatch(fetchCategoryAnswerAction(categoryId)),
  ]);
  // One failure is enough to make the whole result null. It isn't undefined, because the screen
  // takes undefined data for a load that still runs.
  return results.includes('failed') ? null : results;
}

/** What the readers of one category ask, and what the customer has posted there. */
export function QuestionsListCategories() {
  const { categoryId, _goToMyPost: isLedToMyPosts = false } = useParams(Routes.COMMUNITY__QUESTIONS_CATEGORIES);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { width } = useResponsiveDimensions();
  // Filter and sort change together in one state, so the list is never drawn with a new filter and
  // an old sort.
  const [shown, setShown] = useState<{ filter: FilterName; sort: SortName }>({ filter: MY_COMMUNITIES, sort: RECENT });
  const [visit, setVisit] = useState(0);
  const [isSorting, setIsSorting] = useState(false);
  // The key is the id as text, so another category is another load.
  const category = useLoaded(String(categoryId), () => loadCategory(categoryId));

  // While the parameter is set, the list isn't drawn. This effect chooses the customer's posts and
  // clears the parameter before the screen is painted, and the list then mounts afresh. Clearing
  // it also allows the same parameter to lead here a second time.
  useLayoutEffect(() => {
    if (!isLedToMyPosts) return;
    setShown({ filter: MY_POST, sort: RECENT });
    navigation.setParams({ _goToMyPost: false });
  }, [isLedToMyPosts, navigation]);

  // A pill gives only a filter, so the sort stays as it is; the sheet gives both.
  function show(filter: FilterName, sort = shown.sort) {
    // Where a guest comes back to after signing in. With _goToMyPost the effect above then opens
    // the posts that were asked for.
    const params = { [Params.CATEGORY_ID]: categoryId, _goToMyPost: true };
    const myPosts = { route: Routes.COMMUNITY__QUESTIONS_CATEGORIES, params };
    // Only the customer's own posts need a sign-in. When the guest is asked for one, neither
    // filter nor visit changes and the present list stays.
    if (filter === MY_POST && dispatch(askGuestToSignInAction(myPosts))) return;
    setShown({ filter, sort });
    // Raised even when the same filter is pressed again, so that a press on the chosen pill starts
    // the list anew.
    setVisit(visit + 1);
  }

  return (
    <ScreenContainer>
      {/* Who is led to their posts finds a list that begins anew. */}
      {!isLedToMyPosts && (
        <QuestionList
          categoryId={categoryId}
          contentContainerStyle={getContentContainerStyleWithAnchor(theme, width)}
          currentFilter={CATEGORY}
          header={
            <CategoryFeedHeader
              bookListName={BookEANListName.CATEGORY_ANSWERS + categoryId}
              categoryId={categoryId}
              filter={shown.filter}
              isLoading={category.data === undefined}
              toggleFilter={show}
              toggleSort={() => setIsSorting(true)}
            />
          }
          questionFilter={shown.filter}
          refreshHeader={category.retry}
          sort={shown.sort}
          visit={visit}
        />
      )}
      <Button
        isAnchor
        onPress={() => navigate(Routes.COMMUNITY__ASK, { [Params.CATEGORY_ID]: categoryId })}
        variant="contained"
      >
        Ask a Question
      </Button>
      <SortFilter
        currentFilter={shown.filter}
        currentSort={shown.sort}
        onClose={() => setIsSorting(false)}
        onlySort
        open={isSorting}
        toggleFilter={show}
      />
    </ScreenContainer>
  );
}
