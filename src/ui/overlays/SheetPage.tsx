import { type PropsWithChildren, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { SheetBody } from './sheetDrag';

/** The body of a sheet that scrolls by itself, such as a web page: pulling on it never moves the sheet. */
export function SheetPage({ children }: PropsWithChildren) {
  const body = useContext(SheetBody);
  if (!body) throw new Error('A SheetPage stands inside a ModalHost');

  const { bodyGesture, bodyOffset } = body;
  useEffect(() => bodyOffset.set(Number.POSITIVE_INFINITY), [bodyOffset]);
  return (
    <GestureDetector gesture={bodyGesture}>
      <View collapsable={false} style={styles.fill}>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
