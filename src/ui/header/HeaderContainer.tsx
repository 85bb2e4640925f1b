import { Children, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '#/platform/device';
import { phoneSystem } from '#/platform/os';
import { Boundary } from '#/ui/screens/Boundary';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { getHeaderHeight, getIosTopPadding, shouldUseSafeView } from './headerHeight';

type HeaderContainerProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export function IOSHeaderContainer(props: HeaderContainerProps) {
  return <HeaderBox {...props} paddingTop={getIosTopPadding(useSafeAreaInsets().top)} />;
}

export function AndroidHeaderContainer(props: HeaderContainerProps) {
  return <HeaderBox {...props} paddingTop={useSafeAreaInsets().top} />;
}

function HeaderBox({ children, paddingTop, style }: HeaderContainerProps & { paddingTop: number }) {
  const { top, left, right } = useSafeAreaInsets();
  const height = getHeaderHeight(top, useResponsiveDimensions());
  return (
    <View style={[styles.box, { height, paddingTop, paddingLeft: left, paddingRight: right }, style]}>{children}</View>
  );
}

/** The box around any header, as high as headers are on the phone. */
export const HeaderContainer = phoneSystem === 'ios' ? IOSHeaderContainer : AndroidHeaderContainer;

/** The parts of a header side by side, over the line that ends it. One that raises leaves the way back alone. */
export const HeaderRow = ({ children, ...props }: ViewProps) => (
  <View {...props} style={styles.row}>
    {Children.map(children, (part) => part && <Boundary name="A part of the header">{part}</Boundary>)}
  </View>
);

/** Keeps a view without a header clear of the dynamic island. @public */
export function SafeAreaViewForDynamicIslands({ children }: PropsWithChildren) {
  return shouldUseSafeView() ? <SafeAreaView style={styles.fill}>{children}</SafeAreaView> : children;
}

const styles = StyleSheet.create({
  box: { backgroundColor: theme.layout.bg },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: device.isTablet ? 32 : 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.palette.disabledGrey,
  },
  fill: { flex: 1, backgroundColor: 'transparent' },
});
