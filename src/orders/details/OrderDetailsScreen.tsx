/*
 * Shows one placed order under its number and loads it anew when the screen opens, unless it has
 * just been looked up. The order that is drawn comes from the order store, not from the loader:
 * loadOrder has the store fetch, and its own result only tells whether a new record arrived. So an
 * order already in the store stays visible during a load and after a failed one, and the failure
 * page is left for when there is nothing to show.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toDayMonthCommaYear } from '#/core/dates/dates';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { icons } from '#/ui/assets/icons';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useOrder } from '../OrderContext';
import { orderEmail } from '../rules';
import { OrderDetails } from './OrderDetails';

type OrderDetailsParams = {
  /** The number of the placed order. */
  orderId: string;
  /** It has just been looked up. */
  isFresh?: boolean;
};

/**
 * Adds this route's parameters to the shared RouteParams interface by declaration merging, which
 * lets useParams below be typed by the route alone.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.ACCOUNT_ORDER_DETAILS]: OrderDetailsParams;
  }
}

/** Loads an order anew. Until that has worked, what was known of it stays. */
async function loadOrder(orderNumber: string) {
  const { orderHistory, orderDetails, getOrderDetails } = useOrder.getState();
  // Kept from before the request, since the comparison at the end needs the old record.
  const former = orderDetails[orderNumber];
  const email = orderEmail(former);
  const entry = orderHistory.data?.find((order) => order.orderNumber === orderNumber);
  // Without an email no request is made; the record then stays the same and the result is null. An
  // order that isn't in the loaded history is asked for by its number alone.
  if (email) await getOrderDetails([entry ?? { orderNumber }], { email, merge: true });
  const order = useOrder.getState().orderDetails[orderNumber];
  // Success is recognised by identity: the store must hold another object than before. A record
  // changed in place would count as a failed load.
  return order && order !== former ? order : null;
}

/** A placed order: where it is, what it cost, and what can still be changed. */
export function OrderDetailsScreen() {
  const params = useParams(Routes.ACCOUNT_ORDER_DETAILS);
  // Nothing of one order stays for the next.
  return <PlacedOrder key={params.orderId} {...params} />;
}

function PlacedOrder({ orderId, isFresh }: OrderDetailsParams) {
  const order = useOrder(({ orderDetails }) => orderDetails[orderId]);
  /** Counts in place of the first load. */
  const found = useRef(isFresh && order);
  const { data, status, retry, renew } = useLoaded(orderId, async () => {
    // Taken out once and then cleared, so the first run can be answered from the store, while a
    // later retry or renewal goes to loadOrder. If the order isn't fresh, or isn't in the store,
    // the first run loads it too.
    const known = found.current;
    found.current = undefined;
    return known || loadOrder(orderId);
  });
  const isLoading = status === 'loading';

  useEffect(() => {
    crashReporter.event('OrderDetail_VIEWED', { orderId });
  }, [orderId]);

  const heading = (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        Order Details
      </Text>
      {(order || isLoading) && (
        // While it loads, the line keeps its place.
        <Text style={styles.text}>{order ? `Order Date : ${toDayMonthCommaYear(order.orderDate)}` : ' '}</Text>
      )}
      <Text style={styles.text}>Order Number : {orderId}</Text>
    </View>
  );

  // Whatever the load is doing, a stored order wins. A null from the loader marks it as old
  // instead of replacing it with the failure page.
  if (order) {
    return (
      <OrderDetails
        heading={heading}
        isOld={data === null}
        isRefreshing={isLoading}
        onChanged={renew}
        onRefresh={retry}
        order={order}
      />
    );
  }
  return (
    <ScreenContainer bottom>
      <View style={styles.top}>{heading}</View>
      {isLoading ? (
        <LoadingIndicator isLoading />
      ) : (
        <LoadFailure
          onRetry={retry}
          picture={icons.order_error}
          title="Something went wrong while fetching your order details. Please check again later."
        />
      )}
    </ScreenContainer>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  top: { paddingHorizontal: 16, paddingTop: 16 },
  heading: { gap: 4 },
  title: { ...typography.heading2, marginBottom: 4, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
