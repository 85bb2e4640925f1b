/*
 * Lists the parcels of the cart while the delivery step is open, each with an optional heading,
 * its books and one control. The kind of group picks the control: a plain sentence for electronic
 * goods, a form for a pickup, a choice of speeds for the rest. Wishes for the pickup are held by
 * the caller and only passed through, so this component keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryOptionsByShippingGroup } from '#/cart/delivery/deliveryOptions';
import { headingOf, itemsOf, parcelsOf } from '#/cart/delivery/parcels';
import type { CartData, ShippingGroup } from '#/cart/order/cartData';
import { isPickupGroup, ShippingGroupType } from '#/cart/order/shippingGroups';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { PickupForm } from './PickupForm';
import { SpeedChoice } from './SpeedChoice';
import type { Pickup } from './usePickupWishes';

type ChangeDeliveryOptionListProps = {
  cart: CartData;
  deliveryOptions?: DeliveryOptionsByShippingGroup;
  /**
   * One object for the whole order: each pickup group gets the same wishes and the same way to
   * change them.
   */
  pickup: Pickup;
};

const TEST_ID = 'checkoutScreen_changeDeliveryOptionList';

/** Everything in the order by the way that it takes, with what can be decided about it. */
export function ChangeDeliveryOptionList({ cart, deliveryOptions = {}, pickup }: ChangeDeliveryOptionListProps) {
  // The first match wins, and what is neither electronic nor a pickup falls through to the choice
  // of speed.
  function choiceFor(group: ShippingGroup) {
    if (group.shippingGroupType === ShippingGroupType.ELECTRONIC) {
      return (
        <Text style={styles.note} testID={`${TEST_ID}_shippingDescriptionText`}>
          Will be sent electronically
        </Text>
      );
    }
    if (isPickupGroup(group)) return <PickupForm group={group} pickup={pickup} />;
    // Undefined for a group whose options are not there yet. The empty object that stands in for
    // missing deliveryOptions lets this lookup work before anything has loaded.
    return <SpeedChoice group={group} options={deliveryOptions[group.id]} />;
  }

  return (
    <View style={styles.list}>
      {parcelsOf(cart).map((group, place) => {
        // The last argument is true here and false in the summary list. The result may be empty,
        // and the parcel then starts with its books.
        const heading = headingOf(cart, group, true);
        return (
          <View key={group.id} style={[styles.parcel, place > 0 && styles.further]}>
            {heading && (
              <Text style={styles.heading} testID={`${TEST_ID}_${heading.testID}`}>
                {heading.text}
              </Text>
            )}
            <BookCarouselHorizontalRow eans={itemsOf(cart, group)} isCheckoutPage />
            {choiceFor(group)}
          </View>
        );
      })}
    </View>
  );
}

const { palette, typography } = theme;

/**
 * The line goes above each parcel but the first, so three parcels are parted by two lines.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  parcel: { gap: 12 },
  further: { paddingTop: 20, borderTopWidth: 1, borderColor: palette.lightDisabledGrey },
  heading: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  note: { ...typography.body2, lineHeight: 21, color: palette.grey2 },
});
