/*
 * Lists a product's contributors in sections, each name a link. A press leads either to the
 * person's own page or to a search for their works, depending on hasOwnPage. The title parameter
 * does more than head the list: it also decides whether the screen behaves as album credits, which
 * changes the spacing of roles and the search parameters.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import type { Contributor } from '#/catalog/productRecord';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import type { ContributorSection } from '#/product/rules/credits';
import { searchKeyIn } from '#/product/rules/searchKey';
import { hasOwnPage } from '#/product/sections/header/openPerson';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { getContentContainerStyle, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { useNameForBackButton } from './useNameForBackButton';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__CONTRIBUTORS]: {
      /**
       * A section may come with a blank title or without people; both cases are handled where the
       * list is drawn.
       */
      data: ContributorSection[];
      title: string;
      /** The product's number, from its page. */
      curResult?: string;
      productName?: string;
      /**
       * Set by this screen through useNameForBackButton, not by whoever opens it.
       */
      _authorName?: string;
    };
  }
}

/** Everybody who had a part in a product. */
export function ContributorsScreen() {
  const { data, title, curResult } = useParams(Routes.PDP__CONTRIBUTORS);
  const nameScreen = useNameForBackButton();
  const { width } = useResponsiveDimensions();
  // Compared before trimming, so the caller must pass exactly this wording. Any other title gives
  // the layout and the search of a non-album product.
  const isAlbum = title === 'Album Credits';

  function open(person: Contributor) {
    // Returns before the screen is named, because the name is meant for the search results only.
    if (hasOwnPage(person)) return navigate(Routes.PDP__AUTHOR_DETAILS, { [Params.AUTHOR_DETAILS]: person });
    // Stored before navigate, so that the next screen's back button finds it.
    nameScreen(person.name);
    // The search gets the name and the key taken from the person's url. For albums it also gets
    // the product's number; otherwise the spread of `false` adds no property at all.
    navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, {
      [Params.AUTHOR_NAME]: person.name,
      [Params.AUTHOR_EXTENT_KEY_SEARCH]: searchKeyIn(person.url),
      ...(isAlbum && { [Params.CURRENT_RESULT]: curResult }),
    });
  }

  // The position is part of each row's key because the same person can be listed twice with the
  // same role. SectionList needs an array in each section, hence the empty one where data is
  // missing.
  return (
    <ScreenContainer>
      <SectionList
        contentContainerStyle={getContentContainerStyle(width)}
        keyExtractor={({ name, role }, position) => `${name} ${role} ${position}`}
        ListHeaderComponent={
          <Text accessibilityRole="header" style={styles.title}>
            {title.trim()}
          </Text>
        }
        renderItem={({ item }) => <Line isAlbum={isAlbum} onPress={() => open(item)} person={item} />}
        renderSectionHeader={({ section: { title } }) => <SectionTitle title={title} />}
        sections={data.map((section) => ({ title: section.title, data: section.data ?? [] }))}
        stickySectionHeadersEnabled={false}
      />
    </ScreenContainer>
  );
}

/**
 * A title of spaces only becomes a plain gap, which keeps the sections apart without a lone colon;
 * "Cast " is shown as "Cast:".
 */
const SectionTitle = ({ title }: { title: string }) =>
  title.trim() ? (
    <Text headingLevel={2} style={styles.section}>
      {title.trim()}:
    </Text>
  ) : (
    <View style={styles.untitled} />
  );

/**
 * The name is nested in the line's Text, so name and role wrap together while only the name reacts
 * to a press.
 */
function Line({ person, isAlbum, onPress }: { person: Contributor; isAlbum: boolean; onPress: () => void }) {
  // A missing or blank role prints nothing. Otherwise " Director " becomes "Director", after one
  // space on an album and four elsewhere.
  const role = person.role?.trim();
  return (
    <Text style={styles.line}>
      <Text accessibilityRole="link" onPress={onPress} style={styles.name}>
        {person.name.trim()}
      </Text>
      {role && `${isAlbum ? ' ' : '    '}${role}`}
    </Text>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading2, color: palette.grey1 },
  section: { ...typography.subTitle1, color: palette.grey1, marginTop: spacing(3), marginBottom: spacing(0.5) },
  untitled: { height: spacing(2) },
  line: { ...typography.body1, color: palette.grey1, paddingVertical: spacing(0.75) },
  name: { color: palette.linkGreen },
});
