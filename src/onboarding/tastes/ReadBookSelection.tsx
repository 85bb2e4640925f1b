/*
 * Lets the customer search for books, mark those they like and go on once there are enough. The
 * screen holds no selection of its own: a press dispatches a change, and the selected EANs come
 * back from the store. Where the change goes depends on the session, to the reading status for
 * somebody signed in and to the onboarding list for a guest. Finishing marks the step as passed
 * and hands over to the next-step action.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getReadingListBooksSelector } from '#/catalog/readingListSelectors';
import { ReadingStatus } from '#/catalog/vocabulary';
import { hasBookResultsSelector } from '#/community/search/searchListings';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { pluralizeCount } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import { updateReadingStatusAction } from '#/library/readingStatus/updateReadingStatus';
import { SearchContainer } from '#/library/SearchContainer';
import { Button } from '#/ui/buttons/Button';
import { ProgressBar } from '#/ui/ProgressBar';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { navigateToNextOnboardingStepOrToHomeAction, ONBOARDING_MIN_READ_BOOKS_SELECTED } from '../nextStep';
import {
  addOnboardingBookAction,
  onboardingMovedPastBookSelectionAction,
  removeOnboardingBookAction,
} from '../onboardingState';

/** Asks which books the customer likes best. */
export function ReadBookSelection() {
  const { width } = useResponsiveDimensions();
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  // Decides whether the Done button is drawn at all, so a customer who has not searched yet sees
  // none.
  const hasResults = useSelector(hasBookResultsSelector);
  // The keys are taken outside the selector on purpose: Object.keys makes a new array on every
  // call, and useSelector would take that for a change after each action.
  const selectedEans = Object.keys(useSelector(onboardingBookListEansSelector));

  const toggle = (ean: string) => {
    const isSelected = selectedEans.includes(ean);
    // For somebody signed in, a null status takes the book off again; a guest has a separate
    // action for each direction.
    if (isSignedIn)
      dispatch(updateReadingStatusAction({ [ean]: { status: isSelected ? null : ReadingStatus.FINISHED } }));
    else dispatch(isSelected ? removeOnboardingBookAction(ean) : addOnboardingBookAction(ean));
  };
  // The next-step action reads the mark from the store. While it is missing, the books count as
  // still to be chosen, and the customer lands in the app without the screen that was waiting for
  // them.
  const finish = () => {
    dispatch(onboardingMovedPastBookSelectionAction());
    dispatch(navigateToNextOnboardingStepOrToHomeAction());
  };

  return (
    <ScreenContainer bottom>
      <StatusBar barStyle="dark-content" />
      <ProgressBar start="30%" end="60%" height={4} color={palette.gold} />
      <View style={[styles.head, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
        <Text accessibilityRole="header" style={styles.heading}>
          What are your favorite books?
        </Text>
        <Text style={styles.text}>The more books you add, the better our recommendations are for you!</Text>
      </View>
      <SearchContainer selectedEans={selectedEans} onSelectBook={toggle} />
      {hasResults && <DoneButton count={selectedEans.length} onPress={finish} />}
    </ScreenContainer>
  );
}

/**
 * Made once for the module, so every render passes the same selector function.
 */
const readingListSelector = getReadingListBooksSelector();
const onboardingBookListEansSelector = (state: RootState) =>
  readingListSelector(state, { status: ReadingStatus.FINISHED });

/**
 * With a minimum of 1, no books give a disabled button that reads Done; the first book enables it
 * and adds the count in brackets.
 */
function DoneButton({ count, onPress }: { count: number; onPress: () => void }) {
  const isEnough = count >= ONBOARDING_MIN_READ_BOOKS_SELECTED;
  return (
    <Button variant="contained" isAnchor disabled={!isEnough} onPress={onPress}>
      {isEnough ? `Done (${pluralizeCount(count, 'BOOK', 'BOOKS')})` : 'Done'}
    </Button>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  head: { gap: spacing(1), paddingTop: spacing(2) },
  heading: typography.heading2,
  text: { ...typography.body1, color: palette.grey2 },
});
