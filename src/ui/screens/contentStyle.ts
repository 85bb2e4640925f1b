import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/**
 * Joins styles and settles their paddings: one edge beats an axis, an axis beats all edges, wherever they stand.
 * Phones do so by themselves, a browser goes by their order.
 */
export function joinContentStyles(contentStyles: StyleProp<ViewStyle>): ViewStyle {
  const { padding, paddingVertical, paddingHorizontal, ...style } = StyleSheet.flatten(contentStyles) ?? {};
  const vertical = paddingVertical ?? padding;
  const horizontal = paddingHorizontal ?? padding;
  return {
    ...style,
    paddingTop: style.paddingTop ?? vertical,
    paddingBottom: style.paddingBottom ?? vertical,
    paddingLeft: style.paddingLeft ?? horizontal,
    paddingRight: style.paddingRight ?? horizontal,
  };
}
