/*
 * Shows the bookseller's content, the overview text or both, under the content type as title. All
 * of it comes from the route parameters; nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { BooksellerComponent } from '#/product/sections/overview/BooksellerComponent';
import type { OverViewComponentProps } from '#/product/sections/overview/OverViewComponent';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__OVERVIEW]: OverViewComponentProps;
  }
}

/** An overview or reviews in full. */
export function OverviewScreen() {
  const { booksellerContent, overviewText, contentType } = useParams(Routes.PDP__OVERVIEW);
  // The two can hold the same text, which is then shown once, by BooksellerComponent. With "A" and
  // "B" both appear with a divider between them; with "A" and "A" the divider and the second text
  // go.
  const hasOverview = overviewText !== booksellerContent;
  return (
    <ProductScreen title={contentType}>
      {booksellerContent && <BooksellerComponent booksellerContent={booksellerContent} contentType={contentType} />}
      {booksellerContent && hasOverview && <View style={styles.divider} />}
      {hasOverview && <Text style={styles.text}>{overviewText}</Text>}
    </ProductScreen>
  );
}

const { palette, typography } = theme;

/**
 * The divider has no width of its own and relies on its parent to stretch it.
 */
const styles = StyleSheet.create({
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: palette.grey4 },
  text: { ...typography.body2, lineHeight: 21, color: palette.grey1 },
});
