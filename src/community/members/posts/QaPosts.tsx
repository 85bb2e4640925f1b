/*
 * Shows a member's questions and answers as one sortable list, or the customer's own when the
 * route names no member. The chosen order is state of the screen, because both the header, which
 * changes it, and the list source, which is built from it, depend on it. Each answer card looks up
 * its own creator in the store, so the list hands it no more than an id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { Text } from '#/ui/text/Text';
import { getContentContainerStyle, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { AnswerItem } from '../../cards/AnswerItem';
import { RelatedQuestionItem } from '../../cards/RelatedQuestionItem';
import { useMyCommunityId } from '../../me/useMyCommunityId';
import { memberPostList } from '../../questions/feeds/postSources';
import { Posts } from '../../questions/feeds/QuestionList';
import { SortFilter } from '../../questions/feeds/SortFilter';
import { RecommendationSortNames, type SortName } from '../../questions/feeds/sorting';
import { answerSelector } from '../../questions/selectors';
import type { Id } from '../../records/ids';
import { MemberName } from '../MemberName';

/**
 * Declaration merging adds this screen's parameters to the app's shared route map, which is what
 * gives the `useParams` call below its types.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    /** Without a member, the customer sees their own posts. */
    [Routes.PROFILE__QA_POSTS]: { yarnix_member_uid?: string; totalQuestions?: number };
  }
}

/** What a member has asked, answered and agreed with. */
export function QaPosts() {
  // The total comes from whoever opens the screen and not from the loaded list, so it stays the
  // same while pages arrive. Without it the header counts 0 and the sort button is disabled.
  const { yarnix_member_uid: uid, totalQuestions = 0 } = useParams(Routes.PROFILE__QA_POSTS);
  const [sort, setSort] = useState<SortName>(RecommendationSortNames.RECENT);
  const { width } = useResponsiveDimensions();
  return (
    <ScreenContainer>
      <Posts
        AnswerCard={SignedAnswer}
        contentContainerStyle={getContentContainerStyle(width)}
        header={<QaListHeader onChangeSort={setSort} sort={sort} totalPosts={totalQuestions} />}
        list={memberPostList({ uid, sort })}
        QuestionCard={RelatedQuestionItem}
      />
    </ScreenContainer>
  );
}

/** The member may have given the answer, or only agreed with it. */
function SignedAnswer({ answerId }: { answerId: Id }) {
  // Gives undefined while the store doesn't hold the answer, and the card is then drawn without a
  // name.
  const creator = useSelector((state: RootState) => answerSelector(state, { answerId })?.creator);
  // If neither the answer nor the customer's id is known, undefined equals undefined and this is
  // true. That does no harm, as the name below also needs a creator.
  const isMine = useMyCommunityId() === creator?.uid;
  return (
    <AnswerItem answerId={answerId}>
      {creator && !isMine && <MemberName {...creator} size="md" style={styles.creator} />}
    </AnswerItem>
  );
}

type QaListHeaderProps = { totalPosts: number; sort: SortName; onChangeSort: (sort: SortName) => void };

function QaListHeader({ totalPosts, sort, onChangeSort }: QaListHeaderProps) {
  // Only whether the sorting panel is open is kept here. The choice itself goes up through
  // `onChangeSort`, so the list is rebuilt with it.
  const [isSorting, setIsSorting] = useState(false);
  return (
    <>
      <HeaderBodyText header="Questions & Answers" />
      <View style={styles.row}>
        <Button accessibilityLabel="Sort" disabled={totalPosts < 1} icon onPress={() => setIsSorting(true)}>
          <Icon source={icons.sort} />
        </Button>
        <Text style={styles.count}>{totalPosts} questions and answers</Text>
      </View>
      <SortFilter
        currentSort={sort}
        onClose={() => setIsSorting(false)}
        onlySort
        open={isSorting}
        toggleFilter={(_, chosen) => onChangeSort(chosen)}
      />
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  creator: { alignSelf: 'center', maxWidth: '100%' },
  count: { ...typography.body2, color: palette.grey3 },
});
