/*
 * Lays out a card's title and, if a link is given, a button at its right on the same baseline. The
 * title takes the width that the button leaves, and its markup is turned into plain text before it
 * is shown.
 */
import { StyleSheet, View } from 'react-native';
import { htmlToText } from '#/core/validation/htmlToText';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type CardHeaderProps = {
  /** May hold markup. */
  title: string;
  /**
   * The title is cut off after this many lines.
   */
  lines: number;
  testID: string;
  /** Stands beside the title. */
  link?: { text?: string; label: string; onPress: () => void; testID: string };
};

/** The title of a card, and where there is more. */
export const CardHeader = ({ title, lines, testID, link }: CardHeaderProps) => (
  <View style={styles.line}>
    <Text headingLevel={2} numberOfLines={lines} style={styles.title} testID={testID}>
      {htmlToText(title)}
    </Text>
    {link && (
      <Button accessibilityLabel={link.label} linkGreen onPress={link.onPress} size="small" testID={link.testID}>
        {link.text ?? 'See all'}
      </Button>
    )}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(2), marginBottom: spacing(1.5) },
  title: { ...typography.heading2, flex: 1, color: palette.grey1 },
});
