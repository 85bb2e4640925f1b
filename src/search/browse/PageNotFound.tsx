/*
 * Shows a not-found notice under the page's name, with a button that opens a page of bestsellers
 * on the browse screen. BrowseResultsWithFilter uses it when a reply carries an error message,
 * BrowsePage when there is neither a list nor a section to show.
 */
import { StyleSheet, View } from 'react-native';
import { htmlToText } from '#/core/validation/htmlToText';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/**
 * A path of the site without its host, passed on as the browse address like that of any other
 * page.
 */
const BESTSELLERS_PAGE = '/b/books/_/N-1fZ29Z8q8';

/** Stands where the shop has no page, or an empty one, and leads to one with something on it. */
export function PageNotFound({ name = '' }: { name?: string }) {
  // The check for emptiness and the test ID both use the converted text, so a name that converts
  // to nothing leaves no blank heading.
  const heading = htmlToText(name);
  return (
    <View style={styles.page}>
      {heading !== '' && (
        <Text
          accessibilityRole="header"
          style={styles.heading}
          testID={`browseResultsWithFilter_sectionName_${testIdOf(heading)}`}
        >
          {heading}
        </Text>
      )}
      <NothingToShow
        description="Try refreshing the page to see content or tap below to view bestsellers"
        picture={imageAssets.bookStack}
        pictureSize={200}
        style={styles.centered}
        title="Page Not Found"
      >
        <Button
          center
          linkGreen
          onPress={() => navigate(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: BESTSELLERS_PAGE })}
          testID="browseResultsWithFilter_viewBestSellersButton"
          variant="outlined"
        >
          View Bestsellers
        </Button>
      </NothingToShow>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing(2) },
  heading: { ...typography.heading2, color: palette.grey1 },
  centered: { justifyContent: 'center', paddingHorizontal: spacing(2) },
});
