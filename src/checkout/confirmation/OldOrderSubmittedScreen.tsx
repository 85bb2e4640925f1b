/*
 * Shows the long confirmation: thanks and order number at once, then the groups of items and the
 * price summary when they have been fetched. The order is looked up by the number from the route
 * together with the customer's email. Until there is data, the loading section stands in for
 * groups and summary, and its retry comes from the same loader. Heading, number and shopping
 * button do not depend on the fetch, so they remain when it fails.
 */
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { SubmittedOrderSummary } from '#/orders/details/SubmittedOrderSummary';
import { orderEmail } from '#/orders/rules';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useLoaded } from '#/ui/screens/useLoaded';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ContinueShoppingButton } from './ContinueShoppingButton';
import { GuestUpsell } from './GuestUpsell';
import { ItemGroupSection } from './ItemGroupSection';
import { fetchOrderData } from './submittedOrder';

/** Thanks for an order with all that is in it. It takes the same parameters as the short confirmation. @public */
export function OldOrderSubmittedScreen() {
  const { orderId = '' } = useParams(Routes.CART__ORDERS);
  // The selector ignores the customer it could receive and calls orderEmail instead; doing so
  // within the hook has the email worked out again whenever the selector runs.
  const email = useCustomer(() => orderEmail());
  // The key holds both values that the request depends on, so another order or another email gives
  // another key. The fetch resolves to null when the reply is not valid or holds no items; groups
  // and summary are then left out.
  const { data, retry } = useLoaded(`${orderId} ${email}`, () => fetchOrderData(email, orderId));
  // The empty list of dependencies ties the event to mounting, so re-renders, such as the one when
  // the data arrives, don't report it again.
  useEffect(() => crashReporter.event('OrderSubmitted_VIEWED'), []);

  return (
    <ScreenContainer vertical>
      <ScrollContainer contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          Thank you for your order.
        </Text>
        <GuestUpsell />
        <Text style={styles.number}>Order number: {orderId}</Text>
        <UntilLoaded
          data={data}
          isSection
          onRetry={retry}
          reason="Your order has been placed all the same."
          title="What you have ordered couldn't be loaded."
        />
        {data?.itemGroups.map((group, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no names, and none ever moves
          <Fragment key={index}>
            <ItemGroupSection group={group} />
            <View style={styles.divider} />
          </Fragment>
        ))}
        {data && <SubmittedOrderSummary orderPrice={data.summary.total ?? 0} orderSummary={data.summary} />}
      </ScrollContainer>
      <ContinueShoppingButton />
    </ScreenContainer>
  );
}

const { palette, typography } = theme;

/**
 * A divider follows every group, the last one too, and so also parts the items from the summary.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 40, paddingBottom: 24 },
  title: { ...typography.heading2, textAlign: 'center', color: palette.grey1 },
  number: { ...typography.subTitle1, textAlign: 'center', color: palette.grey1 },
  divider: { height: 1, backgroundColor: palette.disabledGrey },
});
