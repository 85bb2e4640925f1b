import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { FormError } from '#/ui/fields/FormError';
import { CtaButton } from '#/ui/sections/CtaButton';

const PROBLEM = "The total couldn't be loaded.";

/** Nobody knows what the order costs now: what stands on the screen is old, or nothing. */
export const useIsPriceMissing = () => useCartContext(({ summaryLoad }) => summaryLoad.status === 'failed');

/** Says so beside the total, and tries again on request. */
export function PriceFailure() {
  if (!useIsPriceMissing()) return null;
  return (
    <View style={styles.row}>
      <FormError>{PROBLEM}</FormError>
      <CtaButton onPress={() => useCartContext.getState().refreshCart()} title="Try again" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', marginRight: -8 },
});
