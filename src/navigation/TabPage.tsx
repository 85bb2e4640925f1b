import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import type { ViewStyle } from 'react-native';
import { Inert } from '#/platform/Inert';
import { theme } from '#/ui/theme/theme';

/** A page under tabs: while another one is open, it is out of sight, and no key leads there. */
export const TabPage = ({ children }: PropsWithChildren) => <Inert isInert={!useIsFocused()}>{children}</Inert>;

/** The bar of tabs ends in a line, as headers do. By itself it would throw a shadow on Android. */
export const topTabBarStyle: ViewStyle = {
  elevation: 0,
  boxShadow: 'none',
  borderBottomWidth: 1,
  borderBottomColor: theme.palette.disabledGrey,
};
