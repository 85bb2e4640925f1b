/*
 * Renders one `AnswerItem` per id in a `ResultsList`, whose `ids` and `renderRow` are set here.
 */
import { ResultsList, type ResultsListProps } from '../lists/ResultsList';
import type { Id } from '../records/ids';
import { AnswerItem } from './AnswerItem';

export const AnswersList = ({ answerIds, ...list }: ResultsListProps & { answerIds: readonly Id[] }) => (
  <ResultsList {...list} ids={answerIds} renderRow={(id) => <AnswerItem answerId={id} />} />
);
