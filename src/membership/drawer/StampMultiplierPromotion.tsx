/*
 * Draws a promotion with an icon, a heading and a message, all read from the membership context,
 * or nothing while either text is absent. The message passes through htmlToText before it is
 * shown, the heading goes out as it comes. With isPlain the content stays the same and only the
 * style for border, padding, colours and centring is left out.
 */
import { Image, StyleSheet, View } from 'react-native';
import { htmlToText } from '#/core/validation/htmlToText';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useMembershipContext } from '../MembershipContext';

type StampMultiplierPromotionProps = {
  /** Without a box of its own, beginning at the left. */
  isPlain?: boolean;
};

/** Tells members when a purchase brings more stamps than usual. */
export function StampMultiplierPromotion({ isPlain = false }: StampMultiplierPromotionProps) {
  const promotion = useMembershipContext(({ stampMultiplier }) => stampMultiplier);
  // A heading without a message, or the reverse, gives null, so a half-filled box never appears.
  // An empty string counts as absent, too.
  if (!promotion?.stampMultiplierHeadingMsg || !promotion.stampMultiplierMsg) return null;
  return (
    <View style={!isPlain && styles.box}>
      <View style={styles.row}>
        <Image source={icons.doubleStamps} style={styles.stamps} testID="membershipModal_doubleStampsIcons" />
        <Text style={styles.heading} testID="membershipModal_stampMultiplierMessageHeader">
          {promotion.stampMultiplierHeadingMsg}
        </Text>
      </View>
      <Text style={styles.message} testID="membershipModal_stampMultiplierMessage">
        {htmlToText(promotion.stampMultiplierMsg)}
      </Text>
    </View>
  );
}

/**
 * The styles below read these while the module loads, so this line has to stay above them.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: spacing(1.5),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.mediumGold,
    backgroundColor: palette.lightYellow,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  stamps: { width: 48, height: 32 },
  heading: { ...typography.subTitle1, flexShrink: 1, color: palette.grey1 },
  message: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
