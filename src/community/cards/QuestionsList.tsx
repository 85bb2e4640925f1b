/*
 * Hands question ids to ResultsList as rows, and passes its other props through ahead of ids and
 * renderRow, which therefore win.
 */
import { ResultsList, type ResultsListProps } from '../lists/ResultsList';
import type { Id } from '../records/ids';
import { RecommendationQuestionsItem } from './QuestionCard';

export const QuestionsList = ({ questionIds, ...list }: ResultsListProps & { questionIds: readonly Id[] }) => (
  <ResultsList {...list} ids={questionIds} renderRow={(id) => <RecommendationQuestionsItem questionId={id} />} />
);
