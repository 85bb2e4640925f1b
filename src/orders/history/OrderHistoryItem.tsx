/*
 * Draws one order as a card that can be pressed: status, date and total on top, then a row for
 * each of its lines. The order's status is handed down to the rows, where `labelsOf` combines it
 * with the line's days into up to two texts. A press gives the order number to the caller, which
 * decides what opens.
 */
import { StyleSheet, View } from 'react-native';
import { toShortMonthDayYearConver } from '#/core/dates/dates';
import { formatMoney } from '#/core/text/currency';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderHistoryLineItem, OrderHistoryRecord } from './orderHistory';
import { labelsOf } from './orderLabels';

type OrderHistoryItemProps = { orderHistory: OrderHistoryRecord; onPress: (orderNumber: string) => void };

/** An order in a list of them. */
export function OrderHistoryItem({ orderHistory, onPress }: OrderHistoryItemProps) {
  // A missing status becomes an empty string because `labelsOf` needs a string: it calls
  // `toLowerCase` on the way.
  const { orderNumber, orderStatus = '', orderDate, orderTotal, orderLineItems } = orderHistory;
  return (
    <Touchable onPress={() => onPress(orderNumber)} style={styles.card} testID={`orderHistory_order_${orderNumber}`}>
      <View style={styles.head}>
        <Text style={styles.status}>{orderStatus}</Text>
        <View style={styles.facts}>
          <Text style={styles.text}>Ordered {toShortMonthDayYearConver(orderDate)}</Text>
          <Text style={styles.total}>{formatMoney(orderTotal)}</Text>
        </View>
      </View>
      {orderLineItems.map((line, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line can be split over two parcels
        <Line key={`${line.itemId}-${position}`} line={line} status={orderStatus} />
      ))}
    </Touchable>
  );
}

/**
 * The status is that of the whole order; the line's own `itemStatus` is not read. In a "Shipped"
 * order, a line with the `deliveryDate` 03/05/2024 reads "Shipped Tuesday, March 05" with
 * "Shipped" below it.
 */
function Line({ line, status }: { line: OrderHistoryLineItem; status: string }) {
  // Either text may be empty and is then not rendered, as an empty one would still take up a gap
  // in the column. A canceled order has only the date label, which says "Canceled".
  const { dateLabel, statusLabel } = labelsOf(status, line);
  return (
    <View style={styles.line}>
      <BookImage bookOrEan={line.ean} imageUrl={line.imageURL} maxHeight={84} maxWidth={60} quality="thumb" />
      <View style={styles.words}>
        <Text style={styles.title}>{line.itemDescription}</Text>
        {dateLabel !== '' && <Text style={styles.text}>{dateLabel}</Text>}
        {statusLabel !== '' && <Text style={styles.lineStatus}>{statusLabel}</Text>}
      </View>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: palette.grey5, borderRadius: 8, backgroundColor: palette.white },
  head: { gap: 4, padding: 16, borderBottomWidth: 1, borderColor: palette.lightDisabledGrey },
  status: { ...typography.subTitle1, color: palette.grey1 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  total: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  line: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 4, justifyContent: 'center' },
  title: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  lineStatus: { ...typography.body2, lineHeight: 20, color: palette.primaryGreen },
});
