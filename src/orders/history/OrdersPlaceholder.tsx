/*
 * Draws three mock orders out of blocks, each with two bars above a picture and its words, and
 * presents them to a screen reader as a single element that says it is loading.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';

/** The outlines of a list of orders while it loads for the first time. */
export const OrdersPlaceholder = () => (
  <View accessible accessibilityLabel="Loading, please wait" style={styles.list}>
    <Placeholder style={styles.orders}>
      {['first', 'second', 'third'].map((order) => (
        <View key={order} style={styles.order}>
          <PlaceholderBlock height={20} width="35%" />
          <PlaceholderBlock height={16} width="60%" />
          <View style={styles.line}>
            <PlaceholderBlock height={84} width={60} />
            <View style={styles.words}>
              <PlaceholderBlock height={18} width="85%" />
              <PlaceholderBlock height={16} width="50%" />
            </View>
          </View>
        </View>
      ))}
    </Placeholder>
  </View>
);

/**
 * The side padding of 16 equals that of the real list, and the 60 by 84 block is the largest size
 * of its book pictures.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16 },
  orders: { gap: 32 },
  order: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 8 },
  words: { flex: 1, gap: 8 },
});
