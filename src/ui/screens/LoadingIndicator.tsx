/*
 * Draws a large labelled `Spinner` while `isLoading` is true and nothing otherwise. `style`
 * follows the top margin and so can replace it, as `UntilLoaded` does with `marginTop: 0`.
 */
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '#/ui/theme/theme';
import { Spinner } from './Spinner';

type LoadingIndicatorProps = { isLoading: boolean; style?: StyleProp<ViewStyle>; color?: ColorValue };

/** The large spinner that a screen shows while it loads. */
export function LoadingIndicator({ isLoading, style, color }: LoadingIndicatorProps) {
  if (!isLoading) return null;
  return (
    <View style={[{ marginTop: theme.spacing(2) }, style]}>
      <Spinner accessible accessibilityLabel="Loading, please wait" color={color} size="large" />
    </View>
  );
}
