/*
 * Shows the cart in one of four states told by useCartLoading: a placeholder, a failure with a
 * retry, an empty cart or a full one. The first load, the retry and pulling down all rest on the
 * same loading module. The full cart holds what its parts share, namely the gift choice, the
 * recommendation and the scroll position, and hands it down. The saved items and the recently
 * viewed products appear in both the empty and the full cart.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { EnterDiscounts } from '#/cart/discounts/EnterDiscounts';
import { DigitalItemsNotice } from '#/cart/savedForLater/DigitalItemsNotice';
import { SaveForLater } from '#/cart/savedForLater/SaveForLater';
import { useSaveForLaterContext } from '#/cart/savedForLater/SaveForLaterContext';
import { OrderSummary } from '#/cart/summary/OrderSummary';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { theme } from '#/ui/theme/theme';
import { AvailabilityShoppingCart } from './AvailabilityShoppingCart';
import { CartItems } from './CartItems';
import { CartPlaceholder, RecommendationPlaceholder } from './CartPlaceholder';
import { CheckoutButton } from './CheckoutButton';
import { EmptyCart } from './EmptyCart';
import { RecentlyViewed } from './RecentlyViewed';
import { ShippingDetails } from './ShippingDetails';
import { UpsellSection, useRecommendation } from './UpsellSection';
import { loadCartScreen, useCartLoading } from './useCartLoading';
import { useGiftCardPricing } from './useGiftCardPricing';
import { useGiftChoice } from './useGiftChoice';
import { useSpokenChanges } from './useSpokenChanges';

/**
 * Merges into the app's route types, so that useParams knows what the cart can be opened with.
 * Both are optional, as the cart is also opened without them.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.CART__MAIN]: { should_go_to_checkout?: boolean; member_ship_open?: boolean };
  }
}

/** The customer's cart. */
export function CartScreen() {
  const state = useCartLoading();
  // The empty dependency list reports one view for each time the screen is mounted, not for each
  // change of state.
  useEffect(() => crashReporter.event('Cart_VIEWED'), []);
  return (
    <ScreenContainer>
      {state === 'loading' && <CartPlaceholder />}
      {state === 'failed' && <LoadFailure onRetry={() => loadCartScreen()} title="Your cart couldn't be loaded." />}
      {state === 'empty' && <CartWithoutItems />}
      {state === 'full' && <CartWithItems />}
    </ScreenContainer>
  );
}

function CartWithoutItems() {
  // What stands below the saved items waits for them, or it would move under the finger.
  const areSavedItemsComing = useSaveForLaterContext(
    ({ saveForLaterList: { data, status } }) => status === 'loading' && !data?.length,
  );
  // When a list that has items is loaded again, its data is still there, so the recently viewed
  // products stay. They wait just while it loads with nothing to show, be it null or an empty
  // list.
  return (
    <ScrollContainer contentContainerStyle={styles.content}>
      <EmptyCart />
      <View style={styles.sections}>
        <SaveForLater hideTopBorder />
        {!areSavedItemsComing && <RecentlyViewed onAdded={() => {}} />}
      </View>
    </ScrollContainer>
  );
}

/**
 * A component of its own, so that the hooks below run only while the cart has items.
 */
function CartWithItems() {
  const linking = useLinkingWish();
  const cart = useCartContext(({ cartData }) => cartData);
  // One choice for two places: ShippingDetails lets the customer toggle it, and CheckoutButton
  // needs it at checkout.
  const gift = useGiftChoice();
  // Undefined means that the answer is still awaited. Any other empty value means that there is
  // none, and then neither the placeholder nor the section is drawn.
  const recommendation = useRecommendation();
  const { isBusy, run } = useBusy();
  useGiftCardPricing();
  useSpokenChanges();
  // Kept so that adding a recently viewed product can scroll up to the cart's items, which stand
  // at the top.
  const scrollView = useRef<ScrollViewInstance>(null);

  // While the recommendation is awaited, the sections below are mounted but hidden. They can get
  // ready meanwhile and don't jump when it arrives. CheckoutButton stands outside the scrolled
  // content, so it doesn't scroll away.
  return (
    <>
      <ScrollContainer
        contentContainerStyle={styles.content}
        onRefresh={() => run(() => loadCartScreen())}
        refreshing={isBusy}
        scrollRef={(view) => {
          scrollView.current = view;
        }}
      >
        <ShippingDetails cart={cart} includesGift={gift.isChosen} onToggleGift={gift.toggle} />
        <AvailabilityShoppingCart />
        <DigitalItemsNotice />
        <CartItems />
        {recommendation === undefined && <RecommendationPlaceholder />}
        <View style={[styles.sections, recommendation === undefined && styles.hidden]}>
          {recommendation && <UpsellSection {...recommendation} />}
          <EnterDiscounts
            giftCardVisible={false}
            isMemberShipOpen={linking.isWished}
            onMemberShipClose={linking.forget}
            otherDiscountsVisible={false}
          />
          <OrderSummary isCartPage />
          <SaveForLater />
          <RecentlyViewed onAdded={() => scrollView.current?.scrollTo({ y: 0, animated: true })} />
        </View>
      </ScrollContainer>
      <CheckoutButton includesGift={gift.isChosen} />
    </>
  );
}

/** Who has signed in to link a membership finds the sheet for it open, until they close it. */
function useLinkingWish() {
  const { member_ship_open: isWished } = useParams(Routes.CART__MAIN);
  // The route name 'cart' serves the types alone: setParams acts on the screen that this is drawn
  // in.
  const { setParams } = useNavigation<NavigationProp<{ cart: { member_ship_open: boolean } }, 'cart'>>();
  // The route's parameter is the only record of the wish. Closing the sheet must write false
  // there, or the next render would find it wished for still.
  return { isWished, forget: () => setParams({ member_ship_open: false }) };
}

const { spacing } = theme;

/**
 * With display 'none' the hidden sections take no room but stay mounted and keep their state.
 */
const styles = StyleSheet.create({
  content: { paddingTop: spacing(2) },
  sections: { gap: spacing(4), paddingTop: spacing(4) },
  hidden: { display: 'none' },
});
