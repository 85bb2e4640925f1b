import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { useBar } from '#/ui/toasts/bars';

/** Has a button float at the lower edge of its parent or, while one types, of what the keyboard leaves. */
export const Anchor = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.layer}>
    <View style={styles.freeArea}>
      <View ref={useBar()} style={styles.anchor}>
        {children}
      </View>
    </View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  freeArea: { flex: 1, pointerEvents: 'box-none' },
  anchor: { position: 'absolute', bottom: 16, left: 16, right: 16 },
});
