/*
 * Shows one store of a list with a phone link, what the store says about a product, and a button
 * to choose it. The stock is loaded by the store's id and has three states: undefined shows grey
 * blocks, null a message with a retry, and an answer the stock lines. The choose button depends on
 * that answer and on which store is set for pickup already.
 */
import { StyleSheet, View } from 'react-native';
import { usePickupStore } from '#/cart/delivery/pickupStore';
import { StorePhone } from '#/stores/StorePhone';
import { SelectStoreButton } from '#/stores/search/SelectStoreButton';
import { StoreEntry } from '#/stores/search/StoreEntry';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import type { ReadStock, Stock } from './stock';

type StoreListItemProps = {
  store: StoreDetails;
  /**
   * StorePicker makes one reader per mount and hands it to all its entries, so they share the
   * answers it keeps.
   */
  readStock: ReadStock;
  isForRopis: boolean;
  /** Shows it on the map. */
  onPress: () => void;
  onSelect: () => void;
};

/** A store with its stock of a product. Only one that hands the product out can be chosen. */
export function StoreListItem({ store, readStock, isForRopis, onPress, onSelect }: StoreListItemProps) {
  const testId = testIdOf(store.name);
  // The reader from stockReader keeps one promise per store, so an entry that mounts again gets
  // the earlier answer without a new request. It forgets a null answer, which is what lets a retry
  // reach the store again.
  const { data: stock, retry } = useLoaded(store.id, readStock);
  const isChosen = usePickupStore().id === store.id;
  return (
    <StoreEntry
      link={<StorePhone store={store} testID={`storeListItem_storeDetailsButton_${testId}`} />}
      onPress={onPress}
      partTestID={(part) => `storeListItem_${part}Text_${testId}`}
      store={store}
    >
      {stock === undefined && <StockPlaceholder />}
      {stock === null && (
        <>
          <Text style={styles.text}>This store's stock can't be checked right now.</Text>
          <Button accessibilityLabel={`Try again ${store.name}`} linkGreen onPress={retry} size="small">
            Try again
          </Button>
        </>
      )}
      {stock && <StockLines isForRopis={isForRopis} stock={stock} testId={testId} />}
      {stock?.isAvailable && stock.isEligible && !isChosen && (
        <SelectStoreButton onPress={onSelect} store={store} testID={`storeListItem_selectStoreButton_${testId}`} />
      )}
    </StoreEntry>
  );
}

type StockLinesProps = { stock: Stock; isForRopis: boolean; testId: string };

/**
 * The first line tells whether the store has the product, the second whether the customer can get
 * it this way. Without stock the second line appears only with isForRopis. So stock without
 * eligibility gives a green mark above a red one, and no stock without isForRopis gives a single
 * red line.
 */
function StockLines({ stock: { isAvailable, isEligible }, isForRopis, testId }: StockLinesProps) {
  // The choose button in StoreListItem needs the same two conditions, so it never stands below a
  // red second line.
  const isPossible = isAvailable && isEligible;
  const way = isForRopis ? 'for Store Pickup' : 'for Buy Online, Pick up in Store';
  return (
    <>
      <StockLine
        isGood={isAvailable}
        part="storeStock"
        store={testId}
        text={isAvailable ? 'In Stock in Store' : 'Not in Stock in Store'}
      />
      {(isAvailable || isForRopis) && (
        <StockLine
          isGood={isPossible}
          part={isForRopis ? 'bopis' : 'ropis'}
          store={testId}
          text={`${isPossible ? 'Available' : 'Not available'} ${way}`}
        />
      )}
    </>
  );
}

type StockLineProps = { isGood: boolean; text: string; part: string; store: string };

/**
 * The mark follows isGood alone, so the caller must pass a text that agrees with it. The other two
 * props go only into the test ids.
 */
const StockLine = ({ isGood, text, part, store }: StockLineProps) => (
  <View style={styles.line}>
    <Icon
      size={16}
      source={isGood ? icons.checkmarkGreen : icons.xmarkRed}
      style={styles.mark}
      testID={`storeListItem_${part}Icon_${store}`}
    />
    <Text style={styles.text} testID={`storeListItem_${part}Text_${store}`}>
      {text}
    </Text>
  </View>
);

const StockPlaceholder = () => (
  <Placeholder style={styles.placeholder}>
    <PlaceholderBlock height={16} width="90%" />
    <PlaceholderBlock height={16} width="70%" />
    <PlaceholderBlock height={44} width="100%" />
  </Placeholder>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: spacing(0.5) },
  mark: { marginTop: 2 },
  text: { ...typography.body2, lineHeight: 20, flexShrink: 1, color: palette.grey1 },
  placeholder: { alignSelf: 'stretch', gap: spacing(1) },
});
