/*
 * Puts the onboarding and the main tabs into one stack and chooses the first of them from the
 * launch result in the app context. A missing launch result, or one that names anything but the
 * home area, leads to the onboarding.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HOME_AREA, Routes } from '#/navigation/routes';
import { useApp } from '#/shell/start/AppContext';
import { MainBottomTabNavigator } from './MainBottomTabNavigator';
import { screenLayout } from './screenLayout';
import { OnboardingStackNavigator } from './stacks/OnboardingStackNavigator';

const Stack = createNativeStackNavigator();

/** The onboarding and the main area, one at a time. How the app was launched decides which comes first. */
export function AppNavigation() {
  // Has to be known before the navigator mounts: `initialRouteName` is read for the first state
  // only, so a later launch result moves nobody.
  const launchedStack = useApp(({ appLaunchResult }) => appLaunchResult?.stackName);
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName={launchedStack === HOME_AREA ? HOME_AREA : Routes.ONBOARDING}
      screenOptions={{ headerShown: false, presentation: 'card' }}
    >
      <Stack.Screen name={Routes.ONBOARDING} getComponent={() => OnboardingStackNavigator} />
      <Stack.Screen name={HOME_AREA} getComponent={() => MainBottomTabNavigator} />
    </Stack.Navigator>
  );
}
