import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SheetTitleProps = { text: string; testID?: string };

/** What a sheet is about; it leaves room for the button that closes it. */
export const SheetTitle = ({ text, testID }: SheetTitleProps) => (
  <Text accessibilityRole="header" style={styles.title} testID={testID}>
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
