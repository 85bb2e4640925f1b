import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { phoneSystem } from '#/platform/os';
import { useTheme } from '#/ui/theme/ThemeProvider';

export type ScreenContainerProps = PropsWithChildren<{
  /** Keeps clear of the phone's top edge (iOS only). */
  top?: boolean;
  /** Keeps clear of the phone's bottom edge (iOS only). */
  bottom?: boolean;
  /** Both of them. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** The root of a screen. */
export function ScreenContainer({ children, top, bottom, vertical, style }: ScreenContainerProps) {
  const { palette } = useTheme();
  const content = (
    <View accessible={false} style={[styles.content, { backgroundColor: palette.white }, style]}>
      {children}
    </View>
  );

  if (phoneSystem === 'android') {
    return (
      <View accessible={false} style={styles.screen}>
        {content}
      </View>
    );
  }

  const edges: Edge[] = ['left', 'right'];
  if (top || vertical) edges.push('top');
  if (bottom || vertical) edges.push('bottom');
  return (
    <SafeAreaView accessible={false} edges={edges} style={styles.screen}>
      {content}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { position: 'relative', flex: 1, width: '100%', height: '100%' },
});
