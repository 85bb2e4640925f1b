/*
 * Loads the details of a product by its EAN and shows its contributors as one line of names parted
 * by commas. Pressing a name opens the contributor's own address, or a search for the name when
 * there is none. The names are nested in one text, so a long line wraps like a sentence.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { Contributor } from '#/catalog/productRecord';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { fetchAuthorDetails } from '#/product/api/authorDetails';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** Who made a product, each leading to what else they made. Stays empty until that is known. */
export function Contributors({ ean }: { ean: string }) {
  const { data } = useLoaded(ean, fetchAuthorDetails);
  // Missing data becomes an empty list, so loading and having no contributors look the same.
  // Whoever has no name is dropped, as the name is what is shown, pressed and used as the key.
  const contributors = (data?.contributors ?? []).filter(({ name }) => name);
  if (contributors.length === 0) return null;
  return (
    <Text style={styles.line}>
      {contributors.map((contributor, position) => (
        <Fragment key={contributor.name}>
          {position > 0 && ', '}
          <Text
            accessibilityRole="link"
            onPress={() => openContributor(contributor)}
            style={styles.name}
            testID={`homeCardFive_contributorsText_${testIdOf(contributor.name ?? '')}`}
          >
            {contributor.name}
            {contributor.role === 'Editor' && ' (Editor)'}
          </Text>
        </Fragment>
      ))}
    </Text>
  );
}

/**
 * An empty url counts as none and leads to the search too.
 */
function openContributor({ name = '', url }: Contributor) {
  if (url) navigateToUrl(url);
  else navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, { [Params.AUTHOR_NAME]: name });
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  line: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  name: { color: palette.linkGreen },
});
