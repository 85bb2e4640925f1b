import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Stands at the top of a sheet, clear of its close button. */
export const SheetTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  title: {
    ...typography.heading3,
    paddingHorizontal: spacing(7),
    paddingBottom: spacing(3),
    color: palette.grey1,
    textAlign: 'center',
  },
});
