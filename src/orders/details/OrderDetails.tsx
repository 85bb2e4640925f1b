/*
 * Puts together the whole page of one order: status, shipments, addresses, sums, and the bars at
 * its foot. The order comes from the parent and is never altered here; each part that changes it
 * calls onChanged, and the parent loads it anew. Cancelling is the one mode shared by the page:
 * useCancellation holds it, the groups receive it, and while it lasts the offers to change speed
 * or address disappear. CancellationBar shows until the cancellation is over.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldOf, outdate } from '#/core/load';
import { icons } from '#/ui/assets/icons';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Icon } from '#/ui/Icon';
import { BriefFailure } from '#/ui/screens/BriefFailure';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { reloadHistory } from '../history/reloadHistory';
import { useOrder } from '../OrderContext';
import type { OrderDetailsRecord } from '../placedOrder';
import { isCanceledStatus, isEditWindowOpen } from '../rules';
import { CancellationBar } from './CancellationBar';
import { BillingInformation, ShippingInformation } from './OrderAddresses';
import { OrderDetailsGroup } from './OrderDetailsGroup';
import { PickupNotice } from './PickupNotice';
import { fetchProductFacts } from './productFacts';
import { SubmittedOrderSummary } from './SubmittedOrderSummary';
import { useCancellation } from './useCancellation';

type OrderDetailsProps = {
  order: OrderDetailsRecord;
  heading: ReactNode;
  isRefreshing: boolean;
  /**
   * Serves both the pull on the page and the retry in the bar that appears when isOld is true.
   */
  onRefresh: () => void;
  /** The order has changed, or may have. */
  onChanged: () => void;
  /** It may have changed since, and can't be had anew. */
  isOld: boolean;
};

/** All that there is to say of an order, and the way to cancel something of it. */
export function OrderDetails({ order, heading, isOld, isRefreshing, onRefresh, onChanged }: OrderDetailsProps) {
  // Every item counts, electronic ones and repeated EANs included.
  const eans = order.groups.flatMap(({ items }) => items.map(({ ean }) => ean));
  // The joined EANs are the key of the load, so a reloaded order with the same items in the same
  // order keeps its key. Until the facts arrive the page is drawn without them.
  const { data: facts } = useLoaded(eans.join(), () => fetchProductFacts(eans));
  // Runs when a cancellation reports back. The order is loaded anew in either case, but the stored
  // history is marked as outdated only if something may have changed, and that happens before the
  // history is asked for again.
  const cancellation = useCancellation(order, (mayHaveChanged) => {
    onChanged();
    if (mayHaveChanged) outdate(fieldOf(useOrder.getState, useOrder.setState, 'orderHistory'));
    reloadHistory();
  });
  const { cancelling } = cancellation;
  // Worked out on each render, with no timer here: when the time for changes runs out, the notice
  // and the buttons go at the next render, not at that very moment.
  const canChange = !cancelling && isEditWindowOpen(order);
  return (
    <ScreenContainer bottom>
      <ScrollContainer contentContainerStyle={styles.content} onRefresh={onRefresh} refreshing={isRefreshing}>
        {heading}
        <StatusLine status={order.orderStatus} />
        {canChange && (
          <View style={styles.notice}>
            <Icon source={icons.timer} />
            <Text style={styles.noticeText}>
              In most cases, you can review and update your order up to 15 minutes after purchase.
            </Text>
          </View>
        )}
        {order.summary.pickUpInStore && <PickupNotice order={order} />}
        {order.groups.map((group, position) => (
          <OrderDetailsGroup
            cancelling={cancelling}
            facts={facts}
            group={group}
            key={group.shippingGroupID ?? position}
            onChanged={onChanged}
            onPressCancelItem={cancellation.begin}
            order={order}
          />
        ))}
        <ShippingInformation canChange={canChange} onChanged={onChanged} order={order} />
        <View style={styles.divider} />
        <BillingInformation canChange={canChange} onChanged={onChanged} order={order} />
        <View style={styles.divider} />
        <SubmittedOrderSummary
          giftCardAmount={order.giftCardAmount}
          giftCardNumber={order.giftCardNumber}
          orderPrice={order.orderPrice ?? 0}
          orderSummary={order.summary}
        />
      </ScrollContainer>
      {isOld && (
        <BottomBar>
          <BriefFailure onRetry={onRefresh} title="Your order couldn't be refreshed." />
        </BottomBar>
      )}
      {cancelling && !cancellation.isOver && <CancellationBar cancellation={cancellation} />}
    </ScreenContainer>
  );
}

/** Only an order that is done with says so. */
function StatusLine({ status }: { status: string }) {
  // A canceled order gets the red cross and a completed one the checkmark. The comparison ignores
  // case, so "COMPLETED" counts too, while a status such as "Processing" shows no line at all. The
  // text keeps the gateway's own spelling.
  const isCanceled = isCanceledStatus(status);
  if (!isCanceled && status.toLowerCase() !== 'completed') return null;
  return (
    <View style={styles.status}>
      <Icon source={isCanceled ? icons.close_red : icons.circleCheckmark} />
      <Text style={styles.statusText}>{status}</Text>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: 24 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusText: { ...typography.subTitle1, color: palette.grey1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: palette.lightYellow,
  },
  noticeText: { ...typography.body2, flex: 1, lineHeight: 20, color: palette.grey2 },
  divider: { height: 1, backgroundColor: palette.grey5 },
});
