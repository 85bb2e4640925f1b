/*
 * Renders one of two fixed lists of benefits as rows of icon, title and text, chosen by whether
 * the customer has joined.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { joiningBenefits, memberBenefits } from './benefits';

type BenefitListProps = {
  /** The customer is a member. */
  joined: boolean;
};

/**
 * The last row gets the frame: with seven benefits that is index 6. Titles serve as keys, so no
 * two in a list may be alike.
 */
export function BenefitList({ joined }: BenefitListProps) {
  const benefits = joined ? memberBenefits : joiningBenefits;
  return (
    <View style={styles.list}>
      {benefits.map(({ icon, title, description }, index) => (
        <View key={title} style={[styles.row, index === benefits.length - 1 && styles.framed]}>
          <Icon color={palette.primaryGreen} source={icon} />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.description}>{description}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Every row has a border, transparent by default, so that the frame changes a colour and not the
 * size of the row.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: spacing(1) },
  row: { flexDirection: 'row', gap: spacing(2), padding: spacing(1.5), borderWidth: 1, borderColor: 'transparent' },
  framed: { borderRadius: 4, borderColor: palette.linkGreen },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  description: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
