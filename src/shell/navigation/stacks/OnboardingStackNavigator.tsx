import { createStackNavigator } from '@react-navigation/stack';
import { ChooseInterests } from '#/shell/onboarding/tastes/ChooseInterests';
import { WelcomeScreen } from '#/shell/onboarding/welcome/WelcomeScreen';
import { cardOptions } from '../headers';
import { Routes } from '../routes';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function OnboardingStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={Routes.ONBOARDING__WELCOME} screenOptions={cardOptions}>
      <Stack.Screen
        name={Routes.ONBOARDING__WELCOME}
        getComponent={() => WelcomeScreen}
        options={{ header: () => null }}
      />
      <Stack.Screen name={Routes.ONBOARDING__CHOOSE_CATEGORY} getComponent={() => ChooseInterests} />
      {sharedScreens()}
    </Stack.Navigator>
  );
}
