import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What a sheet is about; it leaves room for the button that closes it. */
export const SheetTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...theme.typography.heading3, marginHorizontal: 72, marginBottom: 20, textAlign: 'center' },
});
