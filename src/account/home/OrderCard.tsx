/*
 * Draws one order as a card of fixed size, with its date and status at the top and a row of covers
 * at the bottom. A press opens the order's details by its number. Covers that don't fit are cut
 * off at the card's edge, so an order with many products takes no more room than one with a single
 * product.
 */
import { StyleSheet, View } from 'react-native';
import { toShortMonthDayYearConver } from '#/core/dates/dates';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { OrderHistoryRecord } from '#/orders/history/orderHistory';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The card takes its size from here, and so do the order history's outlines and its least height.
 * Changing it changes all of them together.
 */
export const CARD_SIZE = { width: 192, height: 178 };

/** An order in a row of them: when, how it stands, and what is in it as far as there is room. */
export const OrderCard = ({ order }: { order: OrderHistoryRecord }) => (
  <Touchable
    onPress={() => navigate(Routes.ACCOUNT_ORDER_DETAILS, { orderId: order.orderNumber })}
    style={styles.card}
    testID={`accountScreen_orderHistoryItem_${order.orderNumber}`}
  >
    <View>
      <Text style={styles.date}>{toShortMonthDayYearConver(order.orderDate)}</Text>
      <Text numberOfLines={1} style={styles.status}>
        {order.orderStatus}
      </Text>
    </View>
    <View style={styles.covers}>
      {order.orderLineItems.map(({ ean, imageURL }, position) => (
        <BookImage
          bookOrEan={ean}
          imageUrl={imageURL}
          // biome-ignore lint/suspicious/noArrayIndexKey: a product may come in several parcels
          key={position}
          quality="thumb"
          resizeMode="contain"
          size="medium-small"
        />
      ))}
    </View>
  </Touchable>
);

const { boxShadow, palette, spacing, typography } = theme;

/**
 * Padding and border lie within the 192 by 178, so the covers have less than 192 to share.
 * `space-between` keeps them at the bottom however little stands above.
 */
const styles = StyleSheet.create({
  card: {
    ...CARD_SIZE,
    ...boxShadow.container,
    justifyContent: 'space-between',
    padding: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.disabledGrey,
    borderRadius: 3,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  date: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  status: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  covers: { flexDirection: 'row', gap: spacing(1) },
});
