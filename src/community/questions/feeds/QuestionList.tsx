/*
 * Shows posts in an endless list, drawn from a PostSource that tells how to select, load and name
 * them. QuestionList turns the filters, the category and the sort into such a source and picks the
 * card for questions; Posts does the drawing for whatever source it gets. The ids come from the
 * source's selector and the records from the store, while usePages supplies loading, refreshing,
 * and what stands in an empty list or at its end.
 */
import type { ComponentType, ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { theme } from '#/ui/theme/theme';
import { AnswerItem } from '../../cards/AnswerItem';
import { QuestionItem, RecommendationQuestionsItem } from '../../cards/QuestionCard';
import { usePages } from '../../lists/usePages';
import type { Id } from '../../records/ids';
import { type MemberPost, myPostType } from '../../records/memberPost';
import type { Question } from '../../records/question';
import { answersListSelector, questionsListSelector } from '../selectors';
import { categoryQuestionList, feedQuestionList, myPostList, type PostSource } from './postSources';
import { type FilterName, RecommendationFilterNames, type SortName } from './sorting';

type Choice = {
  /** Where one is: among the customer's posts, in a category, or in the feed of all. */
  currentFilter: FilterName;
  /** What is shown of a category. */
  questionFilter: FilterName;
  categoryId: Id;
  sort: SortName;
};

type ListProps = {
  /** Changes when the customer wants the list anew. */
  visit?: number;
  /** Stands above the first post. */
  header?: ReactElement;
  /**
   * Goes to usePages as refreshRest, beside the list's own first and next.
   */
  refreshHeader?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const { MY_POST, CATEGORY } = RecommendationFilterNames;

/**
 * The place is looked at first, and questionFilter counts only inside a category. With 'category'
 * and 'my_post' one gets the customer's posts in that category; with 'category' and
 * 'my_communities' its questions; with 'all' the general feed, whatever questionFilter says.
 */
function listOf({ currentFilter, questionFilter, categoryId, sort }: Choice) {
  if (currentFilter === MY_POST) return myPostList({ sort });
  if (currentFilter !== CATEGORY) return feedQuestionList(sort);
  return questionFilter === MY_POST
    ? myPostList({ sort, categoryId })
    : categoryQuestionList({ categoryId, sort, filter: questionFilter });
}

/** Questions, or the customer's own posts, page by page. */
export function QuestionList({ currentFilter, questionFilter, categoryId, sort, ...list }: Choice & ListProps) {
  // Either filter can ask for the customer's own posts, and these are shown with another card.
  const isMine = [currentFilter, questionFilter].includes(MY_POST);
  return (
    <Posts
      {...list}
      list={listOf({ currentFilter, questionFilter, categoryId, sort })}
      QuestionCard={isMine ? RecommendationQuestionsItem : QuestionItem}
    />
  );
}

type PostsProps = ListProps & {
  list: PostSource;
  QuestionCard: ComponentType<{ questionId: Id }>;
  AnswerCard?: ComponentType<{ answerId: Id }>;
};

/** Any list of posts, page by page. One that isn't known takes no room. */
export function Posts({
  list,
  QuestionCard,
  AnswerCard = AnswerItem,
  visit,
  header,
  refreshHeader,
  contentContainerStyle,
}: PostsProps) {
  const listed = useSelector(list.select);
  // Both record maps are watched as a whole, so that a post appears when its record arrives and
  // goes when the record is removed.
  const questions = useSelector(questionsListSelector);
  const answers = useSelector(answersListSelector);
  // The visit is part of the key, so raising it gives the same list a new one: 'recent 0' becomes
  // 'recent 1'.
  const pages = usePages(`${list.key} ${visit}`, { ...list, refreshRest: refreshHeader });

  // The type decides where to look: a question's id among the questions, every other among the
  // answers. The same number may stand for one of each, which is also why the list's keys begin
  // with the type.
  const isKnown = ({ type, referenceId }: MemberPost) =>
    (type === myPostType.QUESTION ? questions : answers)[referenceId] !== undefined;
  // Empty entries fall out first, then those without a record. From nothing, question 41 and a
  // post about an unloaded answer, only question 41 is left.
  const posts = listed.flatMap((entry) => (entry ? asPost(entry) : [])).filter(isKnown);
  return (
    <FlatList
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={posts}
      keyExtractor={({ type, referenceId }) => `${type}-${referenceId}`}
      ListEmptyComponent={pages.empty}
      ListFooterComponent={posts.length > 0 ? pages.footer : undefined}
      ListHeaderComponent={
        <>
          {header}
          {posts.length > 0 && pages.notice}
        </>
      }
      onEndReached={pages.onEndReached}
      refreshControl={<RefreshControl onRefresh={pages.onRefresh} refreshing={pages.isRefreshing} />}
      renderItem={({ item: { type, referenceId } }) =>
        type === myPostType.QUESTION ? <QuestionCard questionId={referenceId} /> : <AnswerCard answerId={referenceId} />
      }
    />
  );
}

/**
 * A source may list questions or posts. Only posts have a referenceId, so a question with id 41
 * becomes a post of type QUESTION with referenceId 41.
 */
const asPost = (entry: Question | MemberPost): MemberPost =>
  'referenceId' in entry ? entry : { type: myPostType.QUESTION, referenceId: entry.id };

const styles = StyleSheet.create({ content: { gap: theme.spacing(3) } });
