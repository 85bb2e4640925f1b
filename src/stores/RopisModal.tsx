/*
 * Shows a product and its pickup store in a sheet, with a way to another store and a button that
 * adds the product to the cart. The sheet keeps no state: whether it is open, the store, its stock
 * and the progress of adding come in as props, and each press goes back out through a callback.
 * Steps that open something else close the sheet first and wait, while a plain add to the cart
 * leaves it open.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { DELIVERY_OPTIONS } from '#/product/constants';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { StoreDetails } from './storeDetails';

type RopisModalProps = {
  shouldOpenModal: boolean;
  closeRopisModalFunction: () => void;
  pdpDetails: BookModel;
  store: StoreDetails;
  /**
   * When false, an alert names the store and the add button is disabled, whatever
   * addButtonDisabled says.
   */
  isAvailable: boolean;
  /** Leads to the choice of another store. */
  onPressChangeStore: () => void;
  /**
   * Drives the add button's spinner. Whether the button is disabled is decided by
   * addButtonDisabled and isAvailable.
   */
  addToCartStatus: boolean;
  addButtonDisabled: boolean;
  addToCartMethod: (option: DELIVERY_OPTIONS) => void;
  onSelectOptionMethod: (option: DELIVERY_OPTIONS) => void;
  hasProtectionPlan: boolean;
  showWarrantyModal: (option: DELIVERY_OPTIONS) => void;
};

/** On iOS nothing else opens before a sheet has gone. */
const CLOSING_MS = 300;

/** Tells where the product waits for the customer, and puts it into the cart to be picked up there. */
export function RopisModal(props: RopisModalProps) {
  const { closeRopisModalFunction: close, pdpDetails, store, isAvailable, addToCartMethod } = props;

  // Closes the sheet at once and runs the next step 300 ms later. The timer isn't tied to this
  // component, so the step must not count on the sheet still being mounted.
  const thenClosed = (next: () => void) => {
    close();
    setTimeout(next, CLOSING_MS);
  };

  // Pickup is reported as the chosen option first, on both paths. With a protection plan, nothing
  // is added to the cart here: that is left to what follows showWarrantyModal.
  function addForPickup() {
    props.onSelectOptionMethod(DELIVERY_OPTIONS.BOPIS);
    // The warranty modal has to wait for this sheet to go. Without a plan nothing else opens, so
    // the cart call goes out at once and closing the sheet is up to the owner.
    if (props.hasProtectionPlan) thenClosed(() => props.showWarrantyModal(DELIVERY_OPTIONS.BOPIS));
    else addToCartMethod(DELIVERY_OPTIONS.BOPIS);
  }

  return (
    <ModalControl
      header={
        <Text accessibilityRole="header" style={styles.title}>
          Store Pickup
        </Text>
      }
      hideHandleBar
      isOpen={props.shouldOpenModal}
      onDismiss={close}
    >
      <View style={styles.product}>
        <BookImage bookOrEan={pdpDetails} imageUrl={pdpDetails.imageList?.[0]} size="small" />
        <View style={styles.texts}>
          <Text style={styles.name}>{pdpDetails.name}</Text>
          <Text style={styles.text}>{pdpDetails.authors.contributors[0]?.name}</Text>
          <Text style={styles.text}>{pdpDetails.parentFormat}</Text>
        </View>
      </View>
      <View style={styles.store}>
        <Text style={styles.name}>Picking Up At:</Text>
        {!isAvailable && (
          <Text accessibilityRole="alert" style={styles.error}>
            Item is unavailable for pickup at <Text style={styles.bold}>{store.name}</Text>. Check availability at
            nearby stores.
          </Text>
        )}
        <Text style={styles.text}>{store.name}</Text>
        <Text style={styles.text}>{store.address}</Text>
        <Text style={styles.text}>
          {store.city}, {store.state} {store.zip}
        </Text>
        <Button onPress={() => thenClosed(props.onPressChangeStore)} size="small" variant="outlined">
          Change store
        </Button>
      </View>
      <Text style={styles.text}>
        Place your order online and it will be ready for pickup in 2 business hours or less! You'll receive an email
        when your order is ready.
      </Text>
      <Button
        disabled={props.addButtonDisabled || !isAvailable}
        large
        onPress={addForPickup}
        showSpinner={props.addToCartStatus}
        style={styles.add}
        variant="contained"
      >
        Add To Cart
      </Button>
    </ModalControl>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading3, color: palette.grey1, textAlign: 'center', paddingVertical: spacing(2) },
  product: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
  error: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
  store: {
    alignItems: 'flex-start',
    gap: spacing(0.5),
    marginVertical: spacing(2),
    paddingVertical: spacing(2),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.grey4,
  },
  add: { marginVertical: spacing(3) },
});
