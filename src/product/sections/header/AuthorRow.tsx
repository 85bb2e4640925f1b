/*
 * Shows the line of names under a product's title, in a form chosen by SKU type. Things get their
 * publisher, which starts a search; films get directors and cast; all else gets its contributors.
 * The latter two share `Row`, which keeps the names to one line and can add an arrow that
 * navigates to the full list. `isDisabled` runs through all of them and removes the links as well
 * as the centred look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { Person } from '#/catalog/contributors';
import { productTypes } from '#/catalog/vocabulary';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { ContributorSection } from '#/product/rules/credits';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { openPerson, searchFor } from './openPerson';
import { PeopleText } from './PeopleText';

type AuthorRowProps = {
  book: Pick<BookModel, 'ean' | 'name' | 'skuType' | 'authors' | 'publisher'>;
  /** The names are plain text at the left. */
  isDisabled?: boolean;
};

/** Who made a product: its authors, a film's directors and cast, or the maker of a thing. */
export function AuthorRow({ book, isDisabled = false }: AuthorRowProps) {
  // Passing `isDisabled` on with its default filled in is what lets the inner rows require it,
  // through `Required` in `RowProps`.
  if (book.skuType === productTypes.OTHER_NON_DIGITAL) return <MakerRow {...{ book, isDisabled }} />;
  if (book.skuType === productTypes.MOVIE) return <FilmRow {...{ book, isDisabled }} />;
  return <ContributorsRow {...{ book, isDisabled }} />;
}

type RowProps = Required<AuthorRowProps>;

function MakerRow({ book: { publisher = '' }, isDisabled }: RowProps) {
  // Without a publisher there is no row at all, so no empty link is left to press.
  if (!publisher) return null;
  return (
    <Text
      accessibilityRole={isDisabled ? undefined : 'link'}
      onPress={isDisabled ? undefined : () => searchFor(publisher)}
      style={[styles.names, isDisabled ? styles.plain : styles.link]}
      testID={`authorRow_publisherText_${testIdOf(publisher)}`}
    >
      {publisher}
    </Text>
  );
}

function FilmRow({ book, isDisabled }: RowProps) {
  const { directors, cast } = book.authors;
  const directorsLabel = directors.length > 1 ? 'Directors' : 'Director';
  // An undefined handler is how `PeopleText` is told that the names lead nowhere.
  const openName = isDisabled ? undefined : opensPage(book);
  // These sections are for the screen behind the arrow; the line itself writes its labels
  // separately below.
  const sections = [
    { title: directorsLabel, data: directors },
    { title: ' Cast', data: cast },
  ];
  // With director A and cast B, the active line reads "Director: A Cast: B" and the disabled one
  // "A, B". The space before "Cast" parts the groups in the first, and the comma does so in the
  // second only when both groups have people. The arrow shows from one name on, but not when
  // disabled.
  return (
    <Row
      book={book}
      isDisabled={isDisabled}
      kind="directorsAndCast"
      more={!isDisabled && directors.length + cast.length > 0 ? sections : undefined}
      moreIds={['button', 'buttonImage']}
    >
      {!isDisabled && directors.length > 0 && `${directorsLabel}: `}
      <PeopleText onPress={openName} people={directors} />
      {isDisabled && directors.length > 0 && cast.length > 0 && ', '}
      {!isDisabled && cast.length > 0 && ' Cast: '}
      <PeopleText onPress={openName} people={cast} />
    </Row>
  );
}

function ContributorsRow({ book, isDisabled }: RowProps) {
  const { contributors } = book.authors;
  // This leaves out the whole row, arrow included, when nobody is credited.
  if (contributors.length === 0) return null;
  // The arrow needs at least two contributors and, unlike in a film's row, stays when the names
  // are disabled. The empty title is there because the list is one group with no heading.
  return (
    <Row
      book={book}
      isDisabled={isDisabled}
      kind="contributors"
      more={contributors.length > 1 ? [{ title: '', data: contributors }] : undefined}
      // Those who test the app know the second one by this spelling.
      moreIds={['contributorsButton', 'contributorsButtonImagw']}
    >
      <PeopleText onPress={isDisabled ? undefined : opensPage(book)} people={contributors} />
    </Row>
  );
}

/**
 * Takes the book first and returns the handler for a person, so one call per row serves all its
 * names. The EAN and name travel along to `openPerson` as the product the person was reached from.
 */
const opensPage =
  ({ ean, name }: RowProps['book']) =>
  (person: Person) =>
    openPerson(person, { ean, productName: name });

type NamesRowProps = RowProps & {
  /**
   * Becomes part of the test id of the names, so renaming a kind changes that id.
   */
  kind: 'directorsAndCast' | 'contributors';
  /** All names, for the screen that the arrow opens. */
  more?: ContributorSection[];
  /** What test ids call the arrow and its picture. */
  moreIds: [button: string, picture: string];
  /**
   * Rendered inside a `Text`, which is why bare strings such as labels and commas may stand among
   * the names.
   */
  children: ReactNode;
};

/** One line of names, with an arrow to the screen that lists them all. */
function Row({ book: { name }, isDisabled, kind, more, moreIds, children }: NamesRowProps) {
  // The product's name, not its EAN, ends each test id in this row.
  const id = testIdOf(name);
  return (
    <View style={[styles.row, isDisabled && styles.left]} testID={`authorRow_${id}`}>
      <Text numberOfLines={1} style={[styles.names, isDisabled && styles.plain]} testID={`authorRow_${kind}_${id}`}>
        {children}
      </Text>
      {more && (
        <Touchable
          accessibilityLabel="All contributors"
          hitSlop={12}
          onPress={() => navigate(Routes.PDP__CONTRIBUTORS, { data: more, title: 'Contributors', productName: name })}
          testID={`authorRow_${moreIds[0]}_${id}`}
        >
          <Icon
            color={theme.palette.linkGreen}
            size={20}
            source={icons.arrowRight}
            testID={`authorRow_${moreIds[1]}_${id}`}
          />
        </Touchable>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * `flexShrink` on the names lets a long line give way and be cut off, so the arrow beside it keeps
 * its place. `plain` and `link` come after `names` in the style arrays and override its colour.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
  },
  left: { justifyContent: 'flex-start' },
  names: { ...typography.body1, flexShrink: 1, color: palette.grey2, textAlign: 'center' },
  plain: { ...typography.body2, color: palette.grey3, textAlign: 'left' },
  link: { color: palette.linkGreen },
});
