/*
 * Builds the outermost stack, with the app's own navigation at the bottom and the scanner as a
 * second screen beside it. Because the scanner lies outside the tabs, opening it changes nothing
 * in them, and going back uncovers them as they were.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Routes } from '#/navigation/routes';
import { BarcodeScannerScreen } from '#/search/scanner/BarcodeScannerScreen';
import { AppNavigation } from './AppNavigation';
import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator();

/** The app, and the barcode scanner that slides over all of it. */
export function RootStack() {
  return (
    <Stack.Navigator screenLayout={screenLayout} initialRouteName={Routes.ROOT}>
      <Stack.Screen name={Routes.ROOT} getComponent={() => AppNavigation} options={{ headerShown: false }} />
      <Stack.Screen
        name={Routes.SEARCH__BARCODE_SCAN}
        getComponent={() => BarcodeScannerScreen}
        options={{ headerShown: false, animation: 'slide_from_bottom' }}
      />
    </Stack.Navigator>
  );
}
