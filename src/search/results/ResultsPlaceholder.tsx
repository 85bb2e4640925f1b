import { StyleSheet, View } from 'react-native';
import { ProductOutlines } from '#/search/list/ProductOutlines';
import { PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

const CHIPS = [72, 96, 80, 88];

/** Holds the place of what a search finds, and of the ways to sort and filter it. */
export const ResultsPlaceholder = () => (
  <ProductOutlines>
    <View style={styles.line}>
      <PlaceholderBlock height={24} width={24} />
      <PlaceholderBlock height={16} width={96} />
    </View>
    <View style={styles.line}>
      <PlaceholderBlock height={24} width={24} />
      {CHIPS.map((width) => (
        <PlaceholderBlock height={36} key={width} radius={18} width={width} />
      ))}
    </View>
  </ProductOutlines>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1), overflow: 'hidden' },
});
