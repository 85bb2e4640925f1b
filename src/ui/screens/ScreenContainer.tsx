import { createContext, type PropsWithChildren, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { phoneSystem } from '#/platform/os';
import { theme } from '#/ui/theme/theme';

type ScreenContainerProps = PropsWithChildren<{
  /** Keeps clear of the phone's top edge, where no header does. */
  top?: boolean;
  /** Keeps clear of the phone's bottom edge, where its own buttons or bar lie over the app. */
  bottom?: boolean;
  /** Both of them. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** Something below the screens, as the tab bar, keeps them clear of the phone's bottom edge. */
export const IsBottomClear = createContext(false);

/** The root of a screen. */
export function ScreenContainer({ children, top, bottom, vertical, style }: ScreenContainerProps) {
  const isBottomClear = useContext(IsBottomClear);
  const edges: Edge[] = phoneSystem === 'ios' ? ['left', 'right'] : [];
  if (top || vertical) edges.push('top');
  if ((bottom || vertical) && !isBottomClear) edges.push('bottom');

  return (
    <SafeAreaView accessible={false} edges={edges} style={styles.screen}>
      <View accessible={false} style={[styles.content, style]}>
        {children}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { position: 'relative', flex: 1, width: '100%', height: '100%', backgroundColor: theme.palette.white },
});
