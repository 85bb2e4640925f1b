/*
 * Tells the customer after a reservation how long the product is held, and shows the product and
 * the store once more. RopisModal puts it in place of the reservation screen when the visit's page
 * is 'confirmation'. The product row and the button both call the same onClose.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Divider } from '#/stores/Divider';
import type { StoreDetails } from '#/stores/storeDetails';
import { Button } from '#/ui/buttons/Button';
import { useSheetTop } from '#/ui/overlays/useSheetTop';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BookInfoContainer } from './BookInfoContainer';
import { StoreDetailsSection } from './StoreDetailsSection';

/**
 * An empty holdTime makes the notice say 3 days, the same fallback as in the contact form.
 */
type RopisConfirmationProps = { product: BookModel; store: StoreDetails; holdTime: string; onClose: () => void };

/** The store puts the product aside. */
export function RopisConfirmation({ product, store, holdTime, onClose }: RopisConfirmationProps) {
  // This page takes the form's place in the same sheet, where the customer had gone down to the
  // Reserve button.
  useSheetTop();
  return (
    <View style={styles.page}>
      <Text style={styles.notice}>
        You will receive an email once your order is ready for pickup. Items will be held for {holdTime || '3 days'}{' '}
        before being returned to inventory.
      </Text>
      <Divider />
      <BookInfoContainer onPress={onClose} product={product} />
      <Divider />
      <StoreDetailsSection store={store} />
      <Button large onPress={onClose} variant="contained">
        Continue Shopping
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: theme.spacing(2), paddingBottom: theme.spacing(3) },
  notice: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2, textAlign: 'center' },
});
