/*
 * Puts the search screen at the bottom of a card stack, with the shared screens to open above it.
 * Only the search screen's own options hide the header; the shared ones aren't touched by that.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { Routes } from '#/navigation/routes';
import { SearchTabScreen } from '#/search/tab/SearchScreen';
import { cardOptions } from '../headers';
import { cardLayout } from '../screenLayout';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function SearchStackNavigator() {
  return (
    <Stack.Navigator screenLayout={cardLayout} screenOptions={{ headerMode: 'screen', ...cardOptions }}>
      <Stack.Screen
        name={Routes.SEARCH__MAIN}
        getComponent={() => SearchTabScreen}
        options={{ title: '', headerShown: false }}
      />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
