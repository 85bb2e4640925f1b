/*
 * Shows the short confirmation of an order from the route's parameters alone: it fetches nothing,
 * so number and total are just what the caller passed when navigating. It also declares the shape
 * of those parameters for the route, and the Rewards section reads the same entry by itself
 * instead of getting props from here. The sections for guests, Rewards and membership each take no
 * props and decide for themselves what they show. The button to go on shopping stands outside the
 * scrolling part, so it does not scroll away with the text.
 */
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { formatMoney } from '#/core/text/currency';
import { usePageStart } from '#/navigation/arrival';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ContinueShoppingButton } from './ContinueShoppingButton';
import { GuestUpsell } from './GuestUpsell';
import { JoinedQFRewards } from './JoinedQFRewards';
import { MembershipInfo } from './MembershipInfo';

/** What the confirmation of an order tells. */
export type OrderSubmittedParams = {
  /** The number of the placed order. */
  orderId?: string;
  /** What is charged to cards. */
  orderTotal?: number;
  /** The customer wanted to join the rewards programme, and whether that worked. */
  joinedRewards?: boolean;
  /**
   * Read only when joinedRewards is set; without that flag its value changes nothing on the
   * screen.
   */
  joinRewardsStatus?: boolean;
  /** The order brings stamps. */
  rewardStatus?: boolean;
};

/**
 * Merges this route's entry into the interface of the routes module, which gives the parameters
 * their type where they are read. The longer confirmation uses the same key, so a change to the
 * type above reaches both screens and the Rewards section.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    /**
     * The key is computed from the route constant, so the entry follows if the constant's value
     * changes.
     */
    [Routes.CART__ORDERS]: OrderSubmittedParams;
  }
}

/** Thanks for an order that has been placed. */
export function NewOrderSubmittedScreen() {
  // Every parameter is optional. A missing number becomes an empty string, because a fact needs a
  // string as its value; a missing total is passed on as undefined and left to the formatter.
  const { orderId = '', orderTotal } = useParams(Routes.CART__ORDERS);
  // Attached as a ref to the heading, which comes after the icon, and not to the screen's
  // container.
  const start = usePageStart();
  return (
    <ScreenContainer vertical>
      <ScrollContainer contentContainerStyle={styles.content}>
        <Icon size={56} source={icons.shopping_cart} style={styles.icon} />
        <Text accessibilityRole="header" ref={start} style={styles.title}>
          Thank you for your order.
        </Text>
        <GuestUpsell />
        <Text style={styles.text}>
          We’ll get started on your order right away.{'\n'}
          We’ll send you an email confirming the details of your order shortly
        </Text>
        <View style={styles.facts}>
          <Fact label="Order Number:" value={orderId} />
          <Fact label="Order Total:" value={formatMoney(orderTotal)} />
        </View>
        <Text style={styles.note}>
          In most cases, you can review and update your order up to 15 minutes after purchase from {deployment.siteName}
        </Text>
        <JoinedQFRewards />
        <MembershipInfo />
      </ScrollContainer>
      <ContinueShoppingButton />
    </ScreenContainer>
  );
}

/**
 * Marking the view as accessible joins label and value into one element, so a screen reader reads
 * "Order Number:" together with its value. Each fact takes an equal share of the row through flex:
 * 1.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View accessible style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 40 },
  icon: { alignSelf: 'center' },
  title: { ...typography.heading2, textAlign: 'center', color: palette.grey1 },
  facts: { flexDirection: 'row', paddingVertical: 16, borderRadius: 8, backgroundColor: palette.lightGrey },
  fact: { flex: 1, alignItems: 'center', gap: 4 },
  label: { ...typography.body2, color: palette.grey3 },
  value: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body1, lineHeight: 24, textAlign: 'center', color: palette.grey2 },
  note: { ...typography.body2, lineHeight: 20, textAlign: 'center', color: palette.grey3 },
});
