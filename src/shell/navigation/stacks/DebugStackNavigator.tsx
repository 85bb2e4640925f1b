import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { later } from '../LaterScreen';
import { Routes } from '../routes';

const Stack = createNativeStackNavigator();

export function DebugStackNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={Routes.DEBUG_TAB} getComponent={later('Debug Screen')} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
