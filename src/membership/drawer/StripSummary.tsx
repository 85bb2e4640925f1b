/*
 * Sums up the membership in a single row, whose content depends on the member's type. Guests,
 * legacy members and employees get a small card with a fixed text, everybody else gets the reward
 * dollars and the stamps. The type comes from useMember, the figures and the failure flag from the
 * membership context.
 */
import { Image, StyleSheet, View } from 'react-native';
import { membership } from '#/ui/assets/membership';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CardMiniature } from '../card/CardMiniature';
import { STAMPS_FOR_REWARD } from '../card/Stamps';
import { useMembershipContext } from '../MembershipContext';
import { useMember } from '../member';
import type { MemberType } from '../membershipType';

type CardLine = { card: MemberType; text: string };

/** For whoever collects nothing. */
const plain: Record<'guest' | 'legacy' | 'employee', CardLine> = {
  guest: { card: 'premium', text: 'Join Membership' },
  legacy: { card: 'legacy', text: 'My Membership' },
  employee: { card: 'employee', text: 'My Bookseller Discount' },
};

/** For somebody who may be a member. */
const unknown: CardLine = { card: 'legacy', text: 'Membership' };

/** The customer's membership in one line. */
export function StripSummary() {
  const { membershipType: type } = useMember();
  // The empty object covers rewards that are absent as a whole, the defaults cover single figures
  // that are undefined. A real 0 is kept, so no stamps yet reads as 0 and not as a dash.
  const { rewardsDollarsAvailable = ' – –', stamps = '-' } = useMembershipContext(({ rewards }) => rewards) ?? {};
  const hasFailed = useMembershipContext(({ isMembershipInfoError }) => isMembershipInfoError);

  if (type === 'guest' || type === 'legacy' || type === 'employee') {
    // The failure flag wins over the type: an employee whose membership info failed to load sees
    // the legacy card with "Membership", not the bookseller text. Other types skip this branch and
    // show their figures, or the dashes, whether or not loading failed.
    const { card, text } = hasFailed ? unknown : plain[type];
    return (
      <View style={styles.line}>
        <CardMiniature type={card} />
        <Text style={styles.label}>{text}</Text>
      </View>
    );
  }
  return (
    <View style={styles.line}>
      <Text style={styles.label}>
        Rewards <Text style={styles.value}>${rewardsDollarsAvailable}</Text>
      </Text>
      <View style={styles.stamps}>
        <Image source={membership.stamp} style={styles.stamp} />
        <Text style={styles.label}>
          Stamps <Text style={styles.value}>{`${stamps}/${STAMPS_FOR_REWARD}`}</Text>
        </Text>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  label: { ...typography.subTitle2, color: palette.grey1 },
  value: { fontFamily: typography.body2.fontFamily },
  stamps: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5), marginLeft: spacing(1.5) },
  stamp: { width: 28, height: 28 },
});
