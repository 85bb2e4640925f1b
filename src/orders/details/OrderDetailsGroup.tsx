/*
 * Draws one shipping group of an order as a card: a heading with its place or size, then each item
 * with its progress, its line and the actions it allows. The rules at the foot decide per item
 * whether a tracking link or the speed button appears. Speed can be changed only inside the edit
 * window and outside cancelling, and the change concerns the whole group even though the button
 * stands with an item.
 */
import { StyleSheet, View } from 'react-native';
import { FORMAT_TYPES, isEGiftCardType, isWarrantyType } from '#/catalog/vocabulary';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ChangeSpeedButton } from '../changes/speed/ChangeSpeedButton';
import type { OrderDetailsRecord, OrderItem, OrderShippingGroup } from '../placedOrder';
import { hasPayment, isCancelable, isCanceledStatus, isDelivery, isEditWindowOpen } from '../rules';
import { OrderDetailsProgressBar } from './OrderDetailsProgressBar';
import { type Cancelling, OrderLine } from './OrderLine';
import type { ProductFacts } from './productFacts';
import { progressOf } from './progress';
import { TrackingLink } from './TrackingLink';

type OrderDetailsGroupProps = {
  order: OrderDetailsRecord;
  group: OrderShippingGroup;
  /** By EAN; undefined while they may still come. */
  facts: Record<string, ProductFacts> | null | undefined;
  /** While the customer chooses what to cancel. */
  cancelling: Cancelling | null;
  /**
   * Handed to an item's line only if that item can be canceled and the order has a payment;
   * otherwise the line gets undefined.
   */
  onPressCancelItem: () => void;
  /** The order has to be loaded anew. */
  onChanged: () => void;
};

/** What reaches the customer together, and how far each thing is. */
export function OrderDetailsGroup(props: OrderDetailsGroupProps) {
  // An EAN absent from loaded facts becomes null for its line, while undefined is passed on as it
  // is, so that the line can tell waiting from having none.
  const { order, group, facts, cancelling, onPressCancelItem, onChanged } = props;
  const [title, count] = headingOf(order.groups, group);
  const canChange = !cancelling && isEditWindowOpen(order);
  // The first item's link stands in the card's head and the others' above their own items, so none
  // appears twice. An empty group has no first item and gets no link.
  const trackingLinkOf = (item?: OrderItem) =>
    item && isTracked(group, item) && <TrackingLink item={item} orderNumber={order.orderNumber} />;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text headingLevel={2} style={styles.title}>
          {title} <Text style={styles.count}>({count})</Text>
        </Text>
        {trackingLinkOf(group.items[0])}
      </View>
      {group.items.map((item, position) => {
        // Undrawn when there is none; whether the group is picked up in a store is part of the
        // reckoning.
        const progress = progressOf(item, group.bopis);
        // A line can be split over two parcels.
        const key = `${item.commerceItemId}-${position}`;
        return (
          <View key={key} style={[styles.item, position > 0 && styles.next]}>
            {position > 0 && trackingLinkOf(item)}
            {progress && <OrderDetailsProgressBar progress={progress} />}
            {canChange && canTravelOtherwise(item) && (
              <ChangeSpeedButton
                group={group}
                itemName={item.name}
                isMagazineOnly={group.items.length === 1 && isPrintedMagazine(facts?.[item.ean])}
                onChanged={onChanged}
                order={order}
              />
            )}
            <OrderLine
              cancelling={cancelling}
              facts={facts && (facts[item.ean] ?? null)}
              isCreditPurchase={order.creditPurchase}
              item={item}
              onPressCancelItem={isCancelable(item) && hasPayment(order) ? onPressCancelItem : undefined}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * Deliveries are counted among themselves: with a parcel, a pickup and a parcel, the last reads
 * "Delivery (2 of 2)". The place is found by identity, so group must be one of the objects in
 * groups. Other groups show their number of items instead.
 */
function headingOf(groups: OrderShippingGroup[], group: OrderShippingGroup) {
  const deliveries = groups.filter(isDelivery);
  if (isDelivery(group)) return ['Delivery', `${deliveries.indexOf(group) + 1} of ${deliveries.length}`];
  return [group.electronic ? 'Electronic' : 'Pick Up', `${group.items.length} items`];
}

/**
 * False while the facts are missing, so the button then opens the ordinary choice of speeds.
 */
const isPrintedMagazine = (facts?: ProductFacts) => facts?.format === FORMAT_TYPES.PRINT_MAGAZINE_SUBSCRIPTION;

const canTravelOtherwise = ({ orderStatus, skuType }: OrderItem) =>
  !isCanceledStatus(orderStatus) && !isWarrantyType(skuType);

/**
 * A tracking number alone isn't enough: the group must be a delivery, and electronic items,
 * memberships and e-gift cards get no link even with a number.
 */
const isTracked = (group: OrderShippingGroup, { trackingNumber, isElectronic, isMembership, skuType }: OrderItem) =>
  isDelivery(group) && trackingNumber && !isElectronic && !isMembership && !isEGiftCardType(skuType);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderColor: palette.grey5, borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...typography.subTitle1, color: palette.grey1 },
  count: { ...typography.body1, color: palette.grey3 },
  item: { gap: 16, paddingTop: 16 },
  next: { marginTop: 16, borderTopWidth: 1, borderColor: palette.lightDisabledGrey },
});
