import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { sideways } from '#/ui/lists/sideways';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';

type ScrollProps = PropsWithChildren<{
  /** How far the content around it stands from the edges: the tiles run across that, to the edges. */
  padding?: number;
  ref?: Ref<ScrollViewInstance>;
}>;

/** Tiles side by side. */
export function Scroll({ children, padding, ref }: ScrollProps) {
  const { width } = useResponsiveDimensions();
  const side = padding ?? CONTENT_HORIZONTAL_PADDING(width);
  return (
    <ScrollView
      {...sideways}
      contentContainerStyle={[styles.tiles, { paddingHorizontal: side }]}
      ref={ref}
      style={{ marginHorizontal: -side }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ tiles: { gap: 16, flexGrow: 1 } });
