/*
 * Draws the button that adds one product to the cart, and the alert that shows when it can't be
 * had. A press first checks the row's own data: an available product goes to the cart, and for any
 * other one the favourite store is asked, which decides between the two alerts. The button shows a
 * spinner while either runs.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { addPiece } from '#/cart/adding/addPiece';
import type { PdpListEntry } from '#/search/productRow';
import { bopisInventoryLookupInStore } from '#/stores/pickupService';
import { useStoresContext } from '#/stores/StoresContext';
import { nav } from '#/ui/assets/nav';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { isAvailable } from './rowRules';

type AddToCartButtonProps = {
  result: PdpListEntry;
  id: string;
  /** Opens the product's page, where it can be picked up in a store. */
  onOpen: () => void;
};

/** Puts the product of a row into the cart, or tells why it can't be had. */
export function AddToCartButton({ result, id, onOpen }: AddToCartButtonProps) {
  const { ean, name, format, listPrice } = result;
  const toast = useToast();
  const { isBusy, run } = useBusy();
  // Disables the button once adding has failed. Nothing here enables it again, so it lasts until
  // the button is mounted anew, as happens when its key, the product's ean, changes.
  const [isRefused, setIsRefused] = useState(false);
  // Undefined means that no alert shows. With 'online' the alert also offers the way to the
  // product's page.
  const [missing, setMissing] = useState<'everywhere' | 'online'>();
  const close = () => setMissing(undefined);

  async function add() {
    // The store is asked only now, not when the row is drawn, so a list of sold-out products
    // causes no lookups by itself. Returning here keeps such a product out of the cart.
    if (!isAvailable(result)) return setMissing((await isHandedOutInStore(ean)) ? 'online' : 'everywhere');
    const reported = {
      productFormat: format,
      productTitle: name,
      price: listPrice,
      premiumEligible: yesOrNo(result.memberPromoMessage1),
      rewardsEligible: yesOrNo(result.rewardsEligible),
    };
    const isAdded = await addPiece({ ean, format, reported }, toast);
    setIsRefused(!isAdded);
  }

  return (
    <>
      <Button
        accessibilityLabel={`Button, add to cart, ${name}`}
        disabled={isRefused}
        icon
        onPress={() => run(add)}
        showSpinner={isBusy}
        size="small"
        testID={`pdpList_item_addToCartButton_${id}`}
        variant="outlined"
      >
        <Icon size={16} source={nav.tabs.cart} testID={`pdpList_item_addToCartButtonIcon_${id}`} />
        <Text style={styles.label} testID={`pdpList_item_addToCartButtonText_${id}`}>
          Add To Cart
        </Text>
      </Button>
      {missing && (
        <Alert
          bodyTextCentered
          buttons={missing === 'online' ? [{ title: 'CHECK STORE AVAILABILITY', onPress: onOpen }] : []}
          cancelText="DISMISS"
          description={missing === 'online' ? SOLD_OUT_ONLINE : SOLD_OUT}
          isOpen
          onDismiss={close}
          title="Item Unavailable"
        />
      )}
    </>
  );
}

const SOLD_OUT = 'This item is currently out of stock.';
const SOLD_OUT_ONLINE = 'This item is currently out of stock online. It may be available to pick up in store.';

/**
 * Takes any value, as a flag and a promo message both pass through it: a message with text gives
 * 'Yes', a missing one 'No'.
 */
const yesOrNo = (isTrue: unknown): 'Yes' | 'No' => (isTrue ? 'Yes' : 'No');

/** Whether the customer's favourite store may hand the product out. */
async function isHandedOutInStore(ean: string) {
  const storeId = useStoresContext.getState().favoriteStore?.id ?? '';
  // A failed lookup counts as "not in the store": null leads to false, and the customer reads that
  // the item is out of stock, without a way to the store.
  const reply = await bopisInventoryLookupInStore(storeId, ean).catch(() => null);
  return Boolean(reply?.data?.item?.eligible);
}

const { typography, spacing } = theme;

const styles = StyleSheet.create({
  label: { ...typography.button.small, marginLeft: spacing(1), textTransform: 'uppercase' },
});
