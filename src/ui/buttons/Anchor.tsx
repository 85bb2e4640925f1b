import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { BottomBar } from './BottomBar';

/** Has a button stay at the lower edge of its parent or, while one types, of what the keyboard leaves. */
export const Anchor = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.layer}>
    <View style={styles.freeArea}>
      <BottomBar style={styles.anchor}>{children}</BottomBar>
    </View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  freeArea: { flex: 1, pointerEvents: 'box-none' },
  anchor: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
