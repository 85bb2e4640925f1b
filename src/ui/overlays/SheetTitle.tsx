import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What a sheet is about; it leaves room for the button that closes it. */
export const SheetTitle = ({ text, testID }: { text: string; testID?: string }) => (
  <Text accessibilityRole="header" style={styles.title} testID={testID}>
    {text}
  </Text>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading3, marginHorizontal: 72, marginBottom: 20, textAlign: 'center', color: palette.grey1 },
});
