/*
 * Draws a shorter question card from the store: category, title, asker and number of answers,
 * without the books or a button for answering. Pressing the card or its title runs the same
 * openQuestion. It only reads, so the question must already be in the store to appear.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { pluralizeCount } from '#/core/text/text';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { MemberName } from '../members/MemberName';
import { questionSelector } from '../questions/selectors';
import type { Id } from '../records/ids';
import { CardDivider, PostCard } from './PostCard';

/** A question in brief. One that isn't known takes no room. */
export function RelatedQuestionItem({ questionId }: { questionId: Id }) {
  const question = useSelector((state: RootState) => questionSelector(state, { questionId }));
  // Must follow useSelector, so that the hook also runs while the question is unknown.
  if (!question) return null;
  // A missing count is read as 0, and the line below the divider is still shown then.
  const { communityId, title, creator, answerCount = 0 } = question;
  // Sends no title, which the route's parameters leave optional.
  const openQuestion = () => navigate(Routes.COMMUNITY__QUESTION, { [Params.QUESTION_ID]: String(questionId) });
  return (
    <PostCard categoryId={communityId} onPress={openQuestion}>
      <Touchable onPress={openQuestion}>
        <Text style={styles.title}>{title}</Text>
      </Touchable>
      <MemberName {...creator} size="md" style={styles.asker} />
      <CardDivider />
      <Text style={styles.answers}>{pluralizeCount(answerCount, 'answer', 'answers')} from readers</Text>
    </PostCard>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading3, color: palette.grey1, textAlign: 'center' },
  asker: { alignSelf: 'center', maxWidth: '100%' },
  answers: { ...typography.body2, color: palette.grey3, textAlign: 'center' },
});
