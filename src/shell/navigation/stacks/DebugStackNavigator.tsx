/*
 * Gives the debug screen a native stack of its own, with no header and with the layout that the
 * other native stack uses.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Routes } from '#/navigation/routes';
import { DebugScreen } from '#/shell/debug/DebugScreen';
import { screenLayout } from '../screenLayout';

const Stack = createNativeStackNavigator();

export function DebugStackNavigator() {
  return (
    <Stack.Navigator screenLayout={screenLayout}>
      <Stack.Screen name={Routes.DEBUG_TAB} getComponent={() => DebugScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
