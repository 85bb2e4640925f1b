/*
 * Shows the customer's latest orders as a row of cards, or what stands in for them. The store's
 * value decides: undefined draws outlines, null a failure with a retry, an empty list a short
 * text, and a filled one the cards. The lookup by number joins the last two cases without cards
 * and then stays for as long as this is mounted. The link to the whole history comes only with
 * orders.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Scroll } from '#/addresses/tiles/Scroll';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useOrder } from '#/orders/OrderContext';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountSection } from './AccountSection';
import { CARD_SIZE, OrderCard } from './OrderCard';
import { OrderLookup } from './OrderLookup';

/**
 * An upper limit: of 25 orders the first 10 get a card, and of 4 all do. The order is the store's,
 * as nothing is sorted here.
 */
const SHOWN_ORDERS = 10;

/**
 * Fetches the action from the store when it is called, so a retry needs no subscription and no
 * hook.
 */
const loadOrders = () => useOrder.getState().getUserOrderHistory();

/** The latest orders side by side. Who has none, or can't see them now, may look for one by its number. */
export function ProfileOrderHistory() {
  const orders = useOrder(({ orderHistory }) => orderHistory.data);
  // False for undefined, null and an empty list alike, so the branches below test `orders` as well
  // to tell these apart.
  const hasOrders = Boolean(orders?.length);
  // Whatever a new try brings, it takes away no number that has been typed.
  const [hasLookup, setHasLookup] = useState(false);
  // Setting state while rendering makes React render again at once, before the children;
  // `!hasLookup` ends that after one round. Nothing sets it back to false. If a failed load (null)
  // is tried again and brings orders, the cards appear and the lookup stays below them.
  if (orders !== undefined && !hasOrders && !hasLookup) setHasLookup(true);
  return (
    <AccountSection
      link={
        hasOrders && (
          <CtaButton
            customAccessibilityLabel="See all orders"
            onPress={() => navigate(Routes.ACCOUNT__ORDER_HISTORY)}
            testID="accountScreen_seeAllOrderHistoryButton"
            title="See all"
          />
        )
      }
      title="Order History"
      titleId="accountScreen_orderHistoryHeader"
    >
      <View style={styles.content}>
        {orders === undefined && <Outlines />}
        {orders && hasOrders && (
          <Scroll>
            {orders.slice(0, SHOWN_ORDERS).map((order) => (
              <OrderCard key={order.orderNumber} order={order} />
            ))}
          </Scroll>
        )}
        {orders === null && (
          <View style={styles.failure} testID="accountScreen_orderHistoryErrorMessage">
            <LoadFailure
              isSection
              onRetry={loadOrders}
              title="Something went wrong while fetching your order history. Please check again later or search for a past order below."
            />
          </View>
        )}
        {orders && !hasOrders && (
          <Text style={styles.text}>
            You haven't ordered anything lately. An older order can be found by its number.
          </Text>
        )}
        {hasLookup && <OrderLookup />}
      </View>
    </AccountSection>
  );
}

/**
 * Three cards' worth of blocks, 576 wide before the gaps. What is too wide is clipped, not
 * wrapped.
 */
const Outlines = () => (
  <Placeholder style={styles.outlines}>
    {['first', 'second', 'third'].map((order) => (
      <PlaceholderBlock key={order} {...CARD_SIZE} />
    ))}
  </Placeholder>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  // Whatever comes in place of the outlines, what stands below it stays where it is.
  content: { minHeight: CARD_SIZE.height, gap: spacing(2) },
  failure: { minHeight: CARD_SIZE.height, justifyContent: 'center' },
  outlines: { flexDirection: 'row', gap: spacing(2), overflow: 'hidden', marginRight: -spacing(2) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
