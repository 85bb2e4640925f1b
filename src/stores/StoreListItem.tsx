/*
 * Shows one store beside what it has of one product. Each row asks for its stock through useStock,
 * so rows fill in independently of one another. The right column follows the answer: outlines
 * while it is awaited, a sentence when it can't be had, and otherwise one or two lines on stock
 * and pickup. The button appears only when both are good, and hands the whole store to
 * onPressViewStore.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { bopisInventoryLookupInStore } from './pickupService';
import { StorePhone } from './StorePhone';
import type { StoreDetails } from './storeDetails';

type StoreListItemProps = { storeItem: StoreDetails; ean: string; onPressViewStore: (store: StoreDetails) => void };

/** A store with its stock of a product. Only one that hands the product out can be chosen. */
export function StoreListItem({ storeItem, ean, onPressViewStore }: StoreListItemProps) {
  const { id, name, address, city, state, zip } = storeItem;
  // The markup tests for 'unknown' before anything else, because that string is truthy and would
  // otherwise be read as a stock object.
  const stock = useStock(id, ean);
  // Made from the name rather than the id, so stores of the same name share their test IDs.
  const testId = testIdOf(name);
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <Text style={styles.name} testID={`storeListItem_nameText_${testId}`}>
          {name}
        </Text>
        <Text style={styles.text} testID={`storeListItem_addressText_${testId}`}>
          {address}
        </Text>
        <Text style={styles.text} testID={`storeListItem_cityStateText_${testId}`}>
          {city}, {state} {zip}
        </Text>
        <StorePhone store={storeItem} testID={`storeListItem_storeDetailsButton_${testId}`} />
      </View>
      <View style={styles.column}>
        {stock === 'unknown' ? (
          <Text style={styles.stockText}>This store's stock can't be checked right now.</Text>
        ) : stock ? (
          <>
            <StockLine
              isGood={stock.isAvailable}
              testID={`storeListItem_storeStockText_${testId}`}
              text={stock.isAvailable ? 'In Stock in Store' : 'Not in Stock in Store'}
            />
            {stock.isAvailable && (
              <StockLine
                isGood={stock.isEligible}
                testID={`storeListItem_ropisText_${testId}`}
                text={`${stock.isEligible ? 'Available' : 'Not available'} for Buy Online, Pick up in Store`}
              />
            )}
            {stock.isAvailable && stock.isEligible && (
              <Button
                accessibilityLabel={`Select Store ${name}`}
                onPress={() => onPressViewStore(storeItem)}
                size="small"
                style={styles.select}
                testID={`storeListItem_selectStoreButton_${testId}`}
                variant="contained"
              >
                Select Store
              </Button>
            )}
          </>
        ) : (
          <Placeholder style={styles.placeholder}>
            <PlaceholderBlock height={16} width="100%" />
            <PlaceholderBlock height={16} width="80%" />
            <PlaceholderBlock height={32} width="60%" />
          </Placeholder>
        )}
      </View>
    </View>
  );
}

const StockLine = ({ isGood, text, testID }: { isGood: boolean; text: string; testID: string }) => (
  <View style={styles.stockLine}>
    <Icon size={16} source={isGood ? icons.checkmarkGreen : icons.xmarkRed} />
    <Text style={styles.stockText} testID={testID}>
      {text}
    </Text>
  </View>
);

/**
 * Eligibility counts only together with availability: a store that is eligible but has no stock
 * shows just 'Not in Stock in Store', with no pickup line and no button.
 */
type Stock = { isAvailable: boolean; isEligible: boolean };

/** Null until the store has answered, 'unknown' when it can't. */
function useStock(storeId: string, ean: string) {
  const [stock, setStock] = useState<Stock | 'unknown' | null>(null);
  useEffect(() => {
    // Each run of the effect has its own flag, and the cleanup lowers it. When the store or
    // product changes, or the row goes away, a late answer to the former question is dropped
    // instead of overwriting the newer one.
    let isShown = true;
    // If the same row is given another store or product, the former stock would otherwise stay on
    // show until the new answer came.
    setStock(null);
    bopisInventoryLookupInStore(storeId, ean)
      .then(({ ok, data }) => {
        if (!isShown) return;
        // Only the number 1 means yes. An answer with available 1 and eligible 0 gives in stock
        // but no pickup, and a good answer without an item gives false for both. An answer that
        // isn't ok becomes 'unknown', as a rejected request does, so a failure is never shown as
        // missing stock.
        setStock(ok ? { isAvailable: data?.item?.available === 1, isEligible: data?.item?.eligible === 1 } : 'unknown');
      })
      .catch(() => isShown && setStock('unknown'));
    return () => {
      isShown = false;
    };
  }, [storeId, ean]);
  return stock;
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2), paddingVertical: spacing(2) },
  column: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, color: palette.grey2 },
  stockLine: { flexDirection: 'row', gap: spacing(0.5) },
  stockText: { ...typography.body2, flex: 1, color: palette.grey1 },
  select: { paddingHorizontal: spacing(1.5), paddingVertical: spacing(1) },
  placeholder: { gap: spacing(1) },
});
