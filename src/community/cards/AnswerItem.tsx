/*
 * Shows one answer as a card: the question's text, the recommended book, who recommended it and,
 * if the question is in the store, its number of answers. Everything is selected from the store by
 * the answer's id, so the card fills in or changes as the store does. The member's own answers
 * carry a note in place of the agree button and the photos of those who agree.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { authorNames } from '#/catalog/contributors';
import type { RootState } from '#/core/store/rootState';
import { pluralizeCount } from '#/core/text/text';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { UserIcon } from '../avatars/UserIcon';
import { UserIconList } from '../avatars/UserIconList';
import { isMyAgreedAnswerSelector } from '../me/selectors';
import { useMyCommunityId } from '../me/useMyCommunityId';
import { answerSelector, questionFromAnswerSelector } from '../questions/selectors';
import type { Id } from '../records/ids';
import { AgreeButton } from './AgreeButton';
import { agreementWith } from './agreement';
import { CardDivider, PostCard } from './PostCard';

/**
 * Extends the shared table of route parameters, so the `navigate` call below is checked against
 * the ids this page takes.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    /** The community's own page about a recommended book. No navigator offers it yet, so nothing opens. */
    [Routes.COMMUNITY__COMMENT]: { answerId: Id; ean: string; questionId?: Id; _posting?: true };
  }
}

type AnswerItemProps = PropsWithChildren<{ answerId: Id; style?: StyleProp<ViewStyle> }>;

/** The book that a member recommends for a question. An answer that isn't known, or has no book, takes no room. */
export function AnswerItem({ answerId, style, children }: AnswerItemProps) {
  const answer = useSelector((state: RootState) => answerSelector(state, { answerId }));
  const question = useSelector((state: RootState) => questionFromAnswerSelector(state, { answerId }));
  // Runs before it is known whether there is an answer, because hooks must be called in the same
  // order in every render. The fallback id only keeps the call valid; the early return comes after
  // the last hook.
  const isAgreed = useSelector((state: RootState) => isMyAgreedAnswerSelector(state, { answerId: answer?.id ?? '' }));
  const myId = useMyCommunityId();
  // From here on both the answer and its product exist, so the code below reads them without
  // further checks.
  if (!answer?.product) return null;

  const { product, creator, communityId } = answer;
  // Shared by the card and the question's text, so pressing either leads to the same place.
  const openAnswer = () =>
    navigate(Routes.COMMUNITY__COMMENT, { [Params.ANSWER_ID]: answerId, [Params.EAN]: product.ean });

  // For other members' answers, `agreementWith` is spread last into the photo list, so what it
  // returns wins over the props before it. One photo is allowed there: with three ids and a count
  // of 3, it carries "+2". The question comes from its own selector and may be missing; divider
  // and count are then left out, while the text above them comes from the answer itself.
  return (
    <PostCard categoryId={communityId} onPress={openAnswer} style={style}>
      <Touchable onPress={openAnswer}>
        <Text style={styles.question}>{answer.question}</Text>
      </Touchable>
      <View style={styles.recommendation}>
        <BookImage bookOrEan={product} maxHeight={theme.spacing(13)} maxWidth={theme.spacing(9)} />
        <View style={styles.book}>
          <Text style={styles.name}>{product.name}</Text>
          <Text style={styles.authors}>{authorNames(product)}</Text>
          <View style={styles.members}>
            {creator.uid === myId ? (
              <>
                <UserIcon userId={creator.uid} />
                <Text style={styles.authors}>Submitted by You</Text>
              </>
            ) : (
              <>
                <AgreeButton answerId={answer.id} />
                <UserIconList
                  canShowHowManyIcons={1}
                  onPress={() =>
                    navigate(Routes.COMMUNITY__RECOMMENDED_USER, {
                      [Params.ANSWER_ID]: answer.id,
                      [Params.TITLE]: question?.title,
                    })
                  }
                  {...agreementWith(answer, { myId, isAgreed })}
                />
              </>
            )}
          </View>
        </View>
      </View>
      {children}
      {question && (
        <>
          <CardDivider />
          <Text style={styles.count}>{pluralizeCount(question.answerCount ?? 0, 'Answer', 'Answers')}</Text>
        </>
      )}
    </PostCard>
  );
}

/**
 * Has to stand before the styles, which are built as the module loads; the component reads them
 * later, when it renders.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  question: { ...typography.heading3, color: palette.grey1, textAlign: 'center' },
  recommendation: { flexDirection: 'row', gap: spacing(2) },
  book: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  authors: { ...typography.body2, color: palette.grey3 },
  members: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: spacing(1.5), marginTop: spacing(1) },
  count: { ...typography.body2, color: palette.grey3, textAlign: 'center' },
});
