/*
 * Draws fixed outlines in the shape of the coming page, and gives a screen reader one element with
 * one label instead of a heap of blocks.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';

/**
 * The words serve as React keys; their number sets how many covers a row has.
 */
const COVERS = ['first', 'second', 'third', 'fourth'];

/** The shop window's outlines while it loads for the first time: a promotion, and covers below it. */
export const HomePlaceholder = () => (
  <View accessible accessibilityLabel="Loading, please wait" style={styles.window}>
    <Placeholder style={styles.column}>
      <PlaceholderBlock height={168} width="100%" />
      {['upper', 'lower'].map((row) => (
        <View key={row} style={styles.section}>
          <PlaceholderBlock height={24} width="55%" />
          <View style={styles.row}>
            {COVERS.map((cover) => (
              <PlaceholderBlock height={168} key={cover} width={112} />
            ))}
          </View>
        </View>
      ))}
    </Placeholder>
  </View>
);

const { spacing } = theme;

/**
 * Four covers take 448 points before the gaps, wider than many phones, so the window cuts off what
 * sticks out at the side.
 */
const styles = StyleSheet.create({
  window: { paddingVertical: spacing(3), overflow: 'hidden' },
  column: { gap: spacing(4) },
  section: { gap: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(2) },
});
