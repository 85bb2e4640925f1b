import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Discovery } from '#/home/Discovery';
import { MainHeader } from '#/home/MainHeader';
import { JoinQFRewards } from '#/membership/join/JoinQFRewards';
import { Routes } from '#/navigation/routes';
import { Categories } from '#/search/browse/Categories';
import { MyQfStores } from '#/stores/details/MyQfStores';
import { backHeader, plainHeader } from '../headers';
import { screenLayout } from '../screenLayout';
import { sharedScreens } from '../sharedScreens';

const Stack = createNativeStackNavigator();

/**
 * Comes from below, and goes when its head is pulled down. With `presentation: 'modal'` an iPhone would give it a window of
 * its own, and show no alert and no sheet of the app meanwhile.
 */
const risingCard: NativeStackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  gestureResponseDistance: { bottom: 120 },
  headerShown: false,
};

export function HomeStackNavigator() {
  return (
    <Stack.Navigator screenLayout={screenLayout} initialRouteName={Routes.HOME__MAIN} screenOptions={plainHeader}>
      <Stack.Screen
        name={Routes.HOME__MAIN}
        getComponent={() => Discovery}
        options={{ header: (props) => <MainHeader headerProps={props} home /> }}
      />
      <Stack.Screen name={Routes.HOME__CATEGORIES} getComponent={() => Categories} options={backHeader('Home')} />
      <Stack.Screen name={Routes.HOME__STORE_DETAILS} getComponent={() => MyQfStores} />
      <Stack.Screen name={Routes.JOIN_QF_REWARDS} getComponent={() => JoinQFRewards} options={risingCard} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
