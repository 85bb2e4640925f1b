/*
 * Draws one store of the finder's list and hands the presses back to its parent, keeping no state
 * of its own. The common entry gets a link to the store's details, and as its content either the
 * phone number and hours, for the customer's own store, or a button that makes it theirs. Two
 * flags from the parent tell which button spins and when the buttons are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { hoursLines } from '#/stores/hours';
import { StorePhone } from '#/stores/StorePhone';
import { SelectStoreButton } from '#/stores/search/SelectStoreButton';
import { StoreEntry } from '#/stores/search/StoreEntry';
import type { StoreDetails } from '#/stores/storeDetails';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/**
 * Both flags are needed: isBusy disables the button in a row while some store is being set, and
 * isSelecting puts the spinner on the one that was pressed.
 */
type StoreListItemProps = {
  store: StoreDetails;
  /** The customer's own store shows its number and hours; any other can become it. */
  isOwn: boolean;
  /** Shows it on the map. */
  onPress: () => void;
  onOpen: () => void;
  onSelect: () => void;
  /** This one is becoming the customer's. */
  isSelecting: boolean;
  /** One of them is. */
  isBusy: boolean;
};

export function StoreListItem({ store, isOwn, onPress, onOpen, onSelect, isSelecting, isBusy }: StoreListItemProps) {
  const { id, name, city } = store;
  return (
    <StoreEntry
      link={
        <Button
          accessibilityLabel={`Store Details ${name}`}
          linkGreen
          onPress={onOpen}
          size="small"
          testID={`searchStores_StoreDetailsButton_${testIdOf(city ?? '')}`}
        >
          Store Details
        </Button>
      }
      onPress={onPress}
      store={store}
    >
      {isOwn ? (
        <PhoneAndHours store={store} />
      ) : (
        <SelectStoreButton
          disabled={isBusy}
          onPress={onSelect}
          showSpinner={isSelecting}
          store={store}
          testID={`searchStores_StoreSelectButton_${id}`}
        />
      )}
    </StoreEntry>
  );
}

/**
 * Missing hours become an empty list in hoursLines, so the title goes along with the lines.
 * "Mon-Sat 9AM-9PM, Sun 10AM-7PM" gives the title and two lines.
 */
const PhoneAndHours = ({ store }: { store: StoreDetails }) => (
  <View style={styles.facts}>
    <StorePhone store={store} testID={`searchStores_StorePhone_${store.phone}`} />
    {hoursLines(store.hours).length > 0 && (
      <Text style={styles.bold} testID={`searchStores_storeHoursTitleText_${store.phone}`}>
        Store Hours:
      </Text>
    )}
    {hoursLines(store.hours).map((line) => (
      <Text key={line} style={styles.text} testID={`searchStores_storeHours_${testIdOf(line)}`}>
        {line}
      </Text>
    ))}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  facts: { gap: spacing(0.5) },
  bold: { ...typography.subTitle2, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
