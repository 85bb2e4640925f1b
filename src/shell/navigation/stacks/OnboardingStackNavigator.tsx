/*
 * Stacks the steps of the first run, from the welcome screen to the choice of interests, with the
 * shared screens beside them. The welcome screen's header function returns null, so no bar appears
 * there, while the next step keeps the header that cardOptions gives.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { Routes } from '#/navigation/routes';
import { ChooseInterests } from '#/onboarding/tastes/ChooseInterests';
import { WelcomeScreen } from '#/onboarding/welcome/WelcomeScreen';
import { cardOptions } from '../headers';
import { cardLayout } from '../screenLayout';
import { sharedScreens } from '../sharedScreens';

const Stack = createStackNavigator();

export function OnboardingStackNavigator() {
  return (
    <Stack.Navigator
      screenLayout={cardLayout}
      initialRouteName={Routes.ONBOARDING__WELCOME}
      screenOptions={cardOptions}
    >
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
