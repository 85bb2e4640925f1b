/*
 * Sets a store's address and phone number beside its opening hours. It only draws what the store
 * holds: hoursRows turns the hours into rows whose parts are joined by a colon, and StorePhone
 * leaves itself out when there is no number.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { hoursRows } from './hours';
import { StorePhone } from './StorePhone';
import type { StoreDetails } from './storeDetails';

/** Where a store is, how to call it, and when it is open. */
export const StoreFacts = ({ store }: { store: StoreDetails }) => (
  <View style={styles.columns}>
    <View style={styles.column}>
      <Text style={styles.text}>{store.address}</Text>
      <Text style={styles.text}>
        {store.city}, {store.state} {store.zip}
      </Text>
      <StorePhone store={store} />
    </View>
    {store.hours ? (
      <View style={[styles.column, styles.hours]}>
        <Text style={[styles.text, styles.bold]}>Store Hours:</Text>
        {hoursRows(store.hours).map((row) => (
          <Text key={row.join()} style={styles.text}>
            {row.join(': ')}
          </Text>
        ))}
      </View>
    ) : null}
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * With hours, the columns share the width 1 to 1.1, about 48% and 52% after the gap. Without them
 * the address column takes the whole row.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: spacing(2) },
  column: { flex: 1, gap: spacing(0.5) },
  // The usual ones fit into a line on narrow phones, too.
  hours: { flex: 1.1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
});
