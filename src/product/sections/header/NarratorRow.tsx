/*
 * Puts the narrators of an audiobook into one centred text of at most two lines, each name a link
 * of its own. A press hands the narrator and the product's number to `openPerson`, which chooses
 * between a page about the person and a search for the name.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { openPerson } from './openPerson';

type NarratorRowProps = { book: Pick<BookModel, 'ean' | 'authors'> };

/** Who reads an audiobook aloud. */
export function NarratorRow({ book: { ean, authors } }: NarratorRowProps) {
  // The names are nested texts so that they wrap as one sentence: two narrators read "Narrated by
  // A, B", with the comma outside both links.
  return (
    <Text numberOfLines={2} style={styles.names}>
      <Text testID="narratorRow_narratedByText">Narrated by</Text>{' '}
      {authors.narrators.map((narrator, position) => (
        <Fragment key={narrator.name}>
          {position > 0 && ', '}
          <Text
            accessibilityRole="link"
            onPress={() => openPerson(narrator, { ean })}
            style={styles.link}
            testID={`narratorRow_name_${testIdOf(narrator.name)}`}
          >
            {narrator.name}
          </Text>
        </Fragment>
      ))}
    </Text>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  names: { ...typography.body2, color: palette.grey2, textAlign: 'center' },
  link: { color: palette.linkGreen },
});
