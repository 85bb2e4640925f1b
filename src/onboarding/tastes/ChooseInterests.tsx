/*
 * Shows the categories of books as a list in which each can be switched on and off, with a button
 * below that leads into the app. The categories are fetched on arrival and come back through the
 * store, where the list reads them for itself. The selection lives in the screen's own state: it
 * goes down to the list as a prop, and a press comes back up as an id.
 */
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { InterestItem } from '#/community/categories/InterestItem';
import { communitiesInterestsListSelector, fetchCommunityInterestsAction } from '#/community/categories/interests';
import { isBusyMyInterestCommunities, myInterestCommunityIds } from '#/community/me/selectors';
import { themeColorOf } from '#/community/records/category';
import type { Id } from '#/community/records/ids';
import type { storeBackDoor } from '#/core/store/backDoor';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { ProgressBar } from '#/ui/ProgressBar';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ONBOARDING_MIN_INTERESTS_SELECTED } from '../nextStep';

/** Asks which kinds of books the customer likes. The choice stays on this screen. */
export function ChooseInterests() {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const favoriteIds = useSelector(myInterestCommunityIds);
  const isSaving = useSelector(isBusyMyInterestCommunities);
  // The ids from the store only fill the first render. If they change there later, the selection
  // does not follow, and what the customer has toggled since is not overwritten.
  const [selectedIds, setSelectedIds] = useState<readonly Id[]>(favoriteIds);

  // The store's dispatch keeps its identity, so this fetches once each time the screen is mounted
  // and not on every render.
  useEffect(() => {
    dispatch(fetchCommunityInterestsAction());
  }, [dispatch]);

  // Works on the latest ids instead of those of the last render, so two quick presses both count.
  // From [a, b], pressing a gives [b], and pressing it again gives [b, a]: an id that returns goes
  // to the end.
  const toggle = (id: Id) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((selected) => selected !== id) : [...ids, id]));

  return (
    <ScreenContainer bottom>
      <StatusBar barStyle="dark-content" />
      <ProgressBar start="0%" end="30%" height={4} color={palette.gold} />
      <ScrollContainer withAnchor>
        <Text accessibilityRole="header" style={styles.heading}>
          What are your interests?
        </Text>
        <Text style={styles.text}>Choose at least {ONBOARDING_MIN_INTERESTS_SELECTED} to get started.</Text>
        <CategoryList selectedIds={selectedIds} onPress={toggle} />
      </ScrollContainer>
      <Button variant="contained" isAnchor showSpinner={isSaving} onPress={() => navigate(Routes.APP)}>
        Done
      </Button>
    </ScreenContainer>
  );
}

/**
 * Subscribes to the categories here, so their arrival does not by itself render the screen around
 * the list again.
 */
function CategoryList({ selectedIds, onPress }: { selectedIds: readonly Id[]; onPress: (id: Id) => void }) {
  const categories = useSelector(communitiesInterestsListSelector);
  return (
    <View style={styles.list}>
      {categories.map((category) => (
        <InterestItem
          key={category.id}
          interestId={category.id}
          name={category.name}
          selected={selectedIds.includes(category.id)}
          themeColor={themeColorOf(category)}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

/**
 * The screen above can use these constants although they stand below it, because its body first
 * runs when the whole module has been evaluated.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: typography.heading2,
  text: { ...typography.body1, marginTop: spacing(1), marginBottom: spacing(3), color: palette.grey2 },
  list: { gap: spacing(2) },
});
