import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { beyondEdges } from '#/platform/overflow';
import { sideways } from '#/ui/lists/sideways';

type SidewaysRowProps = PropsWithChildren<{
  gap: number;
  /** From the start of one piece to that of the next. The row comes to rest at a start. */
  step?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Scrolls the pieces of a card sideways, up to the edges of the screen. */
export const SidewaysRow = ({ gap, step, style, children }: SidewaysRowProps) => (
  <ScrollView
    {...sideways}
    contentContainerStyle={[styles.content, { gap }, style]}
    decelerationRate={step ? 'fast' : 'normal'}
    snapToInterval={step}
    style={beyondEdges}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
