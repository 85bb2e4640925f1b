/*
 * Builds the card stack around the store finder, and within one of its cards a second navigator
 * with top tabs for the store, the coupons and the membership. The finder is the first card and
 * has no back button; its header leads to the coupons instead. The stack opens MyQfTabs like any
 * other card, and the tabs then manage their own current page. Store details can therefore stand
 * as a card or as a tab.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { View } from 'react-native';
import { MyQfMembershipScreen } from '#/membership/tab/MyQfMembershipScreen';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { topTabBarStyle } from '#/navigation/TabPage';
import { CouponsScreen } from '#/stores/coupons/CouponsScreen';
import { MyQfStores } from '#/stores/details/MyQfStores';
import { EventDetailsScreen } from '#/stores/events/EventDetailsScreen';
import { StoreEvents } from '#/stores/events/StoreEvents';
import { StoreSearchStore } from '#/stores/finder/StoreSearchStore';
import { CtaButton } from '#/ui/sections/CtaButton';
import { theme } from '#/ui/theme/theme';
import { backHeader, cardOptions, eventHeader } from '../headers';
import { cardLayout, tabLayout } from '../screenLayout';
import { sharedScreens } from '../sharedScreens';

/**
 * Stays outside the component so that its type, and with it the open cards, survives a new render.
 */
const Stack = createStackNavigator();

/**
 * Routes.MY_QF__STORE_DETAILS is registered here and again in MyQfTabs. React Navigation asks the
 * innermost navigator first, so the name switches tabs when used from within the tabs and concerns
 * the card when used from elsewhere in the stack. Renaming one of the two changes where such a
 * call ends.
 */
export function MyQfStack() {
  return (
    <Stack.Navigator
      screenLayout={cardLayout}
      initialRouteName={Routes.MY_QF__SEARCH_STORE}
      screenOptions={{ headerMode: 'screen', gestureEnabled: true, ...cardOptions }}
    >
      <Stack.Screen
        name={Routes.MY_QF__SEARCH_STORE}
        getComponent={() => StoreSearchStore}
        options={{ title: 'Stores', ...backHeader('Stores', { hideBackButton: true, rightComp: <CouponsLink /> }) }}
      />
      <Stack.Screen name={Routes.MY_QF_TAB} component={MyQfTabs} options={backHeader('Stores')} />
      <Stack.Screen name={Routes.MY_QF__STORE_DETAILS} getComponent={() => MyQfStores} options={backHeader('Stores')} />
      <Stack.Screen name={Routes.MY_QF__EVENTS} getComponent={() => StoreEvents} options={{ title: 'Events' }} />
      <Stack.Screen name={Routes.MY_QF__EVENT_DETAILS} getComponent={() => EventDetailsScreen} options={eventHeader} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}

/** A guest is asked to sign in first. */
const CouponsLink = () => (
  // Its text, not its press area, ends where the content does.
  <View style={{ marginRight: -theme.spacing(1) }}>
    <CtaButton onPress={() => navigate(Routes.MY_QF__COUPONS)} title="Coupons" />
  </View>
);

/**
 * The tabs need a navigator object of their own, since each one keeps a separate list of routes.
 */
const TopTabs = createMaterialTopTabNavigator();

/**
 * With backBehavior "none", going back doesn't step through the tabs visited before but is left to
 * the surrounding stack, which closes the whole card. Because of lazy, a tab's screen is first
 * rendered when the customer comes to it, so its loading doesn't start with the first tab.
 */
function MyQfTabs() {
  return (
    <TopTabs.Navigator
      backBehavior="none"
      screenLayout={tabLayout}
      screenOptions={{
        lazy: true,
        tabBarAllowFontScaling: false,
        // Room for "Membership" on a narrow phone.
        tabBarItemStyle: { paddingHorizontal: 0 },
        tabBarLabelStyle: theme.typography.subTitle2,
        tabBarStyle: topTabBarStyle,
      }}
    >
      <TopTabs.Screen
        name={Routes.MY_QF__STORE_DETAILS}
        getComponent={() => MyQfStores}
        options={{ title: 'My Store' }}
      />
      <TopTabs.Screen name={Routes.MY_QF__COUPONS} getComponent={() => CouponsScreen} options={{ title: 'Coupons' }} />
      <TopTabs.Screen
        name={Routes.MY_QF__MEMBERSHIP}
        getComponent={() => MyQfMembershipScreen}
        options={{ title: 'Membership' }}
      />
    </TopTabs.Navigator>
  );
}
