import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Routes } from '#/navigation/routes';
import { MyQfStores } from '#/stores/details/MyQfStores';
import { EventDetailsScreen } from '#/stores/events/EventDetailsScreen';
import { StoreEvents } from '#/stores/events/StoreEvents';
import { StoreSearchStore } from '#/stores/finder/StoreSearchStore';
import { theme } from '#/ui/theme/theme';
import { backHeader, cardOptions, eventHeader } from '../headers';
import { later } from '../LaterScreen';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function MyQfStack() {
  return (
    <Stack.Navigator
      initialRouteName={Routes.MY_QF__SEARCH_STORE}
      screenOptions={{ headerMode: 'screen', gestureEnabled: true, ...cardOptions }}
    >
      <Stack.Screen
        name={Routes.MY_QF__SEARCH_STORE}
        getComponent={() => StoreSearchStore}
        options={{ title: 'Stores', ...backHeader('Stores', { hideBackButton: true }) }}
      />
      <Stack.Screen name={Routes.MY_QF_TAB} component={MyQfTabs} options={{ headerShown: false }} />
      <Stack.Screen name={Routes.MY_QF__STORE_DETAILS} getComponent={() => MyQfStores} options={backHeader('Stores')} />
      <Stack.Screen name={Routes.MY_QF__EVENTS} getComponent={() => StoreEvents} />
      <Stack.Screen name={Routes.MY_QF__EVENT_DETAILS} getComponent={() => EventDetailsScreen} options={eventHeader} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}

const TopTabs = createMaterialTopTabNavigator();

/** The tabs stand at the very top, where other screens have their header. */
function MyQfTabs() {
  const { top } = useSafeAreaInsets();
  return (
    <TopTabs.Navigator
      screenOptions={{
        lazy: true,
        tabBarAllowFontScaling: false,
        tabBarLabelStyle: theme.typography.subTitle2,
        tabBarStyle: { paddingTop: top },
      }}
    >
      <TopTabs.Screen
        name={Routes.MY_QF__STORE_DETAILS}
        getComponent={() => MyQfStores}
        options={{ title: 'My Store' }}
      />
      <TopTabs.Screen name={Routes.MY_QF__COUPONS} getComponent={later('Coupons')} options={{ title: 'Coupons' }} />
      <TopTabs.Screen
        name={Routes.MY_QF__MEMBERSHIP}
        getComponent={later('Membership')}
        options={{ title: 'Membership' }}
      />
    </TopTabs.Navigator>
  );
}
