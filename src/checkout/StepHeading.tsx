import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type StepHeadingProps = { step: number; title: string; numberTestID?: string; titleTestID?: string };

/** The number and the name of a step of checkout. */
export const StepHeading = ({ step, title, numberTestID, titleTestID }: StepHeadingProps) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Text style={styles.number} testID={numberTestID}>
        {step}
      </Text>
    </View>
    <Text accessibilityRole="header" style={styles.title} testID={titleTestID}>
      {title}
    </Text>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryGreen,
  },
  number: { ...typography.subTitle2, letterSpacing: 0, color: palette.white },
  title: { ...typography.heading3, flexShrink: 1, color: palette.grey1 },
});
