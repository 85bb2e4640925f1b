/*
 * Shows a question's books as a centred carousel of covers, or a narrow gap when there are no
 * answers. The helper at the end turns answers into the list of books it takes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '#/ui/theme/theme';
import type { Answer } from '../records/answer';
import { Carousel } from './Carousel';

type BookListProps = {
  /**
   * Decides alone whether covers appear: zero or missing gives the gap, even if `books` isn't
   * empty.
   */
  answerCount?: number;
  books: readonly ({ ean: string; name?: string } | string)[];
  style?: StyleProp<ViewStyle>;
};

/** The covers of the books with which a question was answered last. */
export const BookList = ({ answerCount, books, style }: BookListProps) =>
  answerCount ? (
    <View style={[styles.row, style]}>
      <Carousel
        bookMaxHeight={theme.spacing(13)}
        bookMaxWidth={theme.spacing(9)}
        bookOrEanList={books}
        contentContainerStyle={styles.books}
        leftPadTypeTablet="book-width"
        rightPadTypeTablet="book-width"
      />
    </View>
  ) : (
    <View style={styles.none} />
  );

/**
 * Answers without a product drop out, as an empty array adds nothing: three answers, one of them
 * without a book, give two. Order and repeated books are kept.
 */
export const extractBooksFromAnswer = (answers: readonly Answer[]) => answers.flatMap(({ product }) => product ?? []);

const { spacing } = theme;

const styles = StyleSheet.create({
  row: { paddingTop: spacing(4), paddingBottom: spacing(3) },
  books: { flexGrow: 1, justifyContent: 'center' },
  none: { height: spacing(2) },
});
