/*
 * Lets a reader recommend a book as the answer to the question named in the route. The finder
 * hands the chosen EAN to recommend, which waits for postAnswerAction before it touches the
 * screen. A posted book is marked as done in local state, thanked for in a toast and followed by
 * the comment screen, while a failure leaves the finder as it was. The submit button keeps its own
 * busy state and is told from outside when its book is done.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast, showSimpleToastMessage } from '#/ui/toasts/toasts';
import type { Id } from '../../records/ids';
import { BookFinder } from '../../search/BookFinder';
import { questionSelector } from '../selectors';
import { postAnswerAction } from './answer';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__ANSWER]: { questionId?: Id /** What was asked. */; title?: string };
  }
}

/** Answers a question with a book. */
export function AnswerRecommendationScreen() {
  const { questionId = '' } = useParams(Routes.COMMUNITY__ANSWER);
  // The question may not be in the store; the header then gets no title, and posting still works,
  // as it needs just the id.
  const question = useSelector((state: RootState) => questionSelector(state, { questionId }));
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const navigation = useNavigation();
  const toast = useToast();
  // EANs posted since this screen was mounted. They live in the component, so a new mount starts
  // with none marked.
  const [recommendedEans, setRecommendedEans] = useState<readonly string[]>([]);

  async function recommend(ean: string) {
    if (!questionId) return false;
    const result = await dispatch(postAnswerAction(questionId, ean));
    // The two shapes of the result are told apart by the presence of answerId. A failure may come
    // without a problem, as for a book that isn't in the store, and then no toast appears.
    if (!('answerId' in result)) {
      if (result.problem) showErrorToast(result.problem, toast);
      return false;
    }
    // The updater form adds to the latest list. If two books are posted at once, both stay marked,
    // where a list captured before the await would lose the first.
    setRecommendedEans((eans) => [...eans, ean]);
    showSimpleToastMessage('Thank you! Your recommendation has been posted.', toast);
    // The reader may have left while the post was under way, and is then not pulled to another
    // screen.
    if (navigation.isFocused()) navigate(Routes.COMMUNITY__COMMENT, { ...result, questionId, ean, _posting: true });
    return true;
  }

  return (
    <ScreenContainer>
      <AnswerQuestionHeader questionTitle={question?.title} />
      <BookFinder ActionComponent={SubmitRecommendationButton} doneEans={recommendedEans} onAction={recommend} />
    </ScreenContainer>
  );
}

export function AnswerQuestionHeader({ questionTitle }: { questionTitle?: string }) {
  const { width } = useResponsiveDimensions();
  return (
    <View style={[styles.header, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
      <HeaderBodyText body={questionTitle} header="Add your recommendation" />
      <Text style={styles.hint}>Find your book by using the search box below.</Text>
    </View>
  );
}

type SubmitRecommendationButtonProps = { isAddedOverride?: boolean; onPress?: () => unknown };

/** Stands by a book: recommends it. */
export function SubmitRecommendationButton({ isAddedOverride: isDone, onPress }: SubmitRecommendationButtonProps) {
  // Each button has its own busy state, so the spinner shows on the book being posted and not on
  // its neighbours. The async wrapper below gives run a promise even when onPress is missing.
  const { isBusy, run } = useBusy();
  return (
    <Button
      disabled={isDone}
      onPress={() => run(async () => onPress?.())}
      showSpinner={isBusy}
      size="small"
      style={styles.submit}
      variant="contained"
    >
      {isDone ? 'Submitted' : 'Submit'}
    </Button>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing(1), paddingTop: spacing(2) },
  hint: { ...typography.body2, color: palette.grey2 },
  submit: { paddingHorizontal: spacing(2), paddingVertical: spacing(1) },
});
