import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { Person } from '#/catalog/contributors';
import { convertForeignLanguageString } from '#/core/text/text';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type PeopleTextProps = {
  people: readonly Person[];
  /** Without it the names are plain text. */
  onPress?: (person: Person) => void;
};

/** Names, separated by commas. Stands inside a `Text`. */
export const PeopleText = ({ people, onPress }: PeopleTextProps) =>
  people.map((person, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the names never change places
    <Fragment key={position}>
      {position > 0 && ', '}
      <Text
        accessibilityRole={onPress && 'link'}
        onPress={onPress && (() => onPress(person))}
        style={onPress && styles.link}
        testID={`authorRow_contributorsText_${testIdOf(person.name ?? '')}`}
      >
        {convertForeignLanguageString(person.name)}
      </Text>
    </Fragment>
  ));

const styles = StyleSheet.create({ link: { color: theme.palette.linkGreen } });
