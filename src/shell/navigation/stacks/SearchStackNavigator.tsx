import { createStackNavigator } from '@react-navigation/stack';
import { Routes } from '#/navigation/routes';
import { cardOptions } from '../headers';
import { later } from '../LaterScreen';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function SearchStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerMode: 'screen', ...cardOptions }}>
      <Stack.Screen name={Routes.SEARCH__MAIN} getComponent={later('Search')} options={{ title: '' }} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
