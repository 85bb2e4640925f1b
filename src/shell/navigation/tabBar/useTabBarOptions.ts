import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '#/platform/device';
import { phoneSystem } from '#/platform/os';
import { CONTENT_HORIZONTAL_PADDING, isIPhoneX, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

const { palette, spacing } = theme;

/** The look of the tab bar on the phone or tablet at hand. */
export function useTabBarOptions(): BottomTabNavigationOptions {
  const { width } = useResponsiveDimensions();
  const { bottom } = useSafeAreaInsets();
  return {
    tabBarStyle: {
      height: phoneSystem === 'android' ? spacing(9.5) + bottom : spacing(11),
      // Icons and labels stand in the middle of the bar, or above the home indicator.
      paddingTop: isIPhoneX() ? 0 : spacing(phoneSystem === 'android' ? 1 : 2),
      paddingBottom: isIPhoneX() ? spacing(5) : spacing(1),
      paddingHorizontal: device.isTablet ? CONTENT_HORIZONTAL_PADDING(width) : 0,
      width: '100%',
      backgroundColor: palette.white,
      // A line sets it off, as in all other bars.
      elevation: 0,
    },
    tabBarItemStyle: { paddingBottom: spacing(3) },
    tabBarLabelPosition: 'below-icon',
    tabBarAllowFontScaling: false,
    tabBarActiveTintColor: palette.primaryGreen,
    tabBarInactiveTintColor: palette.grey3,
  };
}
