import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type BackgroundLineBottomProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  /** Nothing follows, so no band closes the card. */
  isLatestItem?: boolean;
}>;

/** The white ground of a card, as wide as the screen, and the grey band that parts it from the next one. */
export function BackgroundLineBottom({ children, style, isLatestItem = false }: BackgroundLineBottomProps) {
  const { width } = useResponsiveDimensions();
  const margin = -CONTENT_HORIZONTAL_PADDING(width);
  const acrossTheScreen = { left: margin, right: margin };
  return (
    <View accessible={false} style={styles.card}>
      <View style={[styles.ground, acrossTheScreen]} />
      <View accessible={false} style={style}>
        {children}
      </View>
      {!isLatestItem && <View style={[styles.band, acrossTheScreen]} testID="cardBand" />}
    </View>
  );
}

const BAND_HEIGHT = theme.spacing(2);

const styles = StyleSheet.create({
  card: { paddingBottom: BAND_HEIGHT },
  ground: { position: 'absolute', top: 0, bottom: 0, backgroundColor: theme.palette.white },
  band: { position: 'absolute', bottom: 0, height: BAND_HEIGHT, backgroundColor: theme.palette.lightGrey },
});
