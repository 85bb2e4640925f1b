/*
 * Reads one question and its recent answers from the store and draws them inside PostCard, with
 * ways to the question, its asker and the answer form. Both exported items are the same private
 * card; they differ only in whether the asker sees the button for answering. Nothing is loaded
 * here, so the question must reach the store by another way before the card shows.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { pluralizeCount } from '#/core/text/text';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { UserIcon } from '../avatars/UserIcon';
import { useMyCommunityId } from '../me/useMyCommunityId';
import { questionSelector, recentAnswersSelector } from '../questions/selectors';
import type { Id } from '../records/ids';
import { BookList, extractBooksFromAnswer } from './BookList';
import { CardDivider, PostCard } from './PostCard';

/**
 * The type of the route's parameters is merged into the navigation module's interface here; at run
 * time this leaves nothing behind.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    /** The community's own page about a question. No navigator offers it yet, so nothing opens. */
    [Routes.COMMUNITY__QUESTION]: { questionId: string; title?: string };
  }
}

type QuestionItemProps = { questionId: Id; style?: StyleProp<ViewStyle> };
type QuestionCardProps = QuestionItemProps & { /** Who has asked isn't invited to answer. */ forOthersOnly?: boolean };

/** A question as the feeds show it. */
export const QuestionItem = (props: QuestionItemProps) => <QuestionCard {...props} />;

/** A question among a member's posts, or among the results of a search. */
export const RecommendationQuestionsItem = (props: QuestionItemProps) => <QuestionCard {...props} forOthersOnly />;

/** What was asked and by whom, and the books that came in reply. A question that isn't known takes no room. */
function QuestionCard({ questionId, style, forOthersOnly = false }: QuestionCardProps) {
  const question = useSelector((state: RootState) => questionSelector(state, { questionId }));
  // Passed uncalled, recentAnswersSelector is run by useState on the first render only, and what
  // it returns is kept as this card's own selector for as long as the card is mounted.
  const [recentAnswers] = useState(recentAnswersSelector);
  const answers = useSelector((state: RootState) => recentAnswers(state, { questionId }));
  const myId = useMyCommunityId();
  // Stands below the hooks, since React needs the same hooks to run on every render, whether or
  // not the question is known yet.
  if (!question) return null;

  // The default covers a missing count. With 0 the card invites the reader to be first, with 3 it
  // tells the number of answers.
  const { title, creator, communityId, answerCount = 0 } = question;
  // Together with forOthersOnly this hides the button; without forOthersOnly the asker can answer
  // their own question too.
  const isMine = creator.uid === myId;
  const asker = isMine ? 'Asked by You' : (creator.name ?? '');
  // Serves both the question page and the answer form. The id becomes text, because the route's
  // type asks for a string and an Id may be a number.
  const destination = { [Params.QUESTION_ID]: String(questionId), [Params.TITLE]: title };
  const openQuestion = () => navigate(Routes.COMMUNITY__QUESTION, destination);

  return (
    <PostCard categoryId={communityId} onPress={openQuestion} style={style}>
      <Touchable accessibilityHint="press to view recommendations" onPress={openQuestion}>
        <Text style={styles.title}>{title}</Text>
      </Touchable>
      <Touchable
        accessibilityLabel={`created by: ${asker}.`}
        onPress={() => navigate(Routes.PROFILE__MAIN, { [Params.YARNIX_MEMBER_UID]: creator.uid })}
        style={styles.asker}
      >
        <UserIcon userId={creator.uid} />
        <Text numberOfLines={1} style={styles.askerName}>
          {asker}
        </Text>
      </Touchable>
      <CardDivider />
      <Text style={styles.answers}>
        {answerCount > 0
          ? `${pluralizeCount(answerCount, 'answer', 'answers')} from readers`
          : 'Be the first to respond!'}
      </Text>
      <View style={styles.books}>
        <BookList answerCount={answerCount} books={extractBooksFromAnswer(answers)} />
      </View>
      {!(isMine && forOthersOnly) && (
        <Button
          accessibilityLabel="Add your recommendation"
          center
          linkGreen
          onPress={() => navigate(Routes.COMMUNITY__ANSWER, destination)}
          size="small"
        >
          Add your Recommendation
        </Button>
      )}
    </PostCard>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The card's gap is spacing(2), and the negative margin of books takes back the same amount above
 * and below the row.
 */
const styles = StyleSheet.create({
  title: { ...typography.heading2, color: palette.grey1, textAlign: 'center' },
  asker: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: spacing(1), maxWidth: '100%' },
  askerName: { ...typography.body2, flexShrink: 1, color: palette.grey2 },
  // The row of books keeps its own distances.
  books: { marginVertical: -spacing(2) },
  answers: { ...typography.body2, color: palette.grey3, textAlign: 'center' },
});
