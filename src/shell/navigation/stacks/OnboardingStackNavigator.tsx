import { createStackNavigator } from '@react-navigation/stack';
import { WelcomeScreen } from '#/shell/onboarding/welcome/WelcomeScreen';
import { plainHeader } from '../headers';
import { later } from '../LaterScreen';
import { Routes } from '../routes';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function OnboardingStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={Routes.ONBOARDING__WELCOME} screenOptions={plainHeader}>
      <Stack.Screen
        name={Routes.ONBOARDING__WELCOME}
        getComponent={() => WelcomeScreen}
        options={{ header: () => null }}
      />
      <Stack.Screen name={Routes.ONBOARDING__CHOOSE_CATEGORY} getComponent={later('Interests')} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
