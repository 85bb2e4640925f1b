/*
 * Builds the tabs of the main area, with one more for debugging while that mode is on. The name of
 * the screen in front inside a tab decides whether the bar is shown, and the same answer goes to
 * the screens through `IsBottomClear`. A press on a tab reaches the `tabPress` listener before the
 * navigator changes tabs, so the listener still sees the old state; it is there that the cart is
 * taken back to its first screen.
 */
import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  type BottomTabNavigationProp,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHomeContext } from '#/home/HomeContext';
import { stayAtTabs } from '#/navigation/arrival';
import { Routes } from '#/navigation/routes';
import { phoneSystem } from '#/platform/os';
import { IsBottomClear } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useBar } from '#/ui/toasts/bars';
import { mainTabLayout } from './screenLayout';
import { CartStackNavigator } from './stacks/CartStackNavigator';
import { DebugStackNavigator } from './stacks/DebugStackNavigator';
import { HomeStackNavigator } from './stacks/HomeStackNavigator';
import { MyQfStack } from './stacks/MyQfStack';
import { SearchStackNavigator } from './stacks/SearchStackNavigator';
import { CartItemCount } from './tabBar/CartItemCount';
import { CartIcon, DebugIcon, HomeIcon, SearchIcon, StoresIcon, type TabIconProps } from './tabBar/TabIcons';
import { useTabBarOptions } from './tabBar/useTabBarOptions';

const Tabs = createBottomTabNavigator();

/** While one of these is open, nothing should lead the customer away. */
const ROUTES_WITHOUT_TAB_BAR: string[] = [
  Routes.ONBOARDING__LOGIN_SIGNUP,
  Routes.CART__CHECKOUT,
  Routes.CART__ORDERS,
  Routes.JOIN_QF_REWARDS,
  Routes.CART_JOIN_QF_REWARDS,
];

type TabRoute = RouteProp<Record<string, object | undefined>>;

/**
 * The name comes from the state of the stack inside the tab. Until that stack has a state or has
 * been told which screen to open there is no name, which counts as not listed: the bar is shown.
 */
export const getIsTabBarShown = (route: TabRoute) =>
  !ROUTES_WITHOUT_TAB_BAR.includes(getFocusedRouteNameFromRoute(route) ?? '');

export function MainBottomTabNavigator() {
  const tabBarOptions = useTabBarOptions();
  const isDebugMode = useHomeContext(({ debugMode }) => debugMode);

  return (
    <Tabs.Navigator
      screenLayout={(screen) => (
        <IsBottomClear value={getIsTabBarShown(screen.route)}>{mainTabLayout(screen)}</IsBottomClear>
      )}
      screenOptions={({ route }) => ({
        ...tabBarOptions,
        headerShown: false,
        ...(!getIsTabBarShown(route) && { tabBarStyle: { display: 'none' } }),
      })}
      screenListeners={({ navigation, route }) => ({
        // The event comes ahead of the change of tabs, so `isFocused` tells whether the pressed
        // tab was in front before. A second press on the same tab therefore doesn't call
        // `stayAtTabs`.
        tabPress() {
          if (!navigation.isFocused()) stayAtTabs();
          if (route.name === Routes.CART_TAB) returnToFirstScreen(navigation, route.key);
        },
      })}
      tabBar={(bar) => <TabBar {...bar} />}
    >
      <Tabs.Screen name={Routes.HOME_TAB} getComponent={() => HomeStackNavigator} options={tab('Home', HomeIcon)} />
      <Tabs.Screen name={Routes.MY_QF_TAB} getComponent={() => MyQfStack} options={tab('Stores', StoresIcon)} />
      <Tabs.Screen
        name={Routes.CART_TAB}
        getComponent={() => CartStackNavigator}
        options={{
          ...tab('Cart', CartIcon),
          // Takes the icon and label out of the props and puts the count next to them inside the
          // same pressable, so a tap on the number presses the tab too. The other props carry the
          // press handlers and must be passed on.
          tabBarButton: ({ children, ...button }) => (
            <PlatformPressable {...button}>
              {children}
              <CartItemCount />
            </PlatformPressable>
          ),
        }}
      />
      <Tabs.Screen
        name={Routes.SEARCH_TAB}
        getComponent={() => SearchStackNavigator}
        options={tab('Search', SearchIcon)}
      />
      {isDebugMode && (
        <Tabs.Screen
          name={Routes.DEBUG_TAB}
          getComponent={() => DebugStackNavigator}
          options={tab('Debug', DebugIcon)}
        />
      )}
    </Tabs.Navigator>
  );
}

/**
 * A component of its own, since `useBar` is a hook and the `tabBar` option is a plain render
 * function. The surrounding view is what the hook's ref holds on to.
 */
const TabBar = (props: BottomTabBarProps) => (
  <View ref={useBar()}>
    <BottomTabBar {...props} />
  </View>
);

/** Whoever comes back to the cart finds the cart itself. Every other tab is as it was left. */
function returnToFirstScreen({ getState, dispatch }: BottomTabNavigationProp<ParamListBase>, pressedKey: string) {
  // `index` is still the tab that is being left. From Home (0) to a cart (2) whose stack stands at
  // index 1, the two differ and the stack is popped; with the cart already in front both are 2 and
  // nothing happens here.
  const { routes, index } = getState();
  const pressed = routes.findIndex(({ key }) => key === pressedKey);
  // A tab that hasn't been opened yet has no state, and a stack on its first screen has index 0.
  // Both end at the condition below without a dispatch.
  const stack = routes[pressed]?.state;
  // The target names the cart's stack, which isn't in front yet. Without it another stack could
  // take the pop and lose its own pages.
  if (pressed !== index && stack?.index) dispatch({ ...StackActions.popToTop(), target: stack.key });
}

const tab = (label: string, Icon: ComponentType<TabIconProps>): BottomTabNavigationOptions => ({
  title: label,
  // Icon and label are functions because the bar passes in `focused`, by which they change their
  // look.
  tabBarIcon: ({ focused }) => <Icon isActive={focused} />,
  tabBarLabel: ({ focused }) => <TabLabel label={label} isActive={focused} />,
});

const TabLabel = ({ label, isActive }: { label: string; isActive: boolean }) => (
  <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  label: {
    ...typography.navigation,
    paddingBottom: phoneSystem === 'android' ? spacing(2) : 0,
    color: palette.grey3,
    textAlign: 'center',
  },
  activeLabel: { color: palette.grey1 },
});
