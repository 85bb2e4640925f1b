import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { TabPage, topTabBarStyle } from '#/navigation/TabPage';
import { device } from '#/platform/device';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { LoginScreen } from './LoginScreen';
import type { LoginScreenProps } from './loginParams';
import { SignupScreen } from './SignupScreen';

const Tabs = createMaterialTopTabNavigator();

/** Each sign-in leads where it was opened for. Whoever leaves it takes nothing of that along to the next one. */
function useOwnDestination() {
  const [destination] = useState(() => useGuestInfoContext.getState().guestEmail.previousScreen);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const { setPreviousScreen } = useGuestInfoContext.getState();
    setPreviousScreen(destination);
    return () => setPreviousScreen(undefined);
  }, [destination, isFocused]);
}

/** Signing in, and beside it creating an account. */
export function LoginSingupTabNavigator({ route }: LoginScreenProps) {
  useOwnDestination();
  const { width } = useResponsiveDimensions();
  const margin = theme.spacing(device.isTablet ? 4 : 2);
  const { palette, typography } = theme;

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Tabs.Navigator
        backBehavior="none"
        initialRouteName={route.params?.routeName ?? Routes.MODAL__LOGIN}
        screenLayout={({ children }) => <TabPage>{children}</TabPage>}
        screenOptions={{
          lazy: true,
          tabBarActiveTintColor: palette.linkGreen,
          tabBarInactiveTintColor: palette.grey3,
          tabBarAllowFontScaling: false,
          tabBarLabelStyle: { ...typography.subTitle1, color: undefined, textTransform: 'none' },
          tabBarItemStyle: { width: width / 2 },
          tabBarIndicatorStyle: {
            height: 3,
            width: width / 2 - margin * 2,
            marginLeft: margin,
            backgroundColor: palette.linkGreen,
          },
          tabBarStyle: topTabBarStyle,
        }}
      >
        <Tabs.Screen
          getComponent={() => LoginScreen}
          initialParams={route.params}
          name={Routes.MODAL__LOGIN}
          options={{ title: 'Sign In', tabBarButtonTestID: 'login_tabBarButton' }}
        />
        <Tabs.Screen
          getComponent={() => SignupScreen}
          initialParams={route.params}
          name={Routes.MODAL__SIGNUP}
          options={{ title: 'Create Account', tabBarButtonTestID: 'createAccount_tabBarButton' }}
        />
      </Tabs.Navigator>
    </>
  );
}
