/*
 * Stacks the parts of a store's details, each of which gets the same store object. HolidayHours is
 * keyed by the store's id, so its expanded state starts afresh when another store is shown.
 */
import { StyleSheet, View } from 'react-native';
import { StoreFacts } from '#/stores/StoreFacts';
import type { StoreDetails } from '#/stores/storeDetails';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { Directions } from './Directions';
import { HolidayHours } from './HolidayHours';
import { OwnStore } from './OwnStore';

/** Where a store is, when it is open, and how to get there. */
export const StoreDetailsView = ({ store }: { store: StoreDetails }) => (
  <View style={styles.column}>
    <View>
      <HeaderBodyText header={store.name} />
      <View style={styles.own}>
        <OwnStore store={store} />
      </View>
    </View>
    <StoreFacts store={store} />
    <HolidayHours key={store.id} store={store} />
    <Directions store={store} />
  </View>
);

/**
 * The row direction keeps the select button as wide as its content; in a column it would stretch.
 */
const styles = StyleSheet.create({
  column: { gap: theme.spacing(2) },
  own: { flexDirection: 'row' },
});
