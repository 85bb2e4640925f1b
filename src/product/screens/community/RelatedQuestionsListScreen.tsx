/*
 * Lists the community questions in which a book was recommended. The ids of the questions are kept
 * here, while the book's title and authors are read from the store. Opening the screen dispatches
 * one action that brings the ids along with its result, and usePages turns that result into what
 * stands in an empty list.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { authorNames } from '#/catalog/contributors';
import { bookSelector } from '#/catalog/selectors';
import { fetchBookAndRelatedQuestionsAction } from '#/community/books/bookLoaders';
import { RelatedQuestionItem } from '#/community/cards/RelatedQuestionItem';
import { usePages } from '#/community/lists/usePages';
import { emptyList } from '#/core/fallbacks';
import { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import {
  CONTENT_HORIZONTAL_PADDING,
  CONTENT_VERTICAL_PADDING,
  getContentContainerStyle,
  useResponsiveDimensions,
} from '#/ui/theme/metrics';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__RELATED_QUESTIONS_LIST]: { ean: string };
  }
}

/** The questions of the reading community that were answered with a book. */
export function RelatedQuestionsListScreen() {
  const { ean } = useParams(Routes.PDP__RELATED_QUESTIONS_LIST);
  // The title falls back to an empty string, so the heading doesn't read "undefined" while the
  // store has no name for the book.
  const { name = '', authors } = useSelector((state: RootState) => bookSelector(state, { ean }));
  const [questionIds, setQuestionIds] = useState<readonly string[]>(emptyList);
  // There is no next loader, unlike in the list of readers: all ids come with the first answer.
  const pages = usePages(ean, {
    async first() {
      const related = await storeBackDoor.dispatch(fetchBookAndRelatedQuestionsAction(ean));
      // The ids are stored before the result is handed back, whatever that result is.
      setQuestionIds(related.questionIds);
      return related.result;
    },
    what: 'questions',
    nothing: { title: 'No questions yet', description: 'Nobody has recommended this book to other readers so far.' },
  });
  const { width } = useResponsiveDimensions();
  const writers = authorNames({ authors });
  // The position is part of each key so that a question listed twice doesn't give two equal keys:
  // "q7" at places 0 and 3 becomes "q70" and "q73". Each row gets just an id and has to find its
  // question by itself.
  return (
    <ScreenContainer>
      <HeaderBodyText
        body={`Related Questions that recommend ${name} by ${writers}`}
        header="Related Questions"
        style={{ marginTop: CONTENT_VERTICAL_PADDING, marginHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
      />
      <FlatList
        contentContainerStyle={[getContentContainerStyle(width), { gap: 18 }]}
        data={questionIds}
        keyExtractor={(id, position) => id + position}
        ListEmptyComponent={pages.empty}
        renderItem={({ item }) => <RelatedQuestionItem questionId={item} />}
      />
    </ScreenContainer>
  );
}
