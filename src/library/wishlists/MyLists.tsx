/*
 * Shows the customer's wish lists with their count and a button for making a new one. The lists
 * come from the shared holder, which this screen asks to load but never writes to itself. What is
 * drawn follows from the loaded data alone; the screen keeps only whether the alert for a new list
 * is open.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import type { Routes } from '#/navigation/routes';
import { crashReporter } from '#/platform/crashReporter';
import { Button } from '#/ui/buttons/Button';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CreateNewListModal } from './add/CreateNewListModal';
import { loadWishLists, useWishListContext, wishListIdsSelector } from './WishListContext';
import { WishListOutlines, WishLists } from './WishLists';

declare module '#/navigation/routes' {
  interface RouteParams {
    /** The way back is called by the screen from which the customer came. */
    [Routes.WISHLIST__MY_LISTS]: { fromHomeScreen?: boolean };
  }
}

/** All wish lists of the customer. */
export function MyLists() {
  // Takes the whole load, as wishListIdsSelector expects the holder's shape. That selector builds
  // a new array on each call, so it is called while rendering; given to the hook, its result would
  // look changed every time.
  const wishList = useWishListContext((holder) => holder.wishList);
  // Undefined means not loaded yet, null that loading failed, and a Map, even an empty one, that
  // the lists are known.
  const lists = wishList.data;
  const [isCreating, setIsCreating] = useState(false);

  // The function is a module constant, so the hook gets the same one on every render.
  useUpToDate(loadWishLists);
  // The empty dependencies report the view once per mount, not on each render.
  useEffect(() => crashReporter.event('MyLists_VIEWED', {}), []);

  // The checks are strict because undefined and null need different views: outlines while waiting,
  // a retry after a failure. A Map of size 0 shows the placeholder, and WishLists then gets no
  // ids.
  return (
    <ScreenContainer style={styles.page}>
      <ScrollContainer withAnchor>
        <Text accessibilityRole="header" style={styles.heading} testID="wishlistpage_myListsHeader">
          My Lists
        </Text>
        <Text style={styles.count} testID="wishlistpage_wishlistCountText">
          {lists && pluralizeCount(lists.size, 'list', 'lists')}
        </Text>
        {lists === undefined && <WishListOutlines count={3} />}
        {lists === null && <LoadFailure onRetry={loadWishLists} title="Your lists couldn't be loaded." />}
        {lists?.size === 0 && (
          <EmptyListPlaceholder
            description="Create one, and fill it from any book's page."
            style={styles.nothing}
            title="You have no lists yet."
          />
        )}
        {lists && <WishLists listIds={wishListIdsSelector({ wishList })} />}
      </ScrollContainer>
      <Button
        isAnchor
        onPress={() => setIsCreating(true)}
        testID="wishlistpage_createNewListButton"
        variant="contained"
      >
        Create a new list
      </Button>
      <CreateNewListModal isOpen={isCreating} onDismiss={() => setIsCreating(false)} />
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The count has no text until the lists are there. Its minHeight keeps the row's place, so what
 * stands below doesn't jump when the number arrives.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: palette.lightGrey },
  heading: { ...typography.heading2, color: palette.grey1 },
  count: {
    ...typography.body2,
    minHeight: 20,
    marginTop: spacing(0.5),
    marginBottom: spacing(2),
    color: palette.grey3,
  },
  nothing: { justifyContent: 'center' },
});
