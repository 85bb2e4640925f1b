import { createNativeStackNavigator } from '@react-navigation/native-stack';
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
      <Stack.Screen
        name={Routes.JOIN_QF_REWARDS}
        getComponent={() => JoinQFRewards}
        options={{ presentation: 'modal', gestureEnabled: true, headerShown: false }}
      />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
