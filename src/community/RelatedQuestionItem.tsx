/*
 * Shows a question as a card with its title, its author and the number of answers. Only the id is
 * passed in; the question itself is read from the store, so the card appears or changes when the
 * store does. Pressing the card opens the question, while pressing the author's name opens their
 * profile.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { pluralizeCount } from '#/core/text/text';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { MemberName } from './MemberName';

/** A question of the reading community. One that isn't known takes no room. */
export function RelatedQuestionItem({ questionId }: { questionId: string }) {
  const question = useSelector(({ communities }: RootState) => communities.questions[questionId]);
  // The id may be known before its question is in the store. This check must come before the title
  // and the creator are read.
  if (!question) return null;
  return (
    <Touchable
      onPress={() => push(Routes.COMMUNITY__QUESTION, { [Params.QUESTION_ID]: questionId })}
      style={styles.card}
    >
      <Text style={styles.title}>{question.title}</Text>
      <MemberName size={32} uid={question.creator.uid} />
      <Text style={styles.answers}>{pluralizeCount(question.answerCount, 'answer', 'answers')} from readers</Text>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The card spaces its children by `gap`, so an author who isn't known leaves no hole.
 */
const styles = StyleSheet.create({
  card: { gap: spacing(1.5), padding: spacing(2), borderWidth: 1, borderRadius: 4, borderColor: palette.grey5 },
  title: { ...typography.heading3, color: palette.grey1 },
  answers: { ...typography.body2, color: palette.grey3 },
});
