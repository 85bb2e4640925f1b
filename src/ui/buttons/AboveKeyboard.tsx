import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/keyboard';

/** Covers its parent down to the keyboard, so that what floats at its bottom edge stays in sight while one types. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.layer}>
    <View style={styles.freeArea}>{children}</View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  freeArea: { flex: 1, pointerEvents: 'box-none' },
});
