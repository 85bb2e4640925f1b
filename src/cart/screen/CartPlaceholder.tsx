/*
 * Draws grey outlines in place of content that is still loading: three rows for the cart and one
 * large block for the recommendation. Neither takes props or holds state.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

/** The cart's outlines while it loads for the first time. */
export const CartPlaceholder = () => (
  <View accessible accessibilityLabel="Loading, please wait" style={styles.page}>
    <Placeholder style={styles.rows}>
      {['first', 'second', 'third'].map((row) => (
        <View key={row} style={styles.row}>
          <PlaceholderBlock height={112} width={76} />
          <View style={styles.texts}>
            <PlaceholderBlock height={20} width="90%" />
            <PlaceholderBlock height={16} width="50%" />
            <PlaceholderBlock height={16} width="30%" />
            <PlaceholderBlock height={40} radius={20} style={styles.control} width={116} />
          </View>
        </View>
      ))}
    </Placeholder>
  </View>
);

/**
 * CartScreen shows this while the recommendation is undefined, with the sections below it hidden.
 */
export const RecommendationPlaceholder = () => (
  <Placeholder style={styles.recommendation}>
    <PlaceholderBlock height={320} radius={8} width="100%" />
  </Placeholder>
);

const { spacing } = theme;

/**
 * The texts take the width left beside the 76 wide cover block, so 90%, 50% and 30% are parts of
 * that remainder, not of the page.
 */
const styles = StyleSheet.create({
  page: { padding: spacing(2) },
  rows: { gap: spacing(4) },
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(1) },
  recommendation: { paddingTop: spacing(4) },
  control: { marginTop: spacing(1) },
});
