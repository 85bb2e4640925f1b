/*
 * Draws a cart item's two ways of delivery as radio buttons, shipping and store pickup, and saves
 * the customer's choice to the order. Which button is selected comes from the item itself, so it
 * moves only when the order's data does. Each change goes through run, whose key decides which
 * button shows the spinner. Pickup takes more steps than shipping: there has to be a store, and
 * preparePickup has to succeed before the item's status changes. A store picked on the selection
 * screen comes back through a callback and takes the route of changePickupStore instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { isGiftCardLine } from '#/cart/line/price';
import { titleOf } from '#/cart/line/title';
import { asOneChange } from '#/cart/operations/changeOrder';
import type { CartItemData } from '#/cart/order/cartData';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { SKU_TYPES } from '#/catalog/vocabulary';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSimpleToastMessage, ToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { ChangePickupStore } from './ChangePickupStore';
import { hasItemThatCantBePickedUp } from './onlyShipped';
import { changePickupStore, preparePickup, usePickupStore } from './pickupStore';
import { usePickupEligibility } from './usePickupEligibility';

/** How an item reaches the customer: sent home, or picked up in a store. */
export function DeliveryChoice({ item }: { item: CartItemData }) {
  const { id, shipItem, availabilityStatus, skuType } = item;
  const { busyWith, isBusy, run } = useBusy<'ship' | 'pickup'>();
  // Both buttons and the store link are disabled while either change is being saved, so that a
  // second one can't start on top of it.
  const isFixed = isBusy || item.isSafeDeleted;
  const chosenStore = usePickupStore();
  // Without a choice the hook still returns a store object, a placeholder; undefined in its place
  // lets everything below simply test store.
  const store = isStoreChosen(chosenStore) ? chosenStore : undefined;
  // Stays true until the lookup has said no, so pickup is offered while the answer is loading and
  // may turn into the disabled button afterwards.
  const isEligible = usePickupEligibility(item, store);
  // The dialog opens from the radio button while no store is chosen, and from the link once there
  // is one.
  const [isStoreAsked, setIsStoreAsked] = useState(false);
  const toast = useToast();
  const name = titleOf(item);
  // An item that is picked up shows no day, even if it carries a promise message.
  const day = shipItem ? deliveryDayOf(item) : undefined;
  const pickupPlace = store ? `Pick up at ${store.name}` : PICKUP_ANYWHERE;
  const storeLink = store ? 'Change Store' : 'Select Store';

  // Being out of stock rules out shipping except for textbooks: an outOfStock item of type
  // TEXTBOOK keeps its button, one of another type gets the disabled one.
  const canBeShipped = availabilityStatus !== 'outOfStock' || skuType === SKU_TYPES.TEXTBOOK;
  const canBePickedUp = isEligible && !isGiftCardLine(item) && !hasItemThatCantBePickedUp(item);

  // Saves the way of delivery, true for shipping and false for pickup, and reports the result in a
  // toast.
  async function change(status: boolean, doneText: string, failureText: string) {
    const { success, message } = await useCartContext.getState().setItemShippingStatusAction({ itemId: id, status });
    if (success) showSimpleToastMessage(doneText, toast, ABOVE_CHECKOUT, ToastStyle.Success);
    // There is nothing to tell a customer who has left.
    else if (message !== undefined) {
      // An empty message is still a failure to report: for '' the customer reads failureText,
      // while undefined shows nothing.
      showSimpleToastMessage(message || failureText, toast, ABOVE_CHECKOUT, ToastStyle.Error);
    }
    return success;
  }

  const ship = () => run(() => change(true, ToastMessage.UpdatedToShipping, SHIPPING_FAILED), 'ship');
  // preparePickup comes first because the item lands in the store that the gateway was told last.
  // When it returns false it has shown its own error, so change is skipped and no toast follows.
  const pickUpThere = async () =>
    (await preparePickup()) && change(false, ToastMessage.UpdatedToPickupAtStore, PICKUP_FAILED);

  function pickUp() {
    // The item is picked up already, so there is nothing to save.
    if (!shipItem) return;
    if (!store) return setIsStoreAsked(true);
    run(() => asOneChange(pickUpThere(), Boolean), 'pickup');
  }

  const chooseStore = () =>
    navigate(Routes.CART__SELECT_STORE, {
      ean: item.ean,
      availabilityStatus: 'inStock',
      // Passing the id switches this item to pickup even if it was shipped until now; without it,
      // changePickupStore would move the first item already picked up. The 'pickup' key puts the
      // spinner on this item's pickup button.
      changeStoreCallback: (chosen: StoreDetails) =>
        run(() => asOneChange(changePickupStore(chosen, id), Boolean), 'pickup'),
    });

  return (
    <View accessibilityRole="radiogroup" style={styles.choices}>
      <ChangePickupStore isOpen={isStoreAsked} onChangePress={chooseStore} onDismiss={() => setIsStoreAsked(false)} />
      {canBeShipped ? (
        <RadioButton
          accessibilityHint={`Ship this item, radio button, ${shipItem ? 'checked' : 'not checked'} `}
          accessibilityLabel={['Ship this item', name, day].filter(Boolean).join(', ')}
          disabled={isFixed}
          onPress={ship}
          selected={shipItem}
          showSpinner={busyWith === 'ship'}
          testID="cartScreen_shipThisItemRadioButton"
        >
          <Text style={styles.choice}>Ship this item</Text>
          {/* Until the day is known, its line keeps the place. */}
          {(day || !item.isArrivalKnown) && <Text style={styles.day}>{day ?? ' '}</Text>}
        </RadioButton>
      ) : (
        <RadioButton disabled selected={shipItem} testID="cartScreen_shipThisItemRadioButtonDisabled">
          <Text style={styles.impossible}>This item is out of stock online</Text>
        </RadioButton>
      )}
      {canBePickedUp ? (
        <View style={styles.pickup}>
          <RadioButton
            accessibilityHint={`${store ? 'Pick up at ' : PICKUP_ANYWHERE}, ${shipItem ? 'not checked' : 'checked'} `}
            accessibilityLabel={`${pickupPlace}, ${name}`}
            disabled={isFixed}
            onPress={pickUp}
            selected={!shipItem}
            showSpinner={busyWith === 'pickup'}
            style={styles.fill}
            testID="cartScreen_pickUpAtRadioButton"
          >
            <Text style={styles.choice} testID="cartScreen_pickUpAtText">
              {store ? 'Pick up at ' : PICKUP_ANYWHERE}
              {store && (
                <Text style={styles.store} testID={`cartScreen_pickUpStoreText_${testIdOf(store.name)}`}>
                  {store.name}
                </Text>
              )}
            </Text>
          </RadioButton>
          <Touchable
            accessibilityLabel={`${storeLink}, ${name}`}
            disabled={isFixed}
            hitSlop={8}
            onPress={store ? () => setIsStoreAsked(true) : chooseStore}
            testID="cartScreen_changeStoreButton"
          >
            <Text style={styles.link} testID="cartScreen_changeStoreButtonText">
              {storeLink}
            </Text>
          </Touchable>
        </View>
      ) : (
        <RadioButton disabled selected={!shipItem} testID="cartScreen_unavailableForPickupRadioButton">
          <Text style={styles.impossible} testID="cartScreen_pickupNotAvailableText">
            Pickup not available for this item
          </Text>
        </RadioButton>
      )}
    </View>
  );
}

/** Unless the item's own messages have told it already. */
const deliveryDayOf = ({ reviewPromiseMsg, itemLevelMessages }: CartItemData) =>
  reviewPromiseMsg && !itemLevelMessages.includes(reviewPromiseMsg) ? reviewPromiseMsg : undefined;

/**
 * These constants may stand below the component because they are read only when it renders, after
 * the module has been evaluated.
 */
const PICKUP_ANYWHERE = 'Buy Online Pick Up In Store';
const SHIPPING_FAILED = 'Error updating to Shipping, please try again.';
const PICKUP_FAILED = 'Error updating to Store Pickup, please try again.';

const { palette, spacing, typography } = theme;

/**
 * choice and impossible share a line height, so a one-line label keeps its height when its button
 * becomes unavailable.
 */
const styles = StyleSheet.create({
  choices: { gap: spacing(1.5) },
  choice: { ...typography.body2, lineHeight: 24, color: palette.grey1 },
  impossible: { ...typography.body2, lineHeight: 24, color: palette.grey3 },
  day: { ...typography.caption, lineHeight: 16, color: palette.grey3 },
  store: { fontFamily: typography.subTitle2.fontFamily },
  pickup: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1) },
  fill: { flex: 1 },
  link: { ...typography.button.small, lineHeight: 24, color: palette.linkGreen, textTransform: 'uppercase' },
});
