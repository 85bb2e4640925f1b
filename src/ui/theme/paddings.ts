import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/**
 * One style whose paddings stand edge by edge: one edge beats an axis, an axis beats all edges, wherever they stood.
 * Phones settle it the same way by themselves, a browser goes by their order.
 */
export function settlePaddings(style: StyleProp<ViewStyle>): ViewStyle {
  const { padding, paddingVertical = padding, paddingHorizontal = padding, ...rest } = StyleSheet.flatten(style) ?? {};
  return {
    ...(paddingVertical !== undefined && { paddingTop: paddingVertical, paddingBottom: paddingVertical }),
    ...(paddingHorizontal !== undefined && { paddingLeft: paddingHorizontal, paddingRight: paddingHorizontal }),
    ...rest,
  };
}
