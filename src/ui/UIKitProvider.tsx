import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { loadFonts } from '#/platform/fonts';
import { KeyboardProvider } from '#/platform/keyboard';

/** What the kit's parts need around the app. Nothing shows until the fonts are there, so no text changes its face. */
export function UIKitProvider({ children }: PropsWithChildren) {
  const [hasFonts, setHasFonts] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setHasFonts(true));
  }, []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>{hasFonts && children}</KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
