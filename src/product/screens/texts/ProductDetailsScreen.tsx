/*
 * Lists a product's facts as name and value, taken from the route parameters. Publisher and series
 * are links to a search, and the Lexile row has a link that opens the explaining sheet. That
 * sheet's open state is the only state here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import type { DetailRow } from '#/product/rules/detailRows';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { LexileSheet } from './LexileSheet';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__PRODUCT_DETAILS]: { data?: DetailRow[]; productName?: string };
  }
}

/** The facts of a product. */
export function ProductDetailsScreen() {
  const { data: rows = [] } = useParams(Routes.PDP__PRODUCT_DETAILS);
  const [isLexileOpen, setIsLexileOpen] = useState(false);
  // Read from the unfiltered rows, because isShown drops this one: it serves the publisher's link
  // and is not a fact to display.
  const publisherKey = rows.find(({ fieldName }) => fieldName === 'PublisherURL')?.content;

  // Having an entry here is what makes a row a link. Series has an empty object on purpose: it is
  // truthy, so the row becomes a link that searches by name alone. The keys must equal fieldName
  // exactly.
  const searches: Partial<Record<string, { author_key_search?: string }>> = {
    Publisher: publisherKey ? { author_key_search: String(publisherKey) } : {},
    Series: {},
  };

  return (
    <ProductScreen title="Product Details">
      {rows.filter(isShown).map(({ fieldName, content }) => {
        const search = searches[fieldName];
        // The value goes in as author_name even for a publisher or a series. A series "X" gives {
        // author_name: "X" }; a publisher with a key adds author_key_search.
        const openSearch = () =>
          navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, { author_name: String(content), ...search });
        // Rows are keyed by field name, so each name should occur once among the shown rows.
        return (
          <Text key={fieldName} style={styles.row}>
            <Text style={styles.name}>{fieldName}:</Text>
            {'  '}
            {search ? <Link onPress={openSearch}>{content}</Link> : content}
            {fieldName === 'Lexile' && (
              <>
                {' ('}
                <Link onPress={() => setIsLexileOpen(true)}>what's this?</Link>)
              </>
            )}
          </Text>
        );
      })}
      <LexileSheet isOpen={isLexileOpen} onDismiss={() => setIsLexileOpen(false)} />
    </ProductScreen>
  );
}

/**
 * Hides rows with empty content or with the text "[]", which is what an empty list looks like as a
 * string. The sales rank is matched in any letter case, PublisherURL only as written.
 */
const isShown = ({ fieldName, content }: DetailRow) =>
  Boolean(content) && content !== '[]' && fieldName !== 'PublisherURL' && fieldName.toLowerCase() !== 'sales rank';

const Link = ({ children, onPress }: { children: DetailRow['content']; onPress: () => void }) => (
  <Text accessibilityRole="link" onPress={onPress} style={styles.link}>
    {children}
  </Text>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { ...typography.body1, lineHeight: 23, color: palette.grey1 },
  name: { fontFamily: typography.subTitle1.fontFamily },
  link: { color: palette.linkGreen },
});
