import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '#/ui/theme/theme';
import { useBar } from '#/ui/toasts/bars';

/** Stands below the scrolling part of a screen, with what the customer does when they are through with it. */
export const BottomBar = ({ style, ...props }: ViewProps) => (
  <View {...props} ref={useBar()} style={[styles.bar, style]} />
);

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1.5),
    borderTopWidth: 1,
    borderColor: palette.disabledGrey,
    backgroundColor: palette.white,
  },
});
