/*
 * Shows a line of markup beside an icon, or nothing at all when the customer doesn't see member
 * offers, the text is empty or the product is digital.
 */
import { StyleSheet, View } from 'react-native';
import { useSeesMemberOffers } from '#/membership/membershipType';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { MarkupText } from '#/ui/text/MarkupText';
import { theme } from '#/ui/theme/theme';

export type MembershipBenefitsProps = {
  /** Markup. */
  benefitsText: string;
  /** Digital products earn nothing. */
  isElectronic: boolean;
};

/** What members earn with the product. */
export function MembershipBenefits({ benefitsText, isElectronic }: MembershipBenefitsProps) {
  // Called before the early return, since React needs the same hooks in the same order at each
  // render.
  const isTold = useSeesMemberOffers();
  if (!isTold || !benefitsText || isElectronic) return null;
  return (
    <View style={styles.row} testID="pdpScreen_membershipPromoMessage">
      <Icon source={icons.ampersandCircle} />
      <View style={styles.text}>
        <MarkupText markup={benefitsText} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  text: { flex: 1 },
});
