/*
 * Draws the card scaled to the phone, with the member's number on it, and below it the wallet
 * button and a sentence on the last day. These parts depend on what the record holds, so a
 * customer without one sees the bare picture. The record comes from the parent, while the type and
 * whether the membership is known are read from the stores.
 */
import { Image, StyleSheet, View } from 'react-native';
import { toDayInWords } from '#/core/dates/dates';
import type { QfMembership } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { phoneSystem } from '#/platform/os';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { AddToWallet } from '../card/AddToWallet';
import { NumberPanel } from '../card/NumberPanel';
import { isMembershipKnown, useMembershipType } from '../membershipType';
import { hasEnded } from '../programmes';

const WIDEST = 350;
const MARGINS = 32;

/** The member's card, or one without a number for somebody who has none. */
export function QfMembershipCard({ qfMembership }: { qfMembership: QfMembership | null }) {
  const type = useMembershipType();
  const isKnown = useCustomer(isMembershipKnown);
  // Screen widths of 390 and 360 give 350 and 328: the first is capped, the second keeps its
  // margins. The height follows, about 221 and 207.5.
  const width = Math.min(useResponsiveDimensions().width - MARGINS, WIDEST);
  const height = width / 1.58064;
  // Destructuring null would throw, hence the empty object.
  const { memberId = '', expirationDate } = qfMembership ?? {};
  // The words are for the sentence and the wallet; hasEnded gets the raw date, which it can read.
  const lastDay = toDayInWords(expirationDate);
  return (
    <View style={styles.column}>
      <View style={[styles.card, { width, height }]}>
        <Image accessibilityLabel="Member card" source={imageAssets.qfCard} style={styles.picture} />
        {memberId !== '' && <NumberPanel cardHeight={height} id="membershipScreen_card" number={memberId} />}
      </View>
      {phoneSystem === 'ios' && memberId !== '' && isKnown && (
        <AddToWallet card={{ membershipType: type, membershipNumber: memberId, expirationDate: lastDay }} />
      )}
      {lastDay !== '' && (
        <Text style={styles.end}>
          Your Membership {hasEnded({ expirationDate }) ? 'ended' : 'will end'} on {lastDay}.
        </Text>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The picture is taken out of the layout, so the number panel alone is pushed to the bottom edge.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing(2) },
  card: { justifyContent: 'flex-end', padding: 14, borderRadius: 14, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  end: { ...typography.body2, lineHeight: 20, marginTop: spacing(1), color: palette.grey2, textAlign: 'center' },
});
