/*
 * Builds the card stack that runs from the cart through store choice, address check, gift options
 * and checkout to the submitted order. Each screen of its own names its component through
 * getComponent, which React Navigation calls when it renders that screen. Options set on the
 * navigator hold for a card until that screen's own options override them. The cart and checkout
 * headers are both given NavSummary, so count and price stay in view from one to the other.
 */
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { CartGiftOptions } from '#/cart/gifts/CartGiftOptions';
import { CartScreen } from '#/cart/screen/CartScreen';
import { CartVerifyAddressScreen } from '#/checkout/address/CartVerifyAddressScreen';
import { NewOrderSubmittedScreen } from '#/checkout/confirmation/NewOrderSubmittedScreen';
import { CartCheckoutScreen } from '#/checkout/screen/CartCheckoutScreen';
import { UserSessionWebview } from '#/content/UserSessionWebview';
import { MainHeader } from '#/home/MainHeader';
import { JoinQFRewards } from '#/membership/join/JoinQFRewards';
import { Routes } from '#/navigation/routes';
import { PdpScreen } from '#/product/page/PdpScreen';
import { MyQfStores } from '#/stores/details/MyQfStores';
import { EventDetailsScreen } from '#/stores/events/EventDetailsScreen';
import { SelectStore } from '#/stores/SelectStore';
import { backHeader, cardOptions, eventHeader } from '../headers';
import { cardLayout } from '../screenLayout';
import { sharedScreens } from '../sharedScreens';
import { NavSummary } from './NavSummary';

/**
 * Created once for the module: a navigator made inside the component would be a new type at each
 * render, and its open cards would be lost.
 */
const Stack = createStackNavigator();

/**
 * The order of the spreads decides which option wins: cardOptions comes after headerMode and
 * gestureEnabled and may replace them, and on checkout backHeader comes after gestureEnabled in
 * the same way. Without an initialRouteName the stack opens on its first child, the cart.
 * sharedScreens is called, not rendered as a component, because a navigator accepts only screens,
 * groups and fragments as direct children.
 */
export function CartStackNavigator() {
  return (
    <Stack.Navigator
      screenLayout={cardLayout}
      screenOptions={{ headerMode: 'screen', gestureEnabled: true, ...cardOptions }}
    >
      <Stack.Screen
        name={Routes.CART__MAIN}
        getComponent={() => CartScreen}
        options={{
          title: 'Cart',
          // NavSummary renders nothing until the cart is known, so the right side of this header
          // can be empty at first.
          header: (props) => <MainHeader headerProps={props} showProfileButton={false} rightComp={<NavSummary />} />,
        }}
      />
      <Stack.Screen
        name={Routes.CART__SELECT_STORE}
        getComponent={() => SelectStore}
        options={{ title: 'Cart', ...backHeader('Cart') }}
      />
      <Stack.Screen name={Routes.CART__STORE_DETAILS} getComponent={() => MyQfStores} />
      <Stack.Screen name={Routes.CART__EVENT_DETAILS} getComponent={() => EventDetailsScreen} options={eventHeader} />
      <Stack.Screen name={Routes.CART__VERIFY_ADDRESS} getComponent={() => CartVerifyAddressScreen} />
      <Stack.Screen name={Routes.CART__PDP_MAIN} getComponent={() => PdpScreen} options={backHeader('Cart')} />
      <Stack.Screen
        name={Routes.CART__GIFT_OPTIONS}
        getComponent={() => CartGiftOptions}
        options={backHeader('Cart')}
      />
      <Stack.Screen
        name={Routes.CART__CHECKOUT}
        getComponent={() => CartCheckoutScreen}
        options={{ gestureEnabled: false, ...backHeader('Cart', { rightComp: <NavSummary /> }) }}
      />
      <Stack.Screen name={Routes.CART__WEBVIEW} getComponent={() => UserSessionWebview} />
      <Stack.Screen
        name={Routes.CART__ORDERS}
        getComponent={() => NewOrderSubmittedScreen}
        options={{ title: 'Cart', gestureEnabled: false, headerShown: false }}
      />
      <Stack.Screen
        name={Routes.CART_JOIN_QF_REWARDS}
        getComponent={() => JoinQFRewards}
        options={{
          ...TransitionPresets.ModalPresentationIOS,
          gestureEnabled: true,
          cardOverlayEnabled: true,
          animation: 'default',
          headerShown: false,
        }}
      />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
