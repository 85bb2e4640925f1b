/*
 * Shows the form in which a reader writes a question for one category, and posts it. Whether there
 * is unsaved text steers all ways out: the header's way back and the phone's back button open the
 * discard dialog, and the swipe gesture is switched off. Posting runs through
 * askRecommendationAction. A problem leaves the text in place for another try, while success takes
 * the reader back to the category page.
 */
import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import { Params, Routes } from '#/navigation/routes';
import { goBack } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { backButton } from '#/platform/backButton';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { TextField } from '#/ui/fields/TextField';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { fetchCommunityInterestsAction } from '../../categories/interests';
import type { Id } from '../../records/ids';
import { askRecommendationAction } from './ask';
import { DiscardQuestionModal } from './DiscardQuestionModal';

declare module '#/navigation/routes' {
  interface RouteParams {
    /**
     * The screen that opens the form gives categoryId; handleOpenModal is put in by the form
     * itself through setParams, so it is absent until the first effect has run.
     */
    [Routes.COMMUNITY__ASK]: {
      categoryId?: Id;
      /** What the header's way back does. */
      handleOpenModal?: () => void;
    };
  }
}

/**
 * The field's limit and the counter below it share this number, so that they can't disagree.
 */
const MAX_LENGTH = 175;

/** Asks the readers of one category what to read. */
export function AskRecommendationScreen() {
  const { categoryId } = useParams(Routes.COMMUNITY__ASK);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const toast = useToast();
  const { isBusy, run } = useBusy();
  const [title, setTitle] = useState('');
  const [showModal, setShowModal] = useState(false);
  // This value renders the screen again when the focus changes, which the effects below need. In
  // post, navigation.isFocused() is asked instead, because a value from the render would be out of
  // date after the await.
  const isFocused = useIsFocused();
  // What is on its way can't be discarded any more.
  const isUnsaved = title !== '' && !isBusy;

  // The header keeps the function it got at the start, yet leave sees the current isUnsaved. An
  // ordinary closure would remember the empty title of the first render and go back without
  // asking.
  const leave = useEffectEvent(() => (isUnsaved ? setShowModal(true) : goBack()));
  useEffect(() => {
    dispatch(fetchCommunityInterestsAction());
    navigation.setParams({ handleOpenModal: () => leave() });
  }, [dispatch, navigation]);
  // The phone's own ways back would take the text along without a word.
  const isAtRisk = isUnsaved && isFocused && !showModal;
  // What cover returns becomes the effect's cleanup. It runs when the text is emptied, posting
  // starts, the focus goes or the dialog opens.
  useEffect(() => (isAtRisk ? backButton.cover(() => setShowModal(true)) : undefined), [isAtRisk]);
  // Undefined, rather than true, leaves the gesture to the navigator's default once nothing is at
  // risk.
  useEffect(() => navigation.setOptions({ gestureEnabled: isUnsaved ? false : undefined }), [isUnsaved, navigation]);

  async function post() {
    // The button is disabled in this case as well; the check also tells TypeScript that the id is
    // there.
    if (!categoryId) return;
    const problem = await dispatch(askRecommendationAction(categoryId, title));
    if (problem) return showErrorToast(problem, toast);
    // Who has gone elsewhere meanwhile stays there, and doesn't find the question waiting to be posted again.
    if (!navigation.isFocused()) return setTitle('');
    // The form gives way to the page from which it was opened.
    const category = { [Params.CATEGORY_ID]: categoryId, _goToMyPost: true };
    // popTo returns to the category page and drops the form from the stack, so going back later
    // doesn't open it again.
    navigation.dispatch(StackActions.popTo(Routes.COMMUNITY__QUESTIONS_CATEGORIES, category));
  }

  return (
    <ScreenContainer>
      <ScrollContainer withAnchor>
        <HeaderBodyText
          body="Ask members of the community what they recommend. Or start a conversation based on what you already like."
          header="Ask a question"
          style={styles.heading}
        />
        <TextField
          label="Type your question"
          maxLength={MAX_LENGTH}
          numberOfLines={4}
          onChange={setTitle}
          value={title}
        />
        <Text style={styles.counter}>
          {title.length} / {MAX_LENGTH}
        </Text>
      </ScrollContainer>
      <Button
        disabled={!categoryId || title === ''}
        isAnchor
        onPress={() => run(post)}
        showSpinner={isBusy}
        variant="contained"
      >
        Post Question
      </Button>
      <DiscardQuestionModal
        cancel={() => setShowModal(false)}
        discard={() => {
          // Calls goBack directly and not leave: the title is still there at this point, so leave
          // would open the dialog again.
          setShowModal(false);
          goBack();
        }}
        open={showModal}
      />
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: { marginBottom: spacing(3) },
  counter: { ...typography.body2, color: palette.grey3, marginTop: spacing(0.5), textAlign: 'right' },
});
