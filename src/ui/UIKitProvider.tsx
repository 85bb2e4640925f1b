/*
 * Wraps the app in the gesture root, then the safe area provider, then the keyboard provider,
 * starting from the insets known at launch.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KeyboardProvider } from '#/platform/keyboard';

/** What the kit's parts need around the app. */
export const UIKitProvider = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.fill}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeyboardProvider>{children}</KeyboardProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/**
 * Without this the gesture root would not stretch to fill its parent.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
