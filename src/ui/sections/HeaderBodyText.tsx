import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type HeaderBodyTextProps = {
  header: string;
  /** The most that the heading takes. */
  headerLines?: number;
  body?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The heading of a screen, with what there is to say about it. */
export const HeaderBodyText = ({ header, headerLines, body, style, testID }: HeaderBodyTextProps) => (
  <View style={style}>
    <Text accessibilityRole="header" numberOfLines={headerLines} style={styles.header} testID={testID}>
      {header}
    </Text>
    {body ? <Text style={styles.body}>{body}</Text> : null}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { ...typography.heading2, color: palette.grey1, marginBottom: spacing(1) },
  body: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
