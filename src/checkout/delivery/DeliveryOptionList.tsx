/*
 * Sums up, without controls, how each parcel of the cart travels. It goes through the same parcels
 * as the editable list and sorts them the same way: electronic, pickup, then shipping with a
 * chosen speed. For shipping, the chosen speed is looked up among the options of that group, which
 * are stored under the group's id. It keeps no state and draws only from its props.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryOption, DeliveryOptionsByShippingGroup } from '#/cart/delivery/deliveryOptions';
import { chosenSpeedOf, headingOf, parcelsOf, speedTitleOf } from '#/cart/delivery/parcels';
import type { CartData, ShippingGroup } from '#/cart/order/cartData';
import { isPickupGroup, ShippingGroupType } from '#/cart/order/shippingGroups';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { PickupPlace } from './PickupPlace';

type DeliveryOptionListProps = { cart: CartData; deliveryOptions?: DeliveryOptionsByShippingGroup };

const TEST_ID = 'checkoutScreen_deliveryOptionList';

/** How everything in the order reaches the customer. */
export const DeliveryOptionList = ({ cart, deliveryOptions }: DeliveryOptionListProps) => (
  <View style={styles.list}>
    {parcelsOf(cart).map((group) => {
      // The heading may be missing, and the parcel then consists of its delivery lines alone.
      const heading = headingOf(cart, group, false);
      return (
        <View key={group.id}>
          {heading && (
            <Text style={styles.heading} testID={`${TEST_ID}_${heading.testID}`}>
              {heading.text}
            </Text>
          )}
          <Delivery group={group} options={deliveryOptions?.[group.id]} />
        </View>
      );
    })}
  </View>
);

/**
 * Electronic goods and pickups return first, since they need no speed; options matters only to
 * what is left.
 */
function Delivery({ group, options }: { group: ShippingGroup; options?: DeliveryOption[] }) {
  if (group.shippingGroupType === ShippingGroupType.ELECTRONIC) {
    return (
      <Text style={styles.line} testID={`${TEST_ID}_electronicShippingDescription`}>
        Will be sent electronically
      </Text>
    );
  }
  if (isPickupGroup(group)) {
    return <PickupPlace group={group} isSummary lineTestIDs={pickupTestIDs} testID={TEST_ID} />;
  }
  // Without a speed there are two cases. An empty list means that there is nothing to choose from,
  // and nothing is drawn. A missing list, or a filled one with no choice found, gives a blank text
  // of two lines, about the height of the title and promise that may follow, so the page does not
  // jump.
  const speed = chosenSpeedOf(group, options);
  // Until it is known, or has been chosen for the customer, its lines keep their place.
  if (!speed) return options?.length === 0 ? null : <Text style={styles.line}>{' \n '}</Text>;
  return (
    <>
      <Text style={styles.line} testID={`${TEST_ID}_deliveryOptionPriceText`}>
        {speedTitleOf(speed)}
      </Text>
      <MarkupText markup={speed.deliveryPromise} style={styles.promise} />
    </>
  );
}

/**
 * Kept outside the component, so each render passes the same object. The pickup form hands over
 * the same keys with other ids.
 */
const pickupTestIDs = {
  title: 'storeDetailsText',
  city: 'cityState',
  postalCode: 'postalCode',
  phone: 'phoneNumber',
  storePhone: 'phoneNumberText',
};

const { palette, typography } = theme;

/**
 * The left margin sets the list in from the edge; the editable list has none.
 */
const styles = StyleSheet.create({
  list: { gap: 16, marginLeft: 40 },
  heading: { ...typography.subTitle2, lineHeight: 22, color: palette.grey1 },
  line: { ...typography.body2, lineHeight: 21, color: palette.grey2 },
  promise: { color: palette.grey3 },
});
