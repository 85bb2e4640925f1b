import { Image, StyleSheet, View } from 'react-native';
import { toDayInWords } from '#/core/dates/dates';
import type { QfMembership } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { phoneSystem } from '#/platform/os';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Barcode } from '#/ui/Barcode';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { AddToWallet } from '../card/AddToWallet';
import { isMembershipKnown, useMembershipType } from '../membershipType';

const WIDEST = 350;
const MARGINS = 32;

/** The member's card, or a blank one for somebody who has none. */
export function QfMembershipCard({ qfMembership }: { qfMembership: QfMembership | null }) {
  const type = useMembershipType();
  const isKnown = useCustomer(isMembershipKnown);
  const width = Math.min(useResponsiveDimensions().width - MARGINS, WIDEST);
  const height = width / 1.58064;
  const { memberId = '', expirationDate } = qfMembership ?? {};
  const lastDay = toDayInWords(expirationDate);
  return (
    <View style={styles.column}>
      <View style={[styles.card, { width, height, paddingTop: height * 0.6 }]}>
        <Image accessibilityLabel="Member card" source={imageAssets.qfCard} style={styles.picture} />
        {memberId !== '' && (
          <>
            <View style={styles.bars}>
              <Barcode code={memberId} height={height * 0.2} unit={width / 123} />
            </View>
            <Text style={[styles.number, { fontSize: width * 0.05, lineHeight: height * 0.12 }]}>{memberId}</Text>
          </>
        )}
      </View>
      {phoneSystem === 'ios' && memberId !== '' && isKnown && (
        <AddToWallet card={{ membershipType: type, membershipNumber: memberId, expirationDate: lastDay }} />
      )}
      {lastDay !== '' && <Text style={styles.end}>Your Membership will end on {lastDay}.</Text>}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing(2) },
  card: { alignItems: 'center', borderRadius: 12, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // Scanners want white around the bars, as wide as ten of them: the picture's field has it.
  bars: { alignItems: 'center', width: '75%' },
  number: { fontFamily: typography.body2.fontFamily, letterSpacing: 2, color: palette.black },
  end: { ...typography.body2, lineHeight: 20, marginTop: spacing(1), color: palette.grey2, textAlign: 'center' },
});
