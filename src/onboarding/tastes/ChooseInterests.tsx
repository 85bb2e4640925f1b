import { useEffect, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { InterestItem } from '#/community/InterestItem';
import { communitiesInterestsListSelector, fetchCommunityInterestsAction } from '#/community/interests';
import { isBusyMyInterestCommunities, myInterestCommunityIds } from '#/core/selectors/profile';
import type { storeBackDoor } from '#/core/store/backDoor';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { ProgressBar } from '#/ui/ProgressBar';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ONBOARDING_MIN_INTERESTS_SELECTED } from '../nextStep';

/** Asks which kinds of books the customer likes. The choice stays on this screen. */
export function ChooseInterests() {
  const { palette, spacing, typography } = useTheme();
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const favoriteIds = useSelector(myInterestCommunityIds);
  const isSaving = useSelector(isBusyMyInterestCommunities);
  const [selectedIds, setSelectedIds] = useState<string[]>(favoriteIds);

  useEffect(() => {
    dispatch(fetchCommunityInterestsAction());
  }, [dispatch]);

  const toggle = (id: string) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((selected) => selected !== id) : [...ids, id]));

  return (
    <ScreenContainer bottom>
      <StatusBar barStyle="dark-content" />
      <ProgressBar start="0%" end="30%" height={4} color={palette.gold} />
      <ScrollContainer withAnchor>
        <Text accessibilityRole="header" style={typography.heading2}>
          What are your interests?
        </Text>
        <Text style={[typography.body1, { color: palette.grey2, marginTop: spacing(1), marginBottom: spacing(3) }]}>
          Choose at least {ONBOARDING_MIN_INTERESTS_SELECTED} to get started.
        </Text>
        <CategoryList selectedIds={selectedIds} onPress={toggle} />
      </ScrollContainer>
      <Button variant="contained" isAnchor showSpinner={isSaving} onPress={() => navigate(Routes.APP)}>
        Done
      </Button>
    </ScreenContainer>
  );
}

function CategoryList({ selectedIds, onPress }: { selectedIds: string[]; onPress: (id: string) => void }) {
  const { spacing } = useTheme();
  const categories = useSelector(communitiesInterestsListSelector);
  return (
    <View style={{ gap: spacing(2) }}>
      {categories.map(({ id, name, customAttributes }) => (
        <InterestItem
          key={id}
          interestId={id}
          name={name}
          selected={selectedIds.includes(id)}
          themeColor={`#${customAttributes.themeColor}`}
          onPress={onPress}
        />
      ))}
    </View>
  );
}
